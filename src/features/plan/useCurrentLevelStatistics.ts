import { skipToken, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Api } from '@/api/Api';
import { answered } from '@/api/answered';
import { QueryKeys } from '@/api/queryKeys';
import { useQueryFocus } from '@/api/useQueryFocus';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { readLevelStatistics } from './readLevelStatistics';

/** Keeps the statistics of the runner's level in the store for as long as the calling screen is there. */
export function useCurrentLevelStatistics() {
  const dispatch = useDispatch();
  useQueryFocus();
  const level = useSelector(selectors.workoutsPlan.getCurrentLevel);
  const planId = useSelector(selectors.workoutsPlan.getPlanId);
  const { data: statistics } = useQuery({
    queryKey: [QueryKeys.CURRENT_LEVEL_STATISTICS, level, planId],
    queryFn: typeof level === 'number' ? () => answered(Api.getLevelStatistics(level)) : skipToken,
    select: ({ data: body }) => readLevelStatistics(body.data)[level ?? 0],
    staleTime: 20_000,
  });
  useEffect(() => {
    // If they can't be fetched, the stored ones stay.
    if (statistics) dispatch(actions.workoutsPlan.setCurrentLevelStatistics(statistics));
  }, [statistics, dispatch]);
}
