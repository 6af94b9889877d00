import { now } from '@zuroruride/ru-duzav/time';
import { differenceInCalendarDays } from 'date-fns';
import { call, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { AnalyticsUserProperties } from '@/constants/analyticsProperties';
import { ActivityTypes, WorkoutDevices } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { endingFailures } from '@/core/workflows/endingFailures';
import type { PlanDay } from '@/records/plan';
import { parseDateOrISO } from '@/utils/dates';
import { getWorkoutIndex } from '@/utils/plan/getWorkoutIndex';
import { getDayWeekTotalIndex, type PlanPosition } from '@/utils/plan/planPosition';
import { aggregateResultsToRawMetrics } from '@/utils/run/aggregateResultsToRawMetrics';
import { getLocationMode } from '@/utils/run/getLocationMode';

const { handleActivityFinishedEvent, handleActivityOpenedEvent, handleActivityStartedEvent } =
  actions.workouts;

/** Reports each activity when it is opened, started, and saved or called off. */
export function* workoutEventsSaga() {
  yield* takeLatest(handleActivityOpenedEvent, endingFailures(handleActivityOpened));
  yield* takeLatest(handleActivityStartedEvent, endingFailures(handleActivityStarted));
  yield* takeLatest(handleActivityFinishedEvent, endingFailures(handleActivityFinished));
}

function* getSettings(): SagaGenerator<{ audio: string; mode: string }> {
  const hasAudio = yield* select(selectors.user.isAudioUserEnabled);
  const useTreadmill = yield* select(selectors.user.getUseTreadmill);
  return { audio: hasAudio ? 'unmuted' : 'muted', mode: getLocationMode(useTreadmill) };
}

function* handleActivityOpened({
  payload: { activityType },
}: ReturnType<typeof handleActivityOpenedEvent>): SagaGenerator<void> {
  const { created_at } = yield* select(selectors.user.getUserData);
  if (created_at) {
    const days = differenceInCalendarDays(now(), parseDateOrISO(created_at));
    Analytics.maybeSetUserProperty(AnalyticsUserProperties.DAYS_LESS_THAN_14, days < 15 ? 'YES' : 'NO');
  }
  const { audio } = yield* call(getSettings);
  Analytics.maybeLogCustomEvent(AnalyticsEvents.ACTIVITY_OPENED, { activityType, audio });
}

function* handleActivityStarted({
  payload,
}: ReturnType<typeof handleActivityStartedEvent>): SagaGenerator<void> {
  const { activityType, workout: day, cameFrom, wantsWarmup, wantsCooldown } = payload;
  const today = yield* select(selectors.workoutsPlan.getCurrentDay);
  const isFirstRun = activityType === ActivityTypes.FIRST_RUN;
  Analytics.maybeLogCustomEvent(AnalyticsEvents.ACTIVITY_STARTED, {
    ...(yield* call(getSettings)),
    activityType,
    device: WorkoutDevices.APP,
    warmup: wantsWarmup ? 'true' : wantsWarmup,
    cooldown: wantsCooldown ? 'true' : wantsCooldown,
    dayType: day?.type,
    cameFrom,
    shift: getDayShift(activityType, day, today),
    run_type: isFirstRun ? (day?.pickedRunType ?? day?.runType) : undefined,
    run_duration: isFirstRun ? day?.workouts.workout?.exercises[0]?.duration : undefined,
  });
}

/** How many days ahead of today the workout's own day lies. */
function getDayShift(activityType: ActivityTypes, day: PlanDay | undefined, today: PlanPosition) {
  const isOfPlan = activityType !== ActivityTypes.FIRST_RUN && activityType !== ActivityTypes.FREE_RUN;
  return isOfPlan && day ? getWorkoutIndex(day) - getDayWeekTotalIndex(today) : undefined;
}

function* handleActivityFinished({
  payload,
}: ReturnType<typeof handleActivityFinishedEvent>): SagaGenerator<void> {
  const { activityType, device = WorkoutDevices.APP, eventType, workout, runId } = payload;
  const result = payload.result ?? (yield* select(selectors.run.getCurrentRunResult));
  const time = yield* select(selectors.workouts.getCurrentWorkoutTime);
  const results = yield* select(selectors.workouts.getWorkoutResults);
  const weight = yield* select(selectors.user.getWeight);
  const totals = result?.raw ?? aggregateResultsToRawMetrics(results, weight);
  const isSaved = eventType === AnalyticsEvents.ACTIVITY_SAVED;
  const isFirstRun = activityType === ActivityTypes.FIRST_RUN;
  const main = workout?.find(({ stageName }) => stageName === 'workout');
  Analytics.maybeLogCustomEvent(
    isSaved ? AnalyticsEvents.ACTIVITY_SAVED : AnalyticsEvents.ACTIVITY_CANCELLED,
    {
      ...(yield* call(getSettings)),
      activityType,
      device,
      trackingTime: totals.trackingTime,
      totalTime: isSaved ? result?.totalTime : time,
      distance: totals.distance,
      elevation: totals.elevation_gain,
      pace: totals.pace,
      effort: isSaved ? result?.effort : undefined,
      run_type: result?.runType,
      run_duration: isFirstRun ? main?.data[0]?.duration : undefined,
      runId,
    },
  );
}
