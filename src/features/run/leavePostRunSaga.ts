import { call, delay, put, type SagaGenerator, takeLatest, takeLeading } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { endingFailures } from '@/core/workflows/endingFailures';
import { ExerciseTimeTracker } from '@/device/audio/ExerciseTimeTracker';
import { TarvoAudio } from '@/device/audio/TarvoAudio';
import { BackgroundTimer } from '@/device/location/BackgroundTimer';
import { popToTopAndGoBack } from '@/navigation/navigationService';
import { imageMemory } from '@/platform/imageMemory';

const { clearRun, leavePostRun, prepareForARun, setIsRunClearing } = actions.run;

/** Milliseconds in which the screens of a run slide away. What they show is cleared only then. */
const transition = 500;

/** The way out of a run that is saved or deleted, and the room made for the next one. */
export function* leavePostRunSaga() {
  yield* takeLeading(clearRun, whileClearing(handleClearRun));
  yield* takeLeading(leavePostRun, whileClearing(handleLeavePostRun));
  yield* takeLatest(prepareForARun, imageMemory.clear);
}

function* handleClearRun(): SagaGenerator<void> {
  yield* delay(transition);
  yield* call(clear);
}

function* handleLeavePostRun({
  payload: leaveActions,
}: ReturnType<typeof leavePostRun>): SagaGenerator<void> {
  // Copies, because `put` marks each action that it dispatches, and actions from the store are frozen.
  if (leaveActions?.preTransitionAction) yield* put({ ...leaveActions.preTransitionAction });
  popToTopAndGoBack();
  yield* delay(transition);
  TarvoAudio.finish();
  yield* call(clear);
  if (leaveActions?.postTransitionAction) yield* put({ ...leaveActions.postTransitionAction });
}

function* clear(): SagaGenerator<void> {
  BackgroundTimer.clearTimer();
  ExerciseTimeTracker.clearTimers(true);
  yield* put(actions.run.discardRun());
  yield* put(actions.workouts.clearWorkoutsState());
  yield* put(actions.freeRun.clear());
  yield* put(actions.location.clearTrackable(true));
  yield* put(actions.ui.setOnSync.workoutSave(false));
}

/** The next run waits until the last one is gone. */
const whileClearing = <Action>(worker: (action: Action) => SagaGenerator<void>) =>
  function* (action: Action) {
    yield* put(setIsRunClearing(true));
    yield* call(endingFailures(worker), action);
    yield* put(setIsRunClearing(false));
  };
