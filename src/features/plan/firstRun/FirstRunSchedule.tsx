import { useDispatch, useSelector } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { Badge, BadgeColors, BadgeTypes, Button, ButtonTypes } from '@/components';
import { PermissionIds, PermissionStatus } from '@/constants/permissions';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { formatWithLocale } from '@/utils/dateTexts';

/** The date of the first run or, without one, a button that puts the run into the phone's calendar. */
export function FirstRunSchedule({ onSchedule }: { onSchedule?: () => void }) {
  const t = useText('planView');
  const dispatch = useDispatch();
  const date = useSelector(selectors.firstRun.getScheduledFirstRunDate);
  const access = useSelector(selectors.permissions.getStatus(PermissionIds.CALENDAR));
  if (date) {
    const label = t('scheduledFor', { date: formatWithLocale(date, 'MMM d, yyyy') });
    return <Badge label={label} color={BadgeColors.PRIMARY} type={BadgeTypes.SECONDARY} />;
  }
  if (access === PermissionStatus.UNAVAILABLE) return null;

  const schedule = () => {
    const event = { title: t('myFirstRun'), notes: t('toCreateATrulyPersonalizedPlan') };
    dispatch(actions.app.addCalendarEventWithDialog(event, actions.firstRun.setScheduledFirstRun));
    onSchedule?.();
    Analytics.maybeLogCustomEvent(AnalyticsEvents.FIRST_RUN_SCHEDULE, { coach: false });
  };
  return (
    <Button
      label={t('scheduleForLater')}
      type={ButtonTypes.TERTIARY}
      onPress={schedule}
      testID="button_scheduleForLater"
    />
  );
}
