import * as Expo from 'expo-notifications';
import { Platform } from 'react-native';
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
    await Expo.scheduleNotificationAsync({
      identifier: notice.id,
      content: toContent(notice),
      trigger: {
        type: Expo.SchedulableTriggerInputTypes.DATE,
        date: timestamp,
        channelId: notice.channelId,
      },
    });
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
