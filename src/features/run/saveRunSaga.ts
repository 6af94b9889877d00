import {
  call,
  delay,
  getContext,
  put,
  race,
  type SagaGenerator,
  select,
  take,
  takeLeading,
} from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { isConnectionLost } from '@/api/mayPassLater';
import { enqueue, takeUntilDone } from '@/api/offlineQueue';
import { TarvoAlertTypes } from '@/constants/alerts';
import { ActivityTypes, LocationModes, WorkoutDevices } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { t } from '@/locales';
import type {
  CurrentRunResult,
  PreparedRunResult,
  RunningSection,
  TarvoLocation,
  WorkoutMetadata,
} from '@/records/run';
import { handleApiError } from '@/utils/handleApiError';
import { isManualError, ManualError } from '@/utils/ManualError';
import { withGains } from '@/utils/run/elevationGains';
import { makeRunningSectionFromRawMetrics } from '@/utils/run/runningSections';
import { addSaveWorkoutAttributes } from './addSaveWorkoutAttributes';
import { leaveSavedRun } from './leaveSavedRun';
import { measureGains } from './measureGains';
import { savedRuns } from './savedRuns';
import { type RunToSave, saveRunningWorkout } from './saveRunningWorkout';
import { writeToHealthStore } from './writeToHealthStore';

const { saveActiveWorkout, savePreparedWorkout, saveRunningPoints } = actions.run;

/**
 * The run on the summary is saved while its person waits, and stays there if that fails. Runs from other devices, those
 * that found no connection, and the points of all runs are sent behind whatever the person does, for as long as it takes.
 */
export function* saveRunSaga() {
  yield* takeLeading(saveActiveWorkout, handleSaveActiveWorkout);
  const failure = 'unexpected_save_run';
  yield* takeUntilDone(savePreparedWorkout, handleSavePreparedWorkout, { getUuid: getPathId, failure });
  yield* takeUntilDone(saveRunningPoints, handleSaveRunningPoints, { getUuid: getPointsId, failure });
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

function* trySave(results: CurrentRunResult, metadata: WorkoutMetadata): SagaGenerator<boolean> {
  try {
    const { sections, points } = yield* call(prepareRunningSections, results);
    const run = { results, metadata, sections, points };
    const isStored = yield* call(waitForStorage);
    try {
      const reply = yield* call(saveRunningWorkout, run);
      yield* put(actions.run.updateCurrentRunResults({ isSaved: true }));
      yield* call(writeToHealthStore, results, points);
      yield* call(addSaveWorkoutAttributes, results.activityType);
      yield* call(leaveSavedRun, results, metadata, reply);
    } catch (error) {
      const canWait = isStored && canBeSentLater.includes(results.activityType);
      if (!isConnectionLost(error) || !canWait) throw error;
      yield* call(sendLater, run);
    }
    return true;
  } catch (error) {
    // What was given up is otherwise told to nobody, but here somebody waits.
    const isGivenUp = isManualError(error) && error.isCancel;
    yield* put(actions.ui.handleError(isGivenUp ? 'unexpected_save_run' : error, 'unexpected_save_run'));
    return false;
  }
}

/** A phone that is full never confirms what it is given. */
const longestStoring = 5000;

/**
 * The server knows a run by its end. If the phone didn't know it after a kill, it would offer the run again, and give it
 * another one.
 */
function* waitForStorage(): SagaGenerator<boolean> {
  const whenConfirmed = yield* getContext<() => Promise<boolean>>('whenConfirmed');
  const { isStored } = yield* race({ isStored: call(whenConfirmed), isLate: delay(longestStoring) });
  return isStored ?? false;
}

/** The plan goes on from what the server makes of the others, so they stay on their summary. */
const canBeSentLater: ActivityTypes[] = [ActivityTypes.FREE_RUN, ActivityTypes.PLAN_RUN];

/** The queue takes the run over, and the person goes home without the pages that show what the server says of it. */
function* sendLater({ results, metadata, sections, points }: RunToSave): SagaGenerator<void> {
  const lacksClimb = yield* select(selectors.run.needsElevationProcessing);
  const save = savePreparedWorkout(metadata, { ...results, lacksClimb }, sections, points);
  yield* call(enqueue, save, results.pathId);
  yield* put(actions.run.updateCurrentRunResults({ isSaved: true }));
  yield* call(waitForStorage);
  yield* put(actions.run.leavePostRun());
  const notice = { title: t('postRun:keptOnPhone'), body: t('postRun:sentOnceOnline') };
  yield* put(actions.ui.addAlert(notice, TarvoAlertTypes.NETWORK));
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
  const { metadata, results, points, sections, onFinishAction } = payload;
  if (yield* call(savedRuns.has, results.pathId)) return;
  try {
    const { gains } = results.lacksClimb ? yield* call(measureGains, points) : { gains: [] };
    const run = { ...payload, sections: withGains(sections, gains) };
    const { workout_status } = yield* call(saveRunningWorkout, run);
    yield* put(
      actions.workoutsPlan.handleWorkoutMetadata(
        metadata,
        results.activityType,
        undefined,
        workout_status?.id,
      ),
    );
    // Nothing leads its runner over the pages of the streak.
    yield* put(actions.streaks.refreshStreaks());
    if (isOfPhone(results)) yield* call(writeToHealthStore, results, points);
    // Last: a run that is noted here is never looked at again, and the app can be killed in between.
    yield* call(savedRuns.add, results.pathId);
  } finally {
    if (onFinishAction) yield* put({ ...onFinishAction });
  }
}

/** The watch writes its own runs to the health store. */
const isOfPhone = (results: PreparedRunResult): results is CurrentRunResult =>
  results.attributes.device !== WorkoutDevices.WATCH;

const getPointsId = ({ payload }: ReturnType<typeof saveRunningPoints>) =>
  `points of ${payload.savedRuns.map(({ id }) => id).join()}`;

function* handleSaveRunningPoints({ payload }: ReturnType<typeof saveRunningPoints>): SagaGenerator<void> {
  const { points, savedRuns: runs } = payload;
  for (const [index, { id }] of runs.entries()) {
    const path = points[index];
    if (!path?.length) continue;
    // Hours of points have just been stored, which was enough work for one turn.
    yield* delay(0);
    const { data } = yield* call(Api.saveRunningPoints, path, id);
    handleApiError(data, 'unexpected_save_run', true, false);
  }
}
