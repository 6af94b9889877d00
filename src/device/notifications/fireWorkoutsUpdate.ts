import { appState } from '@/platform/appState';
import { isValidNotification, NotificationsService } from './NotificationsService';
import { NotificationChannels, WORKOUT_UPDATE_ID } from './notificationChannels';

/** Tells how the workout goes on, to somebody who isn't looking at the app. */
export function fireWorkoutsUpdate(notice: { title: string; body: string }) {
  if (appState.current() === 'active' || !isValidNotification(notice)) return;
  NotificationsService.notifyNow({
    id: WORKOUT_UPDATE_ID,
    channelId: NotificationChannels.WORKOUT_UPDATES,
    ...notice,
  });
}
