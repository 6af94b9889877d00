import type { Action } from '@reduxjs/toolkit';
import { addSeconds } from 'date-fns';
import {
  call,
  put,
  type SagaGenerator,
  select,
  take,
  takeEvery,
  takeLatest,
  takeLeading,
} from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { appStateActions } from '@/core/appStateActions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { backgroundDelay } from '@/core/workflows/backgroundDelay';
import { endingFailures } from '@/core/workflows/endingFailures';
import { TarvoAudio } from '@/device/audio/TarvoAudio';
import { isPaceDue } from '@/device/location/isPaceDue';
import { fireWorkoutsUpdate } from '@/device/notifications/fireWorkoutsUpdate';
import { NotificationsService } from '@/device/notifications/NotificationsService';
import { WORKOUT_UPDATE_ID } from '@/device/notifications/notificationChannels';
import { t } from '@/locales';
import { appState } from '@/platform/appState';
import { vibrate } from '@/platform/haptics';
import { getElapsedSeconds } from '@/utils/run/getElapsed';
import { exerciseNeedsSprint } from './exerciseNeedsSprint';
import { secondHand } from './secondHand';
import { takeSnapshot } from './takeSnapshot';
import { findPlannedStage, getClockAt, getPlannedEnd, moveOn } from './timeAway';

const {
  clearWorkoutsState,
  finishWorkout,
  handleBackgroundState,
  incrementTimer,
  lifecycleEvent,
  recalculateBackgroundState,
  setBackgroundState,
  setPaused,
  setStarted,
  setTimerValue,
  setTransitioning,
  setWorkoutStage,
} = actions.workouts;

/** A workout that is killed in a pocket loses no more than this. */
const signOfLifeMs = 10_000;

/** If an exercise that has to be ticked off isn't by then, its runner has forgotten it. */
const longestExerciseSeconds = 600;

/**
 * Moves the workout clock on, and all that depends on it. The clock ticks while somebody looks at the app; in a pocket,
 * it is worked out from the time that has passed.
 */
export function* workoutLifecycleSaga() {
  yield* takeEvery([setPaused, setStarted, setTransitioning], announceChange);
  yield* takeLatest([setStarted, finishWorkout, clearWorkoutsState], endingFailures(watchBreak));
  yield* takeLatest(lifecycleEvent, endingFailures(handleLifecycleEvent));
  yield* takeLeading(incrementTimer, endingFailures(handleSetWorkoutTime));
  yield* takeLatest(setTimerValue, handleSetTimerValue);
  yield* takeLatest(recalculateBackgroundState, endingFailures(handleRecalculateBackgroundState));
  yield* takeLatest(appStateActions.background, endingFailures(handleGoToBackground));
  yield* takeLatest(appStateActions.active, handleGoToForeground);
  yield* takeLatest(handleBackgroundState, endingFailures(catchUp));
  yield* takeLatest(setWorkoutStage, endingFailures(followStage));
  yield* takeLatest(setBackgroundState, endingFailures(giveSignOfLife));
  yield* takeLatest(actions.location.createTrackable, endingFailures(startWithoutTransition));
}

function* announceChange() {
  // The workout clock begins a new second. What had passed of the last one before a pause or an introduction doesn't
  // count.
  secondHand.set(new Date());
  yield* put(lifecycleEvent());
}

/** Between two sections the workout waits for a press. Whoever puts the phone away may think that it goes on. */
function* watchBreak(action: Action): SagaGenerator<void> {
  while (setStarted.match(action) && !action.payload) {
    yield* take(appStateActions.background);
    yield* call(tellOfPause);
  }
}

function* handleLifecycleEvent(): SagaGenerator<void> {
  const exercise = yield* select(selectors.workouts.getCurrentExercise);
  if (!exercise) return;
  const { started, paused, stopped } = yield* select(selectors.workouts.getWorkoutStatus);
  // A guide is paused and resumed with the exercise that it belongs to.
  if (!exercise.specialAudioGuide) yield* call(playAudio, paused, stopped);

  const endTime = yield* select(selectors.workouts.getCurrentExerciseEndTime);
  if (endTime !== undefined || !exercise.duration || !started || paused) return;
  const time = yield* select(selectors.workouts.getCurrentWorkoutTime);
  yield* put(actions.workouts.setCurrentExerciseEndTime(time + exercise.duration));
  yield* put(actions.workouts.setCurrentExerciseStartTime(time));
}

function* playAudio(isPaused: boolean, isStopped: boolean): SagaGenerator<void> {
  const waiting = yield* select(selectors.workouts.getWaitingAudio);
  if (isPaused) TarvoAudio.pause();
  else if (isStopped) TarvoAudio.makeRoom();
  else if (waiting) {
    TarvoAudio.playUrls(waiting);
    yield* put(actions.workouts.setWaitingAudio(undefined));
  } else if (appState.current() === 'active') TarvoAudio.resume();
}

/** After each second on the clock. */
function* handleSetWorkoutTime(): SagaGenerator<void> {
  secondHand.tick();
  const isStarted = yield* select(selectors.workouts.getStarted);
  const hasEnded = yield* select(selectors.workouts.isWorkoutEnded);
  if (!isStarted || hasEnded) return;
  if (yield* select(isPaceDue)) yield* put(actions.location.updateActivePace());

  yield* call(pauseIfForgotten);
  const time = yield* select(selectors.workouts.getCurrentWorkoutTime);
  const endTime = yield* select(selectors.workouts.getCurrentExerciseEndTime);
  const isAway = yield* select(selectors.workouts.getBackgroundState);
  if (isAway || endTime === undefined || time < endTime) return;
  if (yield* select(selectors.location.isTrackableStarted)) {
    yield* put(actions.location.completeTrackable());
  } else {
    vibrate('notificationSuccess');
    yield* put(actions.workouts.goToNextExercise());
  }
}

function* handleSetTimerValue({ payload }: ReturnType<typeof setTimerValue>) {
  if (payload.recalculate) yield* put(recalculateBackgroundState(payload.time));
}

/**
 * Takes the exercises that are over by that time out of the plan. Their notifications stay in the list: they have been
 * shown.
 */
function* handleRecalculateBackgroundState({
  payload: { time },
}: ReturnType<typeof recalculateBackgroundState>): SagaGenerator<void> {
  const snapshot = yield* select(selectors.workouts.getBackgroundState);
  if (!snapshot) return;
  const breakpoints = snapshot.breakpoints.filter(({ to }) => to > time);
  const stamp = new Date().toISOString();
  yield* put(setBackgroundState({ ...snapshot, breakpoints, currentTime: time, stamp }));
}

function* handleGoToBackground(): SagaGenerator<void> {
  const { started, transitioning } = yield* select(selectors.workouts.getWorkoutStatus);
  const exercise = yield* select(selectors.workouts.getCurrentExercise);
  if (started && transitioning) {
    // Nobody sees the introduction of the exercise any more, so the exercise begins at once.
    yield* put(setTransitioning(false));
    if (exercise && exerciseNeedsSprint(exercise)) yield* put(actions.location.resumeTracking());
  }
  yield* call(takeSnapshot, secondHand.read());
}

function* handleGoToForeground() {
  NotificationsService.cancelNotification(WORKOUT_UPDATE_ID);
  const isStarted = yield* select(selectors.workouts.getStarted);
  if (!isStarted) return;
  yield* put(handleBackgroundState(new Date().toISOString()));
}

/** Brings clock and exercise to where the plan had them at that moment. */
function* catchUp({ payload: moment }: ReturnType<typeof handleBackgroundState>): SagaGenerator<void> {
  const snapshot = yield* select(selectors.workouts.getBackgroundState);
  if (!snapshot) return;
  const { breakpoints, notifications } = snapshot;
  NotificationsService.cancelNotifications(notifications);
  const time = getClockAt(snapshot, moment);
  secondHand.set(addSeconds(snapshot.stamp, time - snapshot.currentTime));
  yield* put(setTimerValue(time));
  yield* put(setBackgroundState(undefined));
  yield* call(pauseIfForgotten);
  const stage = findPlannedStage(breakpoints, time);
  if (!stage) return;
  const { index, section, endTime } = stage;
  yield* put(actions.workouts.tryToSetWorkoutStage(index, section, undefined, endTime));
}

/**
 * The plan for the time away ends before the first exercise that doesn't end by time. When the workout comes to a place
 * that isn't planned, a new plan is made from there.
 */
function* followStage({ payload: stage }: ReturnType<typeof setWorkoutStage>): SagaGenerator<void> {
  const snapshot = yield* select(selectors.workouts.getBackgroundState);
  const isPlanned = snapshot?.breakpoints.some(
    ({ index, section, to }) => index === stage.index && section === stage.section && to === stage.endTime,
  );
  if (snapshot && !isPlanned) yield* call(takeSnapshot);
}

/**
 * Notes every 10 seconds that a workout in a pocket goes on. On a treadmill there are no points that could tell, after
 * a kill, until when it did.
 */
function* giveSignOfLife({ payload: snapshot }: ReturnType<typeof setBackgroundState>): SagaGenerator<void> {
  if (!snapshot) return;
  if (yield* select(isOverdue, snapshot.currentTime)) {
    yield* put(handleBackgroundState(snapshot.stamp));
    return;
  }
  // In a pocket, an add-on workout stays where the plan for the time away ends, before the exercise that needs a press.
  const hasEnded = snapshot.currentTime >= getPlannedEnd(snapshot);
  const waited = getElapsedSeconds(snapshot.stamp, new Date().toISOString());
  if (hasEnded && waited >= longestExerciseSeconds && (yield* select(selectors.workouts.isAddOn))) {
    yield* put(setPaused(true));
    return;
  }
  yield* call(backgroundDelay, signOfLifeMs);
  yield* put(actions.location.updateActivePace());
  yield* put(setBackgroundState(moveOn(snapshot, signOfLifeMs)));
}

/**
 * Pauses a workout that waits for a press in vain. The time since its exercise began doesn't count. But that of an
 * add-on workout is saved nowhere, and whoever has done its exercises without ticking them off can still complete it.
 */
function* pauseIfForgotten(): SagaGenerator<void> {
  const time = yield* select(selectors.workouts.getCurrentWorkoutTime);
  if (!(yield* select(isOverdue, time))) return;
  const startTime = (yield* select(selectors.workouts.getCurrentExerciseStartTime)) ?? 0;
  const isAddOn = yield* select(selectors.workouts.isAddOn);
  const pausedAt = isAddOn ? startTime + longestExerciseSeconds : startTime;
  yield* put(setTimerValue(pausedAt));
  yield* put(actions.workouts.setCurrentExerciseStartTime(pausedAt));
  yield* put(setPaused(true));
  yield* put(actions.workouts.setForgotten());
  yield* call(tellOfPause);
}

function* tellOfPause(): SagaGenerator<void> {
  const { title = '' } = (yield* select(selectors.workouts.getCurrentExercise)) ?? {};
  const body = t('notifications:upNext', { name: title });
  fireWorkoutsUpdate({ title: t('workoutsView:workoutPaused'), body });
}

function isOverdue(state: RootState, time: number) {
  const exercise = selectors.workouts.getCurrentExercise(state);
  const startTime = selectors.workouts.getCurrentExerciseStartTime(state) ?? 0;
  const isTickedOff = exercise && !exercise.duration && !exerciseNeedsSprint(exercise);
  return isTickedOff && time - startTime >= longestExerciseSeconds;
}

/**
 * While somebody looks at the app, an exercise is introduced first, and then the screen starts to measure it. If they
 * come back in the middle of an exercise, it has no introduction, so it is measured from here.
 */
function* startWithoutTransition(): SagaGenerator<void> {
  const { stopped } = yield* select(selectors.workouts.getWorkoutStatus);
  if (!stopped && appState.current() === 'active') yield* put(actions.location.resumeTracking());
}
