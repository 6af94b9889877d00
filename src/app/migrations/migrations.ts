import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { enabledFeatures } from '@/analytics/enabledFeatures';
import { GrowthbookAttributes } from '@/constants/features';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { PermissionIds, PermissionStatus } from '@/constants/permissions';
import { ActivityTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { outcomeOf } from '@/core/workflows/outcomeOf';
import {
  getCountryBySimAsync,
  getNormalizedLanguageTag,
  getWeekStartOfCalendar,
} from '@/utils/calendarLocale';
import { getWorkoutPhoto } from '@/utils/plan/getWorkoutPhoto';
import { convertCurrentWorkout, convertRunResult, takeActivityFromPlan } from './convertHeldRun';

/** One step for each version that changed the stored form, the oldest first. */
export const migrations: Readonly<Record<string, () => SagaGenerator<void>>> = {
  '1.0.0': migrateTo10000000,
  '1.6.10': migrateTo10060100,
  '1.8.0': migrateTo10080000,
  '1.8.5': refreshOwnPlan,
  '1.8.10': migrateTo10080100,
  '1.9.0': refreshOwnPlan,
  '1.9.20': migrateTo10090200,
  '1.10.2': migrateTo10100020,
  '1.10.3': migrateTo10100030,
  '1.10.4': migrateTo10100040,
  '1.10.10': migrateTo10100100,
  '1.10.11': migrateTo10100110,
  '1.10.18': migrateTo10100180,
  '1.11.0': migrateTo10110000,
};

/** Plans had other days then for people whose week begins on a Sunday, so they are fetched again. */
function* migrateTo10000000(): SagaGenerator<void> {
  const country = yield* call(getCountryBySimAsync);
  if (getWeekStartOfCalendar(getNormalizedLanguageTag(country)) === 0) yield* refreshOwnPlan();
}

function* migrateTo10060100(): SagaGenerator<void> {
  if (yield* isSignedIn()) yield* put(actions.appleWatch.createPendingWorkout());
}

function* migrateTo10080000(): SagaGenerator<void> {
  const code = yield* select(selectors.user.getCode);
  const email = yield* select(selectors.user.getUserEmail);
  if (code && (yield* isSignedIn())) Analytics.maybeSetUserId(code, email ?? '');
}

function* migrateTo10080100(): SagaGenerator<void> {
  const weeks = (yield* isSignedIn()) ? yield* select(selectors.workoutsPlan.getWorkouts) : [];
  for (const [week, days] of (weeks ?? []).entries()) {
    for (const [day, planned] of days.entries()) {
      const key = planned?.key ?? '';
      const photos = { photo: getWorkoutPhoto(key), photo_treadmill: getWorkoutPhoto(key, true) };
      yield* put(actions.workoutsPlan.updateWorkout(day, week, photos));
    }
  }
}

function* migrateTo10090200(): SagaGenerator<void> {
  const wasAsked = yield* select(selectors.permissions.deprecated_getAskedNotifications);
  const wasDenied = yield* select(selectors.permissions.deprecated_getNotificationsDenied);
  yield* put(actions.ui.setIntroduced(IntroducedKeys.ASKED_NOTIFICATIONS, wasAsked));
  yield* put(actions.permissions.setDeniedPermission(PermissionIds.NOTIFICATIONS, wasDenied));
}

function* migrateTo10100020(): SagaGenerator<void> {
  const pauseState = yield* select(selectors.workouts.deprecated_getPauseState);
  if (pauseState) {
    yield* put(actions.workouts.setBackgroundState(pauseState));
    yield* put(actions.workouts.deprecated_clearPauseState());
  }
  if (yield* select(selectors.workoutsPlan.getWorkouts)) yield* put(actions.workoutsPlan.refreshDay(true));
}

function* migrateTo10100030(): SagaGenerator<void> {
  const level: unknown = yield* select(selectors.user.getRunningLevel);
  if (typeof level === 'number') yield* put(actions.workoutsPlan.setCurrentLevel(level));
}

function* migrateTo10100040(): SagaGenerator<void> {
  const group = yield* select(selectors.user.getTrainingPlanGroup);
  if (group) yield* put(actions.experiments.addAttribute(GrowthbookAttributes.SEGMENT, group));
}

/** The interrupted run is converted before the plan is fetched, because the person may go on with it at any moment. */
function* migrateTo10100100(): SagaGenerator<void> {
  yield* convertCurrentWorkout();
  yield* convertRunResult();
  if (yield* select(selectors.workoutsPlan.getWorkouts)) {
    yield* call(outcomeOf, actions.workoutsPlan.refreshDay(true));
    yield* takeActivityFromPlan();
  } else if (!(yield* select(selectors.user.isFirstRunCompleted))) {
    yield* call(outcomeOf, actions.firstRun.tryCreateFirstRun(true));
  }
}

function* migrateTo10100110(): SagaGenerator<void> {
  if (yield* select(selectors.workoutsPlan.getWorkouts)) {
    yield* call(outcomeOf, actions.workoutsPlan.refreshDay(true));
  } else if (!(yield* select(selectors.user.isFirstRunCompleted))) {
    yield* call(outcomeOf, actions.firstRun.tryCreateFirstRun(true));
    if (yield* select(selectors.run.getCurrentRunResult)) {
      yield* put(actions.run.updateCurrentRunResults({ activityType: ActivityTypes.FIRST_RUN }));
    }
  }
}

function* migrateTo10100180(): SagaGenerator<void> {
  const notifications = PermissionIds.NOTIFICATIONS;
  const status = yield* select(selectors.permissions.getStatus(notifications));
  // On this change, a workflow asks the marketing service for the token for push messages.
  if (enabledFeatures.optimove && status === PermissionStatus.GRANTED) {
    yield* put(actions.permissions.onPermissionChanged(notifications, status));
  }
}

function* migrateTo10110000(): SagaGenerator<void> {
  if (!(yield* select(selectors.user.isFirstRunCompleted))) yield* put(actions.audioCues.requestDownload());
}

function* refreshOwnPlan(): SagaGenerator<void> {
  const isPlanHeld = yield* select(selectors.workoutsPlan.getWorkouts);
  if (isPlanHeld && (yield* isSignedIn())) yield* put(actions.workoutsPlan.refreshDay(true));
}

function* isSignedIn() {
  return Boolean(yield* select(selectors.session.getSessionToken));
}
