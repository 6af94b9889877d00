import { useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { z } from 'zod';
import { Api } from '@/api/Api';
import { answered } from '@/api/answered';
import { getGoalProgressQueryKey } from '@/api/queryKeys';
import { useQueryFocus } from '@/api/useQueryFocus';
import { selectors } from '@/core/selectors';
import { createCheck } from '@/utils/createCheck';

export function useGoalProgress() {
  useQueryFocus();
  const group = useSelector(selectors.user.getTrainingPlanGroup);
  const { data, isLoading } = useQuery({
    queryKey: getGoalProgressQueryKey(group),
    queryFn: () => answered(Api.getUserGoal()),
    select: ({ data: body }) => body.data?.find(isPrimary),
    staleTime: 60_000,
    meta: { isReported: true, fallback: 'unexpected_info' },
  });
  return [data, isLoading] as const;
}

/** Only these can be drawn. */
const isPrimary = createCheck(() =>
  z.object({
    priority: z.literal('primary'),
    progress: z.number().optional(),
    milestones: z.array(z.object({ value: z.number(), status: z.string() })).optional(),
  }),
);
