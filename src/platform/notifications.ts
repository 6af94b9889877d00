import * as Expo from 'expo-notifications';
import { Platform } from 'react-native';
import { BackgroundTimerService } from './backgroundTimer';
import type { Notice, Notifications } from './notifications.types';

export type { Notice } from './notifications.types';

// Without this, a notification that is due while the app is open would not be shown.
Expo.setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: false,
  }),
});

const toContent = ({ title, body, data, isTimeSensitive, color }: Notice): Expo.NotificationContentInput => ({
  title,
  body,
  data,
  color,
  ...(isTimeSensitive && {
    interruptionLevel: 'timeSensitive',
    priority: Expo.AndroidNotificationPriority.HIGH,
  }),
});

async function cancel(id: string) {
  await Promise.all([Expo.cancelScheduledNotificationAsync(id), Expo.dismissNotificationAsync(id)]);
}

/** When each notice is due, by its id. A notice that is scheduled anew has another time. */
const dueTimes = new Map<string, number>();

/**
 * From Android 14 on, a scheduled notice can come a minute late, together with the next one. In a run the app is awake,
 * and shows it itself.
 */
async function showLate(notice: Notice, timestamp: number) {
  const waiting = await notifications.getScheduledIds();
  if (!waiting.includes(notice.id) || dueTimes.get(notice.id) !== timestamp) return;
  await Expo.cancelScheduledNotificationAsync(notice.id);
  await notifications.show(notice);
}

export const notifications: Notifications = {
  async createChannel({ id, name, description }) {
    if (Platform.OS !== 'android') return;
    await Expo.setNotificationChannelAsync(id, {
      name,
      description,
      importance: Expo.AndroidImportance.HIGH,
      enableVibrate: true,
    });
  },

  async schedule(notice, timestamp) {
    dueTimes.set(notice.id, timestamp);
    await Expo.scheduleNotificationAsync({
      identifier: notice.id,
      content: toContent(notice),
      trigger: {
        type: Expo.SchedulableTriggerInputTypes.DATE,
        date: timestamp,
        channelId: notice.channelId,
      },
    });
    if (Platform.OS !== 'android') return;
    const lookAgain = () => void showLate(notice, timestamp).catch(() => {});
    BackgroundTimerService.registerTimer(timestamp + 1000 - Date.now(), lookAgain);
  },

  async show(notice) {
    await Expo.scheduleNotificationAsync({
      identifier: notice.id,
      content: toContent(notice),
      trigger: { channelId: notice.channelId },
    });
  },

  cancel,

  async cancelAll() {
    await Promise.all([Expo.cancelAllScheduledNotificationsAsync(), Expo.dismissAllNotificationsAsync()]);
  },

  async getScheduledIds() {
    const scheduled = await Expo.getAllScheduledNotificationsAsync();
    return scheduled.map(({ identifier }) => identifier);
  },

  getBadgeCount: () => Expo.getBadgeCountAsync(),
  async setBadgeCount(count) {
    await Expo.setBadgeCountAsync(count);
  },
};
