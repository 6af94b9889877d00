import { useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { selectors } from '@/core/selectors';
import { Api } from '../Api';
import { answered } from '../answered';
import { getGoalProgressQueryKey } from '../queryKeys';
import { useQueryFocus } from '../useQueryFocus';

export function useGoalProgress() {
  useQueryFocus();
  const group = useSelector(selectors.user.getTrainingPlanGroup);
  const { data, isLoading } = useQuery({
    queryKey: getGoalProgressQueryKey(group),
    queryFn: () => answered(Api.getUserGoal()),
    select: ({ data: body }) => body.data?.find(({ priority }) => priority === 'primary'),
    staleTime: 60_000,
    meta: { isReported: true, fallback: 'unexpected_info' },
  });
  return [data, isLoading] as const;
}
