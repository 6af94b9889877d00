import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { Api } from '@/api/Api';
import { answered } from '@/api/answered';
import { createRequestError } from '@/api/createRequestError';
import { queryClient } from '@/api/queryClient';
import { getHistoryWorkoutKey } from '@/api/queryKeys';
import type { HistoryWorkoutDetail, HistoryWorkoutItem } from '@/records/history';

/**
 * A past workout as the server has it now. Even if another screen has fetched it before, it is undefined until the
 * server has answered this one.
 */
export function useHistoryWorkout(
  id: number,
  freeRunId: number | undefined,
  type: HistoryWorkoutItem['type'],
) {
  const queryKey = getHistoryWorkoutKey(id, freeRunId);
  const [lastSeenAt] = useState(() => queryClient.getQueryState(queryKey)?.dataUpdatedAt ?? 0);
  const { data, isLoading, isError, dataUpdatedAt } = useQuery({
    queryKey,
    queryFn: () => fetchDetail(id, freeRunId, type),
    meta: { isReported: true, fallback: 'unexpected_history_single' },
  });
  return [dataUpdatedAt > lastSeenAt ? data : undefined, isLoading, isError] as const;
}

/**
 * A workout of the plan may consist of several runs. A free run and the first run are a single one, which is fetched by
 * its own id.
 */
async function fetchDetail(
  id: number,
  freeRunId: number | undefined,
  type: HistoryWorkoutItem['type'],
): Promise<HistoryWorkoutDetail> {
  if (type === 'trainingPlan') {
    const { data: workout } = await answered(Api.getHistoryWorkout(id));
    if (!Array.isArray(workout.runs)) throw createRequestError('The workout has no runs');
    return workout;
  }
  if (freeRunId === undefined) throw createRequestError('The run has no id');
  return { runs: [(await answered(Api.getHistoryFreeRun(freeRunId))).data] };
}
