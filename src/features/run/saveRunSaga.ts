import { call, delay, put, race, type SagaGenerator, select, take, takeLeading } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { nameRefusal } from '@/api/nameRefusal';
import { takeUntilDone } from '@/api/offlineQueue';
import { TarvoAlertTypes } from '@/constants/alerts';
import { ActivityTypes, LocationModes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { CurrentRunResult, RunningSection, TarvoLocation, WorkoutMetadata } from '@/records/run';
import { handleApiError } from '@/utils/handleApiError';
import { isManualError, ManualError } from '@/utils/ManualError';
import { makeRunningSectionFromRawMetrics } from '@/utils/run/runningSections';
import { addSaveWorkoutAttributes } from './addSaveWorkoutAttributes';
import { leaveSavedRun } from './leaveSavedRun';
import { savedRuns } from './savedRuns';
import { saveRunningWorkout } from './saveRunningWorkout';
import { writeToHealthStore } from './writeToHealthStore';

const { saveActiveWorkout, savePreparedWorkout, saveRunningPoints } = actions.run;

/**
 * The run on the summary is saved while its person waits, and stays there if that fails. Runs from other devices,
 * and the points of all runs, are sent behind whatever the person does, for as long as it takes.
 */
export function* saveRunSaga() {
  yield* takeLeading(saveActiveWorkout, handleSaveActiveWorkout);
  yield* takeUntilDone(savePreparedWorkout, handleSavePreparedWorkout, getPathId);
  yield* takeUntilDone(saveRunningPoints, handleSaveRunningPoints, getPointsId);
}

function* handleSaveActiveWorkout({ payload: { metadata } }: ReturnType<typeof saveActiveWorkout>) {
  const result = yield* select(selectors.run.getCurrentRunResult);
  if (!isFinished(result)) return;
  if (result.isSaved) {
    yield* put(actions.run.leavePostRun());
    return;
  }
  yield* put(actions.ui.setOnSync.workoutSave());
  // What was said of the last try would still stand there when this one has worked.
  yield* put(actions.ui.removeAlertWithType(TarvoAlertTypes.DEFAULT));
  const { isSaved } = yield* race({
    isSaved: call(trySave, result, metadata),
    hasLeft: take(actions.session.resetSession),
  });
  // Otherwise it stays up until the screens of the run are left.
  if (!isSaved) yield* put(actions.ui.setOnSync.workoutSave(false));
}

/** A run that is being typed in has no more than its effort yet. */
const isFinished = (result?: Partial<CurrentRunResult>): result is CurrentRunResult =>
  Boolean(result?.endDate && result.raw && result.attributes);

function* trySave(result: CurrentRunResult, metadata: WorkoutMetadata): SagaGenerator<boolean> {
  try {
    const { sections, points } = yield* call(prepareRunningSections, result);
    const reply = yield* call(saveRunningWorkout, { results: result, metadata, sections, points });
    yield* put(actions.run.updateCurrentRunResults({ isSaved: true }));
    yield* call(writeToHealthStore, result, points);
    yield* call(addSaveWorkoutAttributes, result.activityType);
    yield* call(leaveSavedRun, result, metadata, reply);
    return true;
  } catch (error) {
    // What was given up is otherwise told to nobody, but here somebody waits.
    const isGivenUp = isManualError(error) && error.isCancel;
    yield* put(actions.ui.handleError(isGivenUp ? 'unexpected_save_run' : error, 'unexpected_save_run'));
    return false;
  }
}

function* prepareRunningSections(
  result: CurrentRunResult,
): SagaGenerator<{ sections: RunningSection[]; points: TarvoLocation[][] }> {
  const { raw, totalTime, attributes, activityType, splits, pathId } = result;
  if (attributes.mode === LocationModes.TREADMILL) {
    return { sections: [makeRunningSectionFromRawMetrics(raw, totalTime).sections], points: [] };
  }
  const run = yield* select(selectors.run.getProcessedRun(pathId));
  const [first, ...others] = run?.sections ?? [];
  if (!first) throw new ManualError('unexpected_save_run');
  const whole = {
    ...first,
    ...(activityType === ActivityTypes.FIRST_RUN && { total_time: totalTime }),
    ...(activityType === ActivityTypes.FREE_RUN && { splits }),
  };
  return { sections: [whole, ...others], points: run?.points ?? [] };
}

const getPathId = ({ payload }: ReturnType<typeof savePreparedWorkout>) => payload.results.pathId;

function* handleSavePreparedWorkout({
  payload,
}: ReturnType<typeof savePreparedWorkout>): SagaGenerator<void> {
  const { metadata, results, onFinishAction } = payload;
  if (yield* call(savedRuns.has, results.pathId)) return;
  try {
    const { workout_status } = yield* call(saveRunningWorkout, payload);
    yield* put(
      actions.workoutsPlan.handleWorkoutMetadata(
        metadata,
        results.activityType,
        undefined,
        workout_status?.id,
      ),
    );
    // Last: a run that is noted here is never looked at again, and the app can be killed in between.
    yield* call(savedRuns.add, results.pathId);
  } catch (error) {
    throw nameRefusal(error, 'unexpected_save_run');
  } finally {
    if (onFinishAction) yield* put({ ...onFinishAction });
  }
}

const getPointsId = ({ payload }: ReturnType<typeof saveRunningPoints>) =>
  `points of ${payload.savedRuns.map(({ id }) => id).join()}`;

function* handleSaveRunningPoints({ payload }: ReturnType<typeof saveRunningPoints>): SagaGenerator<void> {
  const { points, savedRuns: runs } = payload;
  try {
    for (const [index, { id }] of runs.entries()) {
      const path = points[index];
      if (!path?.length) continue;
      // Hours of points have just been stored, which was enough work for one turn.
      yield* delay(0);
      const { data } = yield* call(Api.saveRunningPoints, path, id);
      handleApiError(data, 'unexpected_save_run', true, false);
    }
  } catch (error) {
    throw nameRefusal(error, 'unexpected_save_run');
  }
}
