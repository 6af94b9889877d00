import { now } from '@zuroruride/ru-duzav/time';
import { differenceInCalendarDays } from 'date-fns';
import { type SagaGenerator, select } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsUserProperties } from '@/constants/analyticsProperties';
import { ActivityTypes } from '@/constants/workout';
import { selectors } from '@/core/selectors';
import { parseDateOrISO } from '@/utils/dates';

const { AHA_MOMENT_REACHED, AHA_MOMENT_MISSED, HABBIT_MOMENT_REACHED, HABBIT_MOMENT_MISSED } =
  AnalyticsUserProperties;

/** Notes in the analytics whether the first run came within 2 days of signing up, and the third within 14. */
export function* addSaveWorkoutAttributes(activityType: ActivityTypes): SagaGenerator<void> {
  const { created_at } = yield* select(selectors.user.getUserData);
  const workouts = yield* select(selectors.history.getHistoryWorkouts);
  if (!created_at) return;
  const days = differenceInCalendarDays(now(), parseDateOrISO(created_at));
  if (activityType === ActivityTypes.FIRST_RUN) {
    Analytics.maybeSetUserProperty(days <= 2 ? AHA_MOMENT_REACHED : AHA_MOMENT_MISSED, 'YES');
  }
  if (workouts.length === 3) {
    Analytics.maybeSetUserProperty(days <= 14 ? HABBIT_MOMENT_REACHED : HABBIT_MOMENT_MISSED, 'YES');
  }
}
