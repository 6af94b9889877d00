import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { createConnectionError, createRequestError } from '@/api/createRequestError';
import { queryClient } from '@/api/queryClient';
import { getGoalProgressQueryKey, QueryKeys } from '@/api/queryKeys';
import type { SavedRunReply } from '@/api/replies';
import { ActivityTypes, BEActivityTypes, WorkoutStatus } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type {
  PreparedRunResult,
  RunDetails,
  RunningSection,
  RunningWorkoutPayload,
  TarvoLocation,
  WorkoutMetadata,
} from '@/records/run';
import { handleApiError } from '@/utils/handleApiError';
import { getRequestStatus } from '@/utils/requestErrors';
import { getBEActivityType } from '@/utils/run/getBEActivityType';

export interface RunToSave {
  results: PreparedRunResult;
  metadata: WorkoutMetadata;
  sections: RunningSection[];
  points: TarvoLocation[][];
}

/**
 * Sends a run to the server, whether the phone or another device has recorded it. When the server has answered, all
 * that follows is stored at once. The points are queued then, and sent by themselves.
 */
export function* saveRunningWorkout({
  results,
  metadata,
  sections,
  points,
}: RunToSave): SagaGenerator<SavedRunReply> {
  const { activityType, attributes, pathId } = results;
  // By now the person may have another plan than the one they ran for.
  const currentPlanId = yield* select(selectors.workoutsPlan.getPlanId);
  const planId = attributes.planId ?? currentPlanId;
  const type = getBEActivityType(activityType);
  if (type === BEActivityTypes.WORKOUT && !planId) {
    throw createRequestError('The plan is not there yet', { isCancel: true });
  }
  const workout: RunningWorkoutPayload = {
    type,
    runs: sections,
    day_id: attributes.workoutId,
    client_training_plan_id: planId,
    source_device: attributes.device,
    mode: attributes.mode,
    time_spent: results.totalTime,
    calories: results.raw.calories,
    ...getDetails(metadata),
    completion_date: new Date(results.endDate),
  };
  const { reply, hasItsDay } = yield* call(post, workout);
  const { runs, workout_status } = reply;

  for (const [index, run] of runs.entries()) {
    const path = points[index];
    // One by one: on a bad connection, those that have arrived needn't be sent again.
    if (path?.length) yield* put(actions.run.saveRunningPoints([path], [run]));
  }
  if (activityType === ActivityTypes.FIRST_RUN) {
    yield* put(actions.firstRun.markFirstRunCompleted(pathId, results.endDate));
  }

  const { day, week, device } = attributes;
  const status = Object.values(WorkoutStatus).find((known) => known === workout_status?.status);
  const isOfPlan = hasItsDay && planId === (yield* select(selectors.workoutsPlan.getPlanId));
  if (status && day !== undefined && week !== undefined && isOfPlan) {
    yield* put(actions.workoutsPlan.updateWorkout(day, week, { status }));
  }
  if (workout_status) {
    const eventType = 'Activity_Saved';
    const event = { eventType, activityType, device, runId: workout_status.id, result: results } as const;
    yield* put(actions.workouts.handleActivityFinishedEvent(event));
  }
  yield* put(actions.appleWatch.createPendingWorkout());
  yield* put(actions.history.refreshHistoryRuns('runSaved'));
  const group = yield* select(selectors.user.getTrainingPlanGroup);
  queryClient.invalidateQueries({ queryKey: getGoalProgressQueryKey(group) });
  queryClient.invalidateQueries({ queryKey: [QueryKeys.ACHIEVEMENTS] });
  return reply;
}

const getDetails = ({ day, week, ...details }: WorkoutMetadata): RunDetails => details;

/** A run that ends after midnight can find its plan over. The server then takes it as a free run. */
function* post(workout: RunningWorkoutPayload): SagaGenerator<{ reply: SavedRunReply; hasItsDay: boolean }> {
  try {
    return { reply: yield* call(send, workout), hasItsDay: true };
  } catch (error) {
    if (getRequestStatus(error) !== 404) throw error;
    yield* put(actions.workoutsPlan.checkPlanStatus());
    if (!workout.day_id) throw error;
  }
  const freeRun: RunningWorkoutPayload = {
    ...workout,
    type: BEActivityTypes.FREE_RUN,
    day_id: undefined,
    client_training_plan_id: undefined,
  };
  return { reply: yield* call(send, freeRun), hasItsDay: false };
}

async function send(workout: RunningWorkoutPayload) {
  const { data } = await Api.saveRunningWorkout(workout);
  handleApiError(data, 'unexpected_save_run', true, false);
  // A proxy can answer with success, too, but its empty answer doesn't hold what was saved.
  if (!data?.runs) throw createConnectionError();
  return data;
}
