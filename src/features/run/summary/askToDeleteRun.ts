import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { TarvoAlertTypes } from '@/constants/alerts';
import type { ActivityTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { BottomModal, type SheetOptions } from '@/overlays/BottomModal';

/** Asks before a run is deleted, because it can't be brought back. `answers` can replace what the buttons do. */
export function askToDeleteRun(activityType?: ActivityTypes, answers?: SheetOptions) {
  Analytics.maybeLogCustomEvent(AnalyticsEvents.ACTIVITY_DELETE, { activityType });
  BottomModal.open({
    icon: 'IconWarning',
    iconColor: 'primary75',
    title: 'postRun:deleteActivity',
    body: 'postRun:areYouSureDelete',
    buttonLabel: 'postRun:keepActivity',
    secondaryButtonLabel: 'postRun:deleteActivity',
    secondaryButtonCallbackOrActions: [
      activityType &&
        actions.workouts.handleActivityFinishedEvent({ eventType: 'Activity_Cancelled', activityType }),
      // If the run couldn't be saved, an alert says so. Without the run it has no meaning.
      actions.ui.removeAlertWithType(TarvoAlertTypes.DEFAULT),
      actions.run.leavePostRun(),
    ],
    ...answers,
  });
}
