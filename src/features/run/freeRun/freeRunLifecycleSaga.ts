import { call, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { appStateActions } from '@/core/appStateActions';
import { selectors } from '@/core/selectors';
import { backgroundDelay } from '@/core/workflows/backgroundDelay';
import { isPaceDue } from '@/device/location/isPaceDue';
import { appState } from '@/platform/appState';

const { setPaused, setStarted } = actions.freeRun;
const { pauseTracking, registerSplit, resumeTracking } = actions.location;

/**
 * Milliseconds between two readings of the clock in a pocket. Nobody sees the clock there, but if the app is killed on
 * a treadmill, the run goes on from the last reading.
 */
const intervalInPocket = 30_000;

export function* freeRunLifecycleSaga() {
  yield* takeLatest([setStarted, setPaused, ...Object.values(appStateActions)], followClock);
  yield* takeLatest(setPaused, handleSetPaused);
  yield* takeEvery(registerSplit, handleRegisterSplit);
}

/** Reads the clock at each of its seconds, and at once when the app comes back to the front. */
function* followClock() {
  let least = 0;
  while (yield* select(selectors.freeRun.isRunning)) {
    yield* put(actions.freeRun.incrementTimer(least));
    if (yield* select(isPaceDue)) yield* put(actions.location.updateActivePace());
    const left = yield* select(selectors.freeRun.getMillisecondsLeft);
    least = appState.current() === 'background' ? intervalInPocket : 0;
    yield* call(backgroundDelay, least || left);
  }
}

function* handleSetPaused({ payload: isPaused }: ReturnType<typeof setPaused>) {
  yield* put(isPaused ? pauseTracking() : resumeTracking());
}

function* handleRegisterSplit({ payload: split }: ReturnType<typeof registerSplit>) {
  // Not `isStarted`: a run that was interrupted is already measured while it is counted in again, and may end a split.
  if (yield* select(selectors.freeRun.hasStarted)) yield* put(actions.freeRun.addSplit(split));
}
