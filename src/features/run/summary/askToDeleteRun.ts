import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { IconWarning } from '@/components';
import { TarvoAlertTypes } from '@/constants/alerts';
import type { ActivityTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { BottomModal } from '@/overlays/BottomModal';

/** A run can't be brought back, so it goes only with a second press. */
export function askToDeleteRun(activityType?: ActivityTypes) {
  Analytics.maybeLogCustomEvent(AnalyticsEvents.ACTIVITY_DELETE, { activityType });
  BottomModal.open({
    icon: IconWarning,
    iconColor: 'primary75',
    title: 'postRun:deleteActivity',
    body: 'postRun:areYouSureDelete',
    buttonLabel: 'postRun:keepActivity',
    secondaryButtonLabel: 'postRun:deleteActivity',
    secondaryButtonCallbackOrActions: [
      activityType &&
        actions.workouts.handleActivityFinishedEvent({ eventType: 'Activity_Cancelled', activityType }),
      // That it couldn't be saved matters to nobody then.
      actions.ui.removeAlertWithType(TarvoAlertTypes.DEFAULT),
      actions.run.leavePostRun(),
    ],
  });
}
