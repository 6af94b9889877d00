import { useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { Api } from '@/api/Api';
import { answered } from '@/api/answered';
import { getGoalProgressQueryKey } from '@/api/queryKeys';
import { useQueryFocus } from '@/api/useQueryFocus';
import { selectors } from '@/core/selectors';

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
