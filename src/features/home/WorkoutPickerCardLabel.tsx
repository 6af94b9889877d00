import { useSelector } from 'react-redux';
import { Badge, BadgeColors, BadgeSizes } from '@/components';
import { ActivityTypes } from '@/constants/workout';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import type { PlanDay } from '@/records/plan';
import { formatWithLocale } from '@/utils/dateTexts';
import { formatDurationFromSeconds } from '@/utils/durations';

/**
 * Says when the workout is due, and how long it takes. The first run may be scheduled for another day, and its length
 * isn't known yet.
 */
export function WorkoutPickerCardLabel({ workout }: { workout: PlanDay }) {
  const t = useText('planView');
  const scheduledDate = useSelector(selectors.firstRun.getScheduledFirstRunDate);
  const date = workout.activityType === ActivityTypes.FIRST_RUN ? scheduledDate : undefined;
  const length = workout.duration ? ` • ${formatDurationFromSeconds(workout.duration)}` : '';
  const label = date
    ? t('scheduledFor', { date: formatWithLocale(date, 'MMM d, yyyy') })
    : t('dates:today') + length;
  return <Badge label={label} size={BadgeSizes.SMALL} color={BadgeColors.BLACK} />;
}
