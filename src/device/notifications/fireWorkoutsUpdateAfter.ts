import { isValidNotification, NotificationsService } from './NotificationsService';
import { NotificationChannels, WORKOUT_UPDATE_ID } from './notificationChannels';

/** Schedules a notice on how the workout goes on. The phone shows it even if the app has been ended by then. */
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
