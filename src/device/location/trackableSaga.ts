import type { Action } from '@reduxjs/toolkit';
import { now } from '@zuroruride/ru-duzav/time';
import { call, put, race, type SagaGenerator, select, take, takeLatest } from 'typed-redux-saga';
import { FREE_RUN_SPRINT_ID } from '@/constants/run';
import { actions } from '@/core/actions';
import { dispatch } from '@/core/dispatchService';
import { selectors } from '@/core/selectors';
import { fireWorkoutsUpdate } from '@/device/notifications/fireWorkoutsUpdate';
import { appState } from '@/platform/appState';
import { BackgroundTimer } from './BackgroundTimer';

const { tryCreateTrackable, createTrackable, startTrackable, completeTrackable, clearTrackable } =
  actions.location;

/** Follows the measured parts of a run from their beginning to their result. */
export function* trackableSaga() {
  yield* takeLatest(tryCreateTrackable, handleTryCreateTrackable);
  yield* takeLatest(createTrackable, resumeInPocket);
  yield* takeLatest(startTrackable, handleStartTrackable);
  yield* takeLatest(completeTrackable, handleCompleteTrackable);
}

function* handleTryCreateTrackable({ payload }: ReturnType<typeof tryCreateTrackable>) {
  const { trackable, withRecovery } = payload;
  const current = yield* select(selectors.location.getCurrentTrackable);
  // The app was restarted in the middle of this one.
  if (withRecovery && current?.id === trackable.id) yield* call(resumeInPocket);
  else if (current) yield* put(completeTrackable(createTrackable(trackable)));
  else yield* put(createTrackable(trackable));
}

/**
 * With the app in front, the screen starts each part of the run when its introduction is over. Behind a locked screen,
 * it starts here.
 */
function* resumeInPocket() {
  const run = yield* select(selectors.location.getTrackableRun);
  if (run?.started && !run.paused && appState.current() !== 'active') {
    yield* put(actions.location.resumeTracking());
  }
}

function* handleStartTrackable() {
  yield* race([call(start), take(isCalledOff)]);
}

/**
 * A part may wait for the run to start. If the run is paused or ended first, the part must not begin in the next run.
 */
const isCalledOff = (action: Action) =>
  actions.location.pauseTracking.match(action) || (clearTrackable.match(action) && action.payload === true);

function* start(): SagaGenerator<void> {
  let run = yield* select(selectors.location.getTrackableRun);
  let trackable = yield* select(selectors.location.getCurrentTrackable);
  while (!run?.started || !trackable) {
    yield* take([actions.location.updateTrackableRun, createTrackable]);
    run = yield* select(selectors.location.getTrackableRun);
    trackable = yield* select(selectors.location.getCurrentTrackable);
  }
  const stamp = now().toISOString();
  yield* put(actions.location.updateTrackableRun({ lastStartDate: stamp }));
  yield* put(
    actions.location.updateTrackable({
      startDate: trackable.startDate ?? stamp,
      lastStartDate: stamp,
      startDistance: trackable.startDistance ?? run.distance,
      startElevationGain: trackable.startElevationGain ?? run.elevationGain,
      startPoint: trackable.startPoint ?? run.path.length,
    }),
  );
  yield* put(actions.audioCoaching.coachTrackable());
  // The timer is set anew each time: a part that was paused has less time left by now.
  const { durationLimit } = (yield* select(selectors.location.getCurrentTrackable)) ?? {};
  if (durationLimit) BackgroundTimer.registerTimer(() => dispatch(completeTrackable()), durationLimit * 1000);
}

function* handleCompleteTrackable({ payload: next }: ReturnType<typeof completeTrackable>) {
  const trackable = yield* select(selectors.location.getCurrentTrackable);
  BackgroundTimer.clearTimer();
  if (trackable?.notification) fireWorkoutsUpdate(trackable.notification);
  yield* put(clearTrackable());
  if (trackable && trackable.id !== FREE_RUN_SPRINT_ID) {
    yield* put(actions.workouts.saveTrackableResult(trackable));
    if (!next) yield* put(actions.workouts.goToNextExercise(true));
  }
  if (next) yield* put(next);
}
