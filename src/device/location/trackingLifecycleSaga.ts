import { call, put, race, retry, type SagaGenerator, select, take, takeLatest } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { backgroundDelay } from '@/core/workflows/backgroundDelay';
import { endingFailures } from '@/core/workflows/endingFailures';
import { ExerciseTimeTracker } from '@/device/audio/ExerciseTimeTracker';
import { t } from '@/locales';
import { tracker } from '@/platform/tracker';
import { BackgroundTimer } from './BackgroundTimer';

const { prepareTracking, startTracking, pauseTracking, resumeTracking, stopTracking } = actions.location;

/** Milliseconds. A longer pause counts as forgotten, and the tracker is switched off to save the battery. */
export const longestPause = 30 * 60_000;

/** Switches the tracker on and off with the run. */
export function* trackingLifecycleSaga() {
  yield* takeLatest(prepareTracking, prepare);
  yield* takeLatest(startTracking, handleStartTracking);
  yield* takeLatest(pauseTracking, endingFailures(handlePauseTracking));
  yield* takeLatest(resumeTracking, handleResumeTracking);
  yield* takeLatest(stopTracking, endingFailures(switchOff));
}

/** Once for each start of the app. */
function* prepare(): SagaGenerator<void> {
  if (yield* select(selectors.location.getPrepared)) return;
  try {
    yield* call(tracker.ready);
    yield* put(actions.location.setPrepared(true));
  } catch {
    yield* put(actions.location.setPrepared(false));
  }
}

function* handleStartTracking({ payload: { onDone } }: ReturnType<typeof startTracking>) {
  // The run starts at once: its time counts, even if the phone needs a while to find its place.
  yield* put(actions.location.updateTrackableRun({ started: true }));
  yield* race([call(endingFailures(switchOn)), take(stopTracking)]);
  onDone?.();
}

/**
 * The tracker stays on in a pause: a phone that has to find its place anew misses the first steps after it, and
 * Android doesn't let it begin in a locked pocket.
 */
function* handlePauseTracking(): SagaGenerator<void> {
  const trackable = yield* select(selectors.location.getCurrentTrackable);
  if (trackable?.durationLimit) {
    BackgroundTimer.clearTimer();
    ExerciseTimeTracker.pause();
  }
  const { isOver } = yield* race({
    isForgotten: call(backgroundDelay, longestPause),
    isOver: take([startTracking, resumeTracking, stopTracking]),
  });
  if (!isOver) yield* call(switchOff);
}

function* handleResumeTracking() {
  yield* put(actions.location.updateTrackableRun({ paused: false }));
  yield* put(actions.location.startTrackable());
  yield* call(endingFailures(switchOn));
}

/** The tracker stays off on a treadmill, where there is no way to measure, and without the permission. */
function* switchOn(): SagaGenerator<void> {
  const run = yield* select(selectors.location.getTrackableRun);
  const useTreadmill = yield* select(selectors.user.getUseTreadmill);
  const isAllowed = yield* select(selectors.permissions.isAnyLocationGranted);
  if (!run || useTreadmill || !isAllowed || tracker.isOn()) return;
  yield* call(prepare);
  const notice = { title: t('notifications:run_in_progress'), body: t('notifications:run_measures_way') };
  yield* retry(2, 0, tracker.start, notice);
}

function* switchOff(): SagaGenerator<void> {
  yield* call(tracker.stop);
}
