import { isValidNotification, NotificationsService } from './NotificationsService';
import { NotificationChannels, WORKOUT_UPDATE_ID } from './notificationChannels';

/** Tells in so many seconds how the workout goes on, whatever becomes of the app until then. */
export async function fireWorkoutsUpdateAfter(
  notice: { title: string; body: string },
  seconds = 30,
  id = WORKOUT_UPDATE_ID,
) {
  if (!isValidNotification(notice)) return;
  await NotificationsService.scheduleNotification({
    id,
    channelId: NotificationChannels.WORKOUT_UPDATES,
    ...notice,
    timestamp: Date.now() + seconds * 1000,
  });
}
