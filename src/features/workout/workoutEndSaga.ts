import { now } from '@zuroruride/ru-duzav/time';
import { subMilliseconds, subSeconds } from 'date-fns';
import { call, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { ActivityTypes, WorkoutStatus } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { endingFailures } from '@/core/workflows/endingFailures';
import { ExerciseAudioCues } from '@/device/audio/audioCues';
import { ExerciseTimeTracker } from '@/device/audio/ExerciseTimeTracker';
import { subAudioCue } from '@/device/audio/subAudioCue';
import { TarvoAudio } from '@/device/audio/TarvoAudio';
import { BackgroundTimer } from '@/device/location/BackgroundTimer';
import { fireWorkoutsUpdate } from '@/device/notifications/fireWorkoutsUpdate';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { vibrate } from '@/platform/haptics';
import type { CurrentWorkout } from '@/records/workout';
import { calculateWorkoutDurationSeconds } from '@/utils/plan/calculateWorkoutDurationSeconds';
import { getElapsedSeconds } from '@/utils/run/getElapsed';
import { calculateTrackableTimeRun } from '@/utils/run/trackableTime';
import { buildWorkoutNotification } from './buildWorkoutNotification';
import { getTimesOnPath } from './getTimesOnPath';
import { getPlannedEnd } from './timeAway';

const { completeWorkout, finishWorkout, saveTrackableResult } = actions.workouts;

/** Ends a workout and collects what was measured of it. Nothing here waits, so storage gets all of it in one piece. */
export function* workoutEndSaga() {
  yield* takeLatest(finishWorkout, endingFailures(handleFinishWorkout));
  yield* takeLatest(saveTrackableResult, endingFailures(handleSaveTrackableResult));
  yield* takeLatest(completeWorkout, endingFailures(handleCompleteWorkout));
}

function* handleFinishWorkout({ payload }: ReturnType<typeof finishWorkout>): SagaGenerator<void> {
  // The button may be pressed again while the summary slides in.
  if (yield* select(selectors.run.getCurrentRunResult)) return;
  const workout = yield* select(selectors.workouts.getCurrentWorkout);
  if (!workout) return;
  yield* put(actions.audioCoaching.setEnabled(false));
  const trackable = yield* select(selectors.location.getCurrentTrackable);
  if (payload.withSprintFinish && trackable) {
    yield* put(saveTrackableResult(trackable));
    yield* put(actions.location.clearTrackable());
  }
  yield* put(actions.audioCoaching.clear());
  // Cancels the notifications that still wait. Only the workout's state knows them, so this comes before it is cleared.
  yield* put(actions.workouts.clearBackgroundState());
  BackgroundTimer.clearTimer();
  if (payload.canceled) yield* call(dropWorkout, workout, payload.goHome);
  else yield* call(keepWorkout, workout);
}

function* dropWorkout({ activityType, workout }: CurrentWorkout, goHome: boolean): SagaGenerator<void> {
  const isAddOn = activityType === ActivityTypes.WORKOUT_UPSELL;
  yield* put(actions.location.clearTrackable(true));
  ExerciseTimeTracker.clearTimers(true);
  yield* put(actions.location.stopTracking());
  yield* put(goHome || isAddOn ? actions.run.leavePostRun() : actions.workouts.clearWorkoutsState());
  if (isAddOn) yield* put(actions.appleWatch.createPendingWorkout());
  const event = { activityType, eventType: AnalyticsEvents.ACTIVITY_CANCELLED, workout };
  yield* put(actions.workouts.handleActivityFinishedEvent(event));
}

function* keepWorkout({ activityType, attributes, workout }: CurrentWorkout): SagaGenerator<void> {
  yield* put(completeWorkout());
  yield* put(actions.location.stopTracking());
  if (activityType === ActivityTypes.WORKOUT_UPSELL) {
    yield* put(actions.workoutsPlan.saveUpsellWorkout(attributes, WorkoutStatus.COMPLETED));
    yield* put(actions.appleWatch.createPendingWorkout());
  } else {
    yield* call(countUnseen, workout);
    yield* put(actions.run.handlePlanRunResults());
    navigate(Routes.TrainingNavigator, { screen: Routes.RunSummary });
  }
}

/**
 * Whoever forgets to tick off an exercise, and walks on with the phone in a pocket, finds the clock where that exercise
 * began. If nothing was measured before, the time since then counts, as far as it was planned.
 */
function* countUnseen(sections: CurrentWorkout['workout']): SagaGenerator<void> {
  const results = yield* select(selectors.workouts.getWorkoutResults);
  if (results.length > 0 || !(yield* select(selectors.workouts.isForgotten))) return;
  const passed = getElapsedSeconds(yield* select(selectors.workouts.getLastReading), now().toISOString());
  const { section, index } = yield* select(selectors.workouts.getCurrentWorkoutStage);
  const rest = sections.slice(section).flatMap(({ data }) => data);
  const workout = { type: 'workout', exercises: rest.slice(index) } as const;
  const planned = calculateWorkoutDurationSeconds({ workouts: { workout } });
  const time = yield* select(selectors.workouts.getCurrentWorkoutTime);
  yield* put(actions.workouts.setTimerValue(time + Math.min(passed, planned)));
}

function* handleCompleteWorkout(): SagaGenerator<void> {
  const workout = yield* select(selectors.workouts.getCurrentWorkout);
  if (!workout) return;
  const { activityType, workout: sections } = workout;
  const exercise = yield* select(selectors.workouts.getCurrentExercise);
  if (exercise?.specialAudioGuide) {
    if (!ExerciseTimeTracker.currentTrigger?.nonInterruptable) TarvoAudio.pause();
  } else if (activityType !== ActivityTypes.WORKOUT_UPSELL) {
    const voice = yield* select(selectors.audioCues.getVoice);
    const locale = yield* select(selectors.user.getLocale);
    TarvoAudio.playUrls(subAudioCue(ExerciseAudioCues.TRAINING_COMPLETED, voice, locale));
  }
  ExerciseTimeTracker.clearTimers(true);
  vibrate('impactHeavy');
  const { section, index } = yield* select(selectors.workouts.getCurrentWorkoutStage);
  fireWorkoutsUpdate(buildWorkoutNotification(sections, section, index));
}

/** Adds what was measured in an exercise to the results. If the exercise never began, there is nothing to add. */
function* handleSaveTrackableResult({
  payload: trackable,
}: ReturnType<typeof saveTrackableResult>): SagaGenerator<void> {
  if (!trackable?.startDate) return;
  const run = yield* select(selectors.location.getTrackableRun);
  const { startDistance = 0, startElevationGain = 0 } = trackable;
  const distance = (trackable.endDistance || run?.distance || 0) - startDistance;
  // A phone that has slept may notice an hour late that all planned exercises are over. That hour doesn't count.
  const snapshot = yield* select(selectors.workouts.getBackgroundState);
  const startTime = (yield* select(selectors.workouts.getCurrentExerciseStartTime)) ?? 0;
  const longest = snapshot ? getPlannedEnd(snapshot) - startTime : Number.POSITIVE_INFINITY;
  const end = trackable.endDate ?? now().toISOString();
  const runTime = calculateTrackableTimeRun(trackable);
  const trackingTime = Math.max(Math.min(runTime, longest), 1);
  yield* put(
    actions.workouts.addWorkoutResults({
      times: getTimesOnPath(trackable, run?.path),
      ...dateEnd(end, Math.max(runTime - trackingTime, 0), run?.delays?.last),
      distance,
      trackingTime,
      elevationGain: (trackable.endElevationGain || run?.elevationGain || 0) - startElevationGain,
      avgSpeed: distance / trackingTime,
    }),
  );
}

/**
 * The points are dated by another clock than the phone's. Before a point has come, nobody knows how far apart the two
 * clocks are.
 */
function dateEnd(end: string, oversleptSeconds: number, delayMs?: number) {
  if (delayMs === undefined) return undefined;
  const noticedAt = subMilliseconds(end, delayMs);
  const endedAt = subSeconds(noticedAt, oversleptSeconds).toISOString();
  return { endedAt, noticedAt: { onPath: noticedAt.toISOString(), onPhone: end } };
}
