import { Platform } from 'react-native';
import { call, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { ActivityTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { endingFailures } from '@/core/workflows/endingFailures';
import { ExerciseTimeTracker } from '@/device/audio/ExerciseTimeTracker';
import { TarvoAudio } from '@/device/audio/TarvoAudio';
import { BackgroundTimer } from '@/device/location/BackgroundTimer';
import { appState } from '@/platform/appState';
import { vibrate } from '@/platform/haptics';
import type { CurrentWorkout, CurrentWorkoutSection, WorkoutStage } from '@/records/workout';
import { addAdditionalRun } from './addAdditionalRun';
import { createExerciseTrackable } from './createExerciseTrackable';
import { exerciseNeedsSprint } from './exerciseNeedsSprint';
import { getExerciseAudioUrls } from './getExerciseAudioUrls';
import { getSectionsItemTotalIndex } from './sections';
import { findPlannedStage, getClockAt } from './timeAway';

const { goToNextExercise, onNewExercise, prepareNextExercise, tryToSetWorkoutStage } = actions.workouts;

type Wanted = ReturnType<typeof tryToSetWorkoutStage>['payload'];

/**
 * Moves a workout from exercise to exercise. The runner may ask for it, or a time or distance is over, or the runner
 * comes back to a workout that has gone on in the pocket.
 */
export function* workoutQueueSaga() {
  yield* takeLatest(tryToSetWorkoutStage, handleTryToSetWorkoutStage);
  yield* takeLatest(goToNextExercise, endingFailures(tryToSetNextExercise));
  yield* takeLatest(onNewExercise, endingFailures(handleOnNewExercise));
  yield* takeLatest(prepareNextExercise, endingFailures(handlePrepareNextExercise));
}

function* handleTryToSetWorkoutStage({ payload }: ReturnType<typeof tryToSetWorkoutStage>) {
  try {
    yield* call(setStage, payload);
  } catch (error) {
    yield* put(actions.ui.handleError(error));
  }
}

function* setStage(wanted: Wanted): SagaGenerator<void> {
  const hasEnded = yield* select(selectors.workouts.isWorkoutEnded);
  const current = yield* select(selectors.workouts.getCurrentWorkoutStage);
  if (hasEnded || !(wanted.index >= 0) || !(wanted.section >= 0) || isSame(wanted, current)) return;
  yield* call(addAdditionalRun, wanted);
  const workout = yield* select(selectors.workouts.getCurrentWorkout);
  if (!workout?.workout.length) return;

  const next = getNextExerciseSectionIndex(workout.workout, wanted);
  const exercise = yield* select(selectors.workouts.getCurrentExercise);
  if (next) {
    yield* call(endCurrentExercise);
    yield* call(beginExercise, next, workout, wanted);
  } else if (wanted.event && exercise && exerciseNeedsSprint(exercise)) {
    // "Skip" stands beside "Pause". If a thumb has missed that in the last run, the whole workout must not end.
    yield* put(actions.workouts.setPaused(true));
  } else {
    yield* call(endCurrentExercise);
    yield* put(actions.workouts.finishWorkout());
  }
}

function* beginExercise(next: WorkoutStage, workout: CurrentWorkout, wanted: Wanted): SagaGenerator<void> {
  const current = yield* select(selectors.workouts.getCurrentWorkoutStage);
  // An exercise that is under way already needs neither a start nor an introduction.
  const isIntroduced = appState.current() === 'active' && wanted.endTime === undefined;
  const isBreak = isIntroduced && next.section > current.section && next.index === 0;
  if (isBreak) {
    vibrate('notificationSuccess');
    yield* put(actions.workouts.clearBackgroundState());
    yield* put(actions.workouts.setStarted(false));
    yield* put(actions.workouts.setTransitioning(false));
    yield* put(actions.location.pauseTracking());
  } else if (isIntroduced) yield* put(actions.workouts.setTransitioning(true));

  const time = yield* select(selectors.workouts.getCurrentWorkoutTime);
  const exercise = yield* select(selectors.workouts.getExercise(next.section, next.index));
  const endTime = wanted.endTime ?? (exercise?.duration ? time + exercise.duration : undefined);
  yield* put(actions.workouts.setWorkoutStage(next.index, next.section, endTime));
  yield* put(onNewExercise());
  if (endTime === undefined) yield* put(actions.workouts.lifecycleEvent());

  const finishAudio = workout.workout[next.section - 1]?.finishAudio;
  if (isBreak && finishAudio && workout.activityType !== ActivityTypes.WORKOUT_UPSELL) {
    TarvoAudio.playUrls(finishAudio);
  }
  if (wanted.event) reportMove(wanted.event, workout, current, next, time);
}

/** Drops what the voice still had to say about the exercise. Only the coach's rules for the whole workout stay. */
function* endCurrentExercise(): SagaGenerator<void> {
  const endTime = yield* select(selectors.workouts.getCurrentExerciseEndTime);
  const time = yield* select(selectors.workouts.getCurrentWorkoutTime);
  BackgroundTimer.clearTimer();
  if (endTime !== undefined && time >= endTime) ExerciseTimeTracker.finish();
  else ExerciseTimeTracker.clearTimers(true);
  yield* put(actions.audioCoaching.setRules([]));
}

/** Past the last exercise of a section comes the first one of the next section; past the last one nothing. */
function getNextExerciseSectionIndex(
  sections: readonly CurrentWorkoutSection[],
  { section, index }: WorkoutStage,
): WorkoutStage | undefined {
  if (index < (sections[section]?.data.length ?? 0)) return { section, index };
  return section + 1 < sections.length ? { section: section + 1, index: 0 } : undefined;
}

const isSame = (a: WorkoutStage, b: WorkoutStage) => a.section === b.section && a.index === b.index;

function reportMove(
  event: string,
  { workout, activityType }: CurrentWorkout,
  from: WorkoutStage,
  to: WorkoutStage,
  time: number,
) {
  const jump = event === AnalyticsEvents.EXERCISE_JUMPED && {
    indexFrom: getSectionsItemTotalIndex(workout, from.index, from.section),
    indexTo: getSectionsItemTotalIndex(workout, to.index, to.section),
  };
  Analytics.maybeLogCustomEvent(event, { time, dayType: activityType, ...jump });
}

/** In a pocket the clock is first brought to the end of the exercise that is over. */
function* tryToSetNextExercise({
  payload: fromTrackable,
}: ReturnType<typeof goToNextExercise>): SagaGenerator<void> {
  const stage = yield* select(selectors.workouts.getCurrentWorkoutStage);
  const snapshot = yield* select(selectors.workouts.getBackgroundState);
  let next: ReturnType<typeof findPlannedStage>;
  if (fromTrackable) {
    const exercise = yield* select(selectors.workouts.getCurrentExercise);
    const endTime = yield* select(selectors.workouts.getCurrentExerciseEndTime);
    const shown = yield* select(selectors.workouts.getCurrentWorkoutTime);
    const elapsed = snapshot ? getClockAt(snapshot, new Date().toISOString()) : shown;
    // An exercise with a distance may be over before its time.
    const time = exercise?.distance ? elapsed : Math.max(elapsed, endTime ?? 0);
    yield* put(actions.workouts.setTimerValue(time, true));
    // If the phone has slept, the exercises after this one may be over, too.
    next = findPlannedStage(snapshot?.breakpoints ?? [], time);
  }
  const { section, index, endTime } = next ?? { section: stage.section, index: stage.index + 1 };
  yield* put(tryToSetWorkoutStage(index, section, undefined, endTime));
}

function* handleOnNewExercise({
  payload: withRecovery,
}: ReturnType<typeof onNewExercise>): SagaGenerator<void> {
  const exercise = yield* select(selectors.workouts.getCurrentExercise);
  const workout = yield* select(selectors.workouts.getCurrentWorkout);
  const stage = yield* select(selectors.workouts.getCurrentWorkoutStage);
  if (!exercise || !workout) return;
  const { workout: sections } = workout;
  // A guide speaks for its exercise by itself.
  if (!exercise.specialAudioGuide) yield* call(announce, getExerciseAudioUrls(sections, stage));

  if (exerciseNeedsSprint(exercise)) {
    const endTime = yield* select(selectors.workouts.getCurrentExerciseEndTime);
    const time = yield* select(selectors.workouts.getCurrentWorkoutTime);
    const secondsLeft = endTime === undefined ? undefined : Math.max(endTime - time, 1);
    const trackable = createExerciseTrackable(sections, stage, secondsLeft);
    if (trackable) yield* put(actions.location.tryCreateTrackable(trackable, withRecovery));
    return;
  }
  yield* put(actions.location.pauseTracking());
  const last = yield* select(selectors.location.getCurrentTrackable);
  if (last) {
    yield* put(actions.workouts.saveTrackableResult(last));
    yield* put(actions.location.clearTrackable());
  }
  ExerciseTimeTracker.clearTimers(true);
}

/** While an exercise is introduced, its cues are only prepared. They are played when it begins. */
function* announce(urls?: string[]): SagaGenerator<void> {
  const { stopped } = yield* select(selectors.workouts.getWorkoutStatus);
  if (!urls) TarvoAudio.pause();
  else if (stopped) TarvoAudio.prepareURls(urls);
  else TarvoAudio.playUrls(urls);
  yield* put(actions.workouts.setWaitingAudio(stopped ? urls : undefined));
}

/** Only Android's player has to be told in advance. */
function* handlePrepareNextExercise(): SagaGenerator<void> {
  if (Platform.OS !== 'android') return;
  const workout = yield* select(selectors.workouts.getCurrentWorkout);
  const { section, index } = yield* select(selectors.workouts.getCurrentWorkoutStage);
  const sections = workout?.workout ?? [];
  const next = getNextExerciseSectionIndex(sections, { section, index: index + 1 });
  if (!next || sections[next.section]?.data[next.index]?.specialAudioGuide) return;
  const urls = getExerciseAudioUrls(sections, next);
  if (urls) TarvoAudio.prepareURls(urls);
}
