import { Button } from '@/components';
import { NotificationsService } from '@/device/notifications/NotificationsService';
import { NotificationChannels, WORKOUT_UPDATE_ID } from '@/device/notifications/notificationChannels';
import { Showcase, Specimen } from '../Showcase';

const { cancelAll, cancelNotification, notifyNow, scheduleNotification } = NotificationsService;

const notice = {
  id: WORKOUT_UPDATE_ID,
  channelId: NotificationChannels.WORKOUT_UPDATES,
  title: 'Brisk walk is complete',
  body: 'Up next: Easy run.',
};

const inOneMinute = (id: string) =>
  scheduleNotification({
    ...notice,
    id,
    title: `Exercise ${id} is complete`,
    timestamp: Date.now() + 60_000,
  });

export const NoticesPage = () => (
  <Showcase title="Notices">
    <Specimen label="They need the browser's permission">
      <Button label="Allow" onPress={() => Notification.requestPermission()} />
    </Specimen>
    <Specimen label="At once">
      <Button label="Show" onPress={() => notifyNow(notice)} />
      <Button label="Take away" onPress={() => cancelNotification(notice.id)} />
    </Specimen>
    <Specimen label="Two of them, in a minute">
      <Button label="Schedule" onPress={() => Promise.all(['1000', '1001'].map(inOneMinute))} />
      <Button label="Cancel the first" onPress={() => cancelNotification(1000)} />
      <Button label="Cancel everything" onPress={cancelAll} />
    </Specimen>
  </Showcase>
);
