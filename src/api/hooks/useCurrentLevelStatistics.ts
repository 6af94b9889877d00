import { skipToken, useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { actions } from '@/core/actions';
import { dispatch } from '@/core/dispatchService';
import { selectors } from '@/core/selectors';
import { Api } from '../Api';
import { QueryKeys } from '../queryKeys';
import { useQueryFocus } from '../useQueryFocus';

/** Keeps the statistics of the runner's level in the store for as long as the calling screen is there. */
export function useCurrentLevelStatistics() {
  useQueryFocus();
  const level = useSelector(selectors.workoutsPlan.getCurrentLevel);
  useQuery({
    queryKey: [QueryKeys.CURRENT_LEVEL_STATISTICS, level],
    queryFn: typeof level === 'number' ? () => fetchStatistics(level) : skipToken,
    staleTime: 20_000,
    meta: { isReported: true, fallback: 'unexpected_level_statistics' },
  });
}

async function fetchStatistics(level: number) {
  const reply = await Api.getLevelStatistics(level);
  dispatch(actions.workoutsPlan.setCurrentLevelStatistics(reply.data.data?.[level]));
  return reply;
}
