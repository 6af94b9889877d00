import { call, delay, put, race, type SagaGenerator, select, take, takeLeading } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { createConnectionError } from '@/api/createRequestError';
import { isConnectionLost, mayPassLater } from '@/api/mayPassLater';
import { enqueue, takeUntilDone } from '@/api/offlineQueue';
import { TarvoAlertTypes } from '@/constants/alerts';
import { ActivityTypes, LocationModes, WorkoutDevices } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { whenConfirmed } from '@/core/workflows/whenConfirmed';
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
import { makeRunningSectionFromRawMetrics } from '@/utils/run/runningSections';
import { addSaveWorkoutAttributes } from './addSaveWorkoutAttributes';
import { withGains } from './elevationGains';
import { leaveSavedRun } from './leaveSavedRun';
import { measureGains } from './measureGains';
import { savedRuns } from './savedRuns';
import { type RunToSave, saveRunningWorkout } from './saveRunningWorkout';
import { tickWaitingRuns } from './tickWaitingRuns';
import { writeToHealthStore } from './writeToHealthStore';

const { saveActiveWorkout, savePreparedWorkout, saveRunningPoints } = actions.run;

/**
 * The run on the summary is saved while its person waits, and stays there if the server refuses it. All else is sent in
 * the background, and tried again until it works: runs from the watch, runs for which the server was out of reach or at
 * fault, and the points of all runs.
 */
export function* saveRunSaga() {
  yield* takeLeading(saveActiveWorkout, handleSaveActiveWorkout);
  const runOptions = { failure: 'runNotOnlineYet', isPrecious: true };
  yield* takeUntilDone(savePreparedWorkout, handleSavePreparedWorkout, {
    getUuid: getPathId,
    ...runOptions,
  });
  yield* takeUntilDone(saveRunningPoints, handleSaveRunningPoints, { getUuid: getPointsId, ...runOptions });
}

function* handleSaveActiveWorkout({ payload: { metadata } }: ReturnType<typeof saveActiveWorkout>) {
  const result = yield* select(selectors.run.getCurrentRunResult);
  if (!isFinished(result)) return;
  if (result.isSaved) {
    yield* put(actions.run.leavePostRun());
    return;
  }
  yield* put(actions.ui.setOnSync.workoutSave());
  // Otherwise the alerts about the last try would still be there when this one has worked.
  for (const type of [TarvoAlertTypes.DEFAULT, TarvoAlertTypes.NETWORK]) {
    yield* put(actions.ui.removeAlertWithType(type));
  }
  const { isSaved } = yield* race({
    isSaved: call(trySave, result, metadata),
    hasLeft: take(actions.session.resetSession),
  });
  // After a save that has worked, the button shows that it is busy until the screens of the run are left.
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
      if (!isStored || isGivenUp(error) || !mayPassLater(error)) throw error;
      const canBeLeft = canBeSentLater.includes(results.activityType);
      // Before the queue has the run: it may send it at once, and then removes the notice.
      yield* call(tellKept, error, canBeLeft ? results.pathId : undefined);
      if (canBeLeft) yield* call(sendLater, run);
      return canBeLeft;
    }
    return true;
  } catch (error) {
    // Errors with `isCancel` are usually not shown. But here somebody waits for an answer.
    yield* put(
      actions.ui.handleError(isGivenUp(error) ? 'unexpected_save_run' : error, 'unexpected_save_run'),
    );
    return false;
  }
}

/** The save was given up without an answer from the server, for example because there is no plan yet. */
const isGivenUp = (error: unknown) => isManualError(error) && Boolean(error.isCancel);

/**
 * The run is safe, though the server doesn't have it. One that stays on its summary is to be saved again by hand. The
 * others have a `queuedId`, and the notice goes when the run has been sent.
 */
function* tellKept(error: unknown, queuedId: string | undefined): SagaGenerator<void> {
  const isOffline = isConnectionLost(error);
  const reason = isOffline ? 'exceptions:networkError' : 'exceptions:unexpected_save_run';
  const notice = {
    title: t('postRun:keptOnPhone'),
    body: t(queuedId ? 'postRun:sentWhenPossible' : reason),
    queuedIds: queuedId ? [queuedId] : undefined,
  };
  const type = isOffline ? TarvoAlertTypes.NETWORK : TarvoAlertTypes.DEFAULT;
  yield* put(actions.ui.addAlert(notice, type));
}

/** Milliseconds. A phone without free space never confirms that something is stored. */
const longestStoring = 5000;

/**
 * The server recognises a run by the time at which it ended, so that has to be stored before the run is sent. If the
 * app were killed in between, it would offer the run as interrupted; the run would end at another time, and be saved
 * twice.
 */
function* waitForStorage(): SagaGenerator<boolean> {
  const { isStored } = yield* race({ isStored: call(whenConfirmed), isLate: delay(longestStoring) });
  return isStored ?? false;
}

/**
 * First runs and assessments aren't sent later: the plan depends on what the server makes of them. They stay on their
 * summary.
 */
const canBeSentLater: ActivityTypes[] = [ActivityTypes.FREE_RUN, ActivityTypes.PLAN_RUN];

/** The queue takes the run over, and the person goes home without the pages that show what the server says of it. */
function* sendLater({ results, metadata, sections, points }: RunToSave): SagaGenerator<void> {
  const lacksClimb = yield* select(selectors.run.needsElevationProcessing);
  const save = savePreparedWorkout(metadata, { ...results, lacksClimb }, sections, points);
  yield* call(enqueue, save, results.pathId);
  yield* call(tickWaitingRuns);
  yield* put(actions.appleWatch.createPendingWorkout());
  yield* put(actions.run.updateCurrentRunResults({ isSaved: true }));
  yield* call(waitForStorage);
  yield* put(actions.run.leavePostRun());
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
    // After a run that is sent in the background, the pages of the streak aren't shown. So the streak is fetched here.
    yield* put(actions.streaks.refreshStreaks());
    if (isOfPhone(results)) yield* call(writeToHealthStore, results, points);
    // Last, because a run that is noted here is never sent again. If the app were killed before, the steps above would
    // be lost.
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
    // The points have just been stored, which takes a while after a run of hours. Now the screen can be drawn first.
    yield* delay(0);
    const { data } = yield* call(Api.saveRunningPoints, path, id);
    handleApiError(data, 'unexpected_save_run', true, false);
    if (!data?.success && !(yield* call(hasPoints, id))) throw createConnectionError();
  }
}

/**
 * Asks the server whether it has the points, because its answer to them may say nothing, and a proxy's empty answer
 * looks the same. If the question is refused, that was the server itself, so the points count as received.
 */
async function hasPoints(runId: number) {
  try {
    const { data: run } = await Api.getHistoryFreeRun(runId);
    return Boolean(run?.points?.length);
  } catch (error) {
    if (mayPassLater(error)) throw error;
    return true;
  }
}
