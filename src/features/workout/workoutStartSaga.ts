import { call, put, type SagaGenerator, select, take, takeLeading } from 'typed-redux-saga';
import { TarvoLanguages } from '@/constants/languages';
import { COUNT_IN } from '@/constants/run';
import { ActivityTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { backgroundDelay } from '@/core/workflows/backgroundDelay';
import { createAudioCoachingPersistentRules } from '@/device/audio/createAudioCoachingPersistentRules';
import { TarvoAudio } from '@/device/audio/TarvoAudio';
import { returnToRun } from '@/features/run/returnToRun';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { appState } from '@/platform/appState';
import type { CurrentWorkout } from '@/records/workout';
import { collectWorkoutAudio } from './collectWorkoutAudio';
import { createCurrentWorkout } from './createCurrentWorkout';
import { loadWorkoutAudio } from './loadWorkoutAudio';
import { takeSnapshot } from './takeSnapshot';
import { getLastSeen } from './timeAway';

/** Opens a workout, or takes up the one that was interrupted, and counts it in. */
export function* workoutStartSaga() {
  yield* takeLeading(actions.workouts.openWorkout, whileStarting(handleOpenWorkout));
  yield* takeLeading(actions.workouts.recover, whileStarting(handleRecoverWorkout));
}

const whileStarting = <Action>(worker: (action: Action) => SagaGenerator<void>) =>
  function* (action: Action): SagaGenerator<void> {
    yield* put(actions.ui.setOnSync.workoutStart());
    try {
      yield* call(worker, action);
    } catch (error) {
      yield* put(actions.ui.handleError(error));
    } finally {
      yield* put(actions.ui.setOnSync.workoutStart(false));
    }
  };

function* handleOpenWorkout({
  payload,
}: ReturnType<typeof actions.workouts.openWorkout>): SagaGenerator<void> {
  const { data: day, wantsWarmup, wantsCooldown, cameFrom } = payload;
  if (!day || (yield* call(returnToRun))) return;
  const { activityType } = day;
  const locale = yield* select(selectors.user.getLocale);
  const workout = createCurrentWorkout(day, {
    wantsWarmup,
    wantsCooldown,
    locale,
    useTreadmill: yield* select(selectors.user.getUseTreadmill),
    hasLocation: yield* select(selectors.permissions.isLocationGranted),
    voice: yield* select(selectors.audioCues.getVoice),
    planId: yield* select(selectors.workoutsPlan.getPlanId),
  });

  yield* call(makeRoom);
  // What an earlier workout may have left behind would become the clock and the results of this one.
  yield* put(actions.workouts.clearWorkoutsState());
  yield* put(actions.location.clearTrackable(true));
  yield* put(actions.audioCoaching.clear());

  if (activityType !== ActivityTypes.WORKOUT_UPSELL) yield* put(actions.audioCoaching.setEnabled(true));
  if (activityType === ActivityTypes.FIRST_RUN && locale !== TarvoLanguages.EN) {
    const level = yield* select(selectors.user.getRunningLevel);
    yield* put(actions.audioCoaching.setRules(createAudioCoachingPersistentRules(level)));
  }
  yield* put(actions.workouts.setCurrentWorkout(workout));
  yield* call(startMeasuring, workout);
  if (!(yield* call(openTraining))) return;
  yield* put(
    actions.workouts.handleActivityStartedEvent({
      workout: day,
      wantsCooldown,
      wantsWarmup,
      cameFrom,
      activityType,
    }),
  );
}

/** The clock goes on from where the workout was last seen going on. */
function* handleRecoverWorkout(): SagaGenerator<void> {
  const workout = yield* select(selectors.workouts.getCurrentWorkout);
  if (!workout) return;
  const snapshot = yield* select(selectors.workouts.getBackgroundState);
  const run = yield* select(selectors.location.getTrackableRun);
  const lastSeen = getLastSeen(run, snapshot);
  if (lastSeen) yield* put(actions.workouts.handleBackgroundState(lastSeen));
  yield* call(makeRoom);
  yield* call(startMeasuring, workout);
  // Nothing that is run during the count-in belongs to an exercise that was under way already.
  yield* put(actions.location.updateTrackableRun({ paused: true }));
  yield* call(openTraining, true);
}

/** Waits until the last run has been cleared away, and gets everything ready for this one. */
function* makeRoom(): SagaGenerator<void> {
  while (yield* select(selectors.run.isRunClearing)) yield* take(actions.run.setIsRunClearing);
  yield* put(actions.workouts.clearBackgroundState());
  yield* put(actions.run.prepareForARun());
  yield* call(TarvoAudio.start);
}

/** An add-on workout has neither a way nor a voice. */
function* startMeasuring(workout: CurrentWorkout): SagaGenerator<void> {
  if (workout.activityType === ActivityTypes.WORKOUT_UPSELL) return;
  const voice = yield* select(selectors.audioCues.getVoice);
  const locale = yield* select(selectors.user.getLocale);
  yield* call(loadWorkoutAudio, collectWorkoutAudio(workout, voice, locale));
}

/** False when the workout was called off or ended during the count-in. */
function* openTraining(withRecovery = false): SagaGenerator<boolean> {
  navigate(Routes.TrainingNavigator, { screen: Routes.PlanTraining });
  yield* call(backgroundDelay, COUNT_IN);
  const hasEnded = yield* select(selectors.workouts.isWorkoutEnded);
  if (hasEnded || !(yield* select(selectors.workouts.getCurrentWorkout))) return false;

  const isInPocket = appState.current() !== 'active';
  yield* put(actions.workouts.startWorkout());
  if (isInPocket) {
    // Nobody is there to see the first exercise introduced, so it begins at once.
    yield* put(actions.workouts.setTransitioning(false));
    yield* put(actions.location.updateTrackableRun({ paused: false }));
  }
  yield* put(actions.workouts.lifecycleEvent());
  yield* put(actions.workouts.onNewExercise(withRecovery));
  if (isInPocket) yield* call(takeSnapshot);
  return true;
}
