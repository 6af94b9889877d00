import { call, put, type SagaGenerator, select, takeEvery } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { createRequestError } from '@/api/createRequestError';
import { mayPassLater } from '@/api/mayPassLater';
import { untilDone } from '@/api/offlineQueue';
import { queryClient } from '@/api/queryClient';
import { getGoalProgressQueryKey } from '@/api/queryKeys';
import type { SavedRunReply } from '@/api/replies';
import { ActivityTypes, BEActivityTypes, WorkoutStatus } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { PreparedRunResult } from '@/records/run';
import { handleApiError } from '@/utils/handleApiError';
import { isManualError, ManualError } from '@/utils/ManualError';
import { getRequestStatus } from '@/utils/requestErrors';
import { getBEActivityType } from '@/utils/run/getBEActivityType';
import { savedRuns } from './savedRuns';

const { savePreparedWorkout, saveRunningPoints } = actions.run;

/**
 * Runs that come finished from another device. They are saved behind whatever the person does, a run on this
 * phone included: neither its state nor any screen is touched.
 */
export function* saveRunSaga() {
  yield* takeEvery(savePreparedWorkout, untilDone(handleSavePreparedWorkout, getPathId));
  yield* takeEvery(saveRunningPoints, untilDone(handleSaveRunningPoints, getPointsId));
}

const getPathId = ({ payload }: ReturnType<typeof savePreparedWorkout>) => payload.results.pathId;

/** Its points are queued by themselves as soon as the run is saved, so that a lost line costs neither. */
function* handleSavePreparedWorkout({
  payload,
}: ReturnType<typeof savePreparedWorkout>): SagaGenerator<void> {
  const { results, points } = payload;
  if (yield* call(savedRuns.has, results.pathId)) return;
  const reply = yield* call(saveRunningWorkout, payload);
  if (points.some(({ length }) => length > 0)) yield* put(saveRunningPoints(points, reply.runs));
  yield* call(followSavedRun, results, reply);
  // Last: a run that is noted here is never looked at again, and the app can be killed in between.
  yield* call(savedRuns.add, results.pathId);
}

function* saveRunningWorkout({
  metadata,
  results,
  sections,
}: ReturnType<typeof savePreparedWorkout>['payload']): SagaGenerator<SavedRunReply> {
  const { activityType, attributes } = results;
  const planId = attributes.planId ?? (yield* select(selectors.workoutsPlan.getPlanId));
  const needsPlan = getBEActivityType(activityType) === BEActivityTypes.WORKOUT;
  if (needsPlan && !planId) throw createRequestError('The plan is not there yet', { isCancel: true });
  try {
    const { data } = yield* call(Api.saveRunningWorkout, {
      type: getBEActivityType(activityType),
      runs: sections,
      day_id: attributes.workoutId,
      client_training_plan_id: planId,
      source_device: attributes.device,
      mode: attributes.mode,
      time_spent: results.totalTime,
      calories: results.raw.calories,
      notes: metadata.notes,
      effort: metadata.effort,
      completion_date: new Date(results.endDate),
    });
    handleApiError(data, 'unexpected_save_run');
    return data;
  } catch (error) {
    if (getRequestStatus(error) === 404) yield* put(actions.workoutsPlan.checkPlanStatus());
    throw nameRefusal(error);
  }
}

/** People are told what was refused. Everything else is tried again, and told to nobody. */
function nameRefusal(error: unknown) {
  const isCancelled = isManualError(error) && error.isCancel;
  if (isCancelled || mayPassLater(error)) return error;
  return new ManualError('unexpected_save_run', false, { cause: error });
}

function* followSavedRun(
  { activityType, attributes, pathId }: PreparedRunResult,
  { workout_status }: SavedRunReply,
): SagaGenerator<void> {
  const { day, week, device, planId } = attributes;
  if (activityType === ActivityTypes.FIRST_RUN) yield* put(actions.firstRun.markFirstRunCompleted(pathId));

  const status = Object.values(WorkoutStatus).find((known) => known === workout_status?.status);
  const isCurrentPlan = planId === (yield* select(selectors.workoutsPlan.getPlanId));
  if (status && day !== undefined && week !== undefined && isCurrentPlan) {
    yield* put(actions.workoutsPlan.updateWorkout(day, week, { status }));
  }
  if (workout_status) {
    const event = { eventType: 'Activity_Saved', activityType, device, runId: workout_status.id } as const;
    yield* put(actions.workouts.handleActivityFinishedEvent(event));
  }
  yield* put(actions.appleWatch.createPendingWorkout());
  const group = yield* select(selectors.user.getTrainingPlanGroup);
  queryClient.invalidateQueries({ queryKey: getGoalProgressQueryKey(group) });
}

const getPointsId = ({ payload }: ReturnType<typeof saveRunningPoints>) =>
  `points of ${payload.savedRuns.map(({ id }) => id).join()}`;

function* handleSaveRunningPoints({ payload }: ReturnType<typeof saveRunningPoints>): SagaGenerator<void> {
  const { points, savedRuns: runs } = payload;
  try {
    for (const [index, { id }] of runs.entries()) {
      const path = points[index];
      if (!path?.length) continue;
      const { data } = yield* call(Api.saveRunningPoints, path, id);
      handleApiError(data, 'unexpected_save_run', true, false);
    }
  } catch (error) {
    throw nameRefusal(error);
  }
}
