import { t } from '@/locales';
import { type Notice, notifications } from '@/platform/notifications';
import type { LocalNotification } from '@/records/notifications';
import { theme } from '@/theme/theme';
import { NotificationChannels } from './notificationChannels';

/** Shows the app's own notices. These functions never throw: if the phone refuses a notice, nothing is shown. */
export const NotificationsService = {
  setDefaultChannels: () =>
    quietly(() => Promise.all(Object.values(NotificationChannels).map(createChannel))),

  /** Shows a notice at a later moment. If that has already passed, the notice is left out. */
  scheduleNotification: ({ timestamp, ...notice }: LocalNotification) =>
    quietly(async () => {
      if (timestamp < Date.now()) return;
      await notifications.schedule(
        { ...notice, isTimeSensitive: true, color: theme.colors.primary75 },
        timestamp,
      );
    }),

  notifyNow: (notice: Notice) => quietly(() => notifications.show(notice)),

  /** Takes a notice away, whether it is shown or still scheduled. */
  cancelNotification: (id: string | number) => quietly(() => notifications.cancel(String(id))),

  async cancelNotifications(ids: readonly (string | number)[]) {
    await Promise.all(ids.map(NotificationsService.cancelNotification));
  },

  cancelAllScheduled: () =>
    quietly(async () => NotificationsService.cancelNotifications(await notifications.getScheduledIds())),

  cancelAll: () => quietly(() => notifications.cancelAll()),

  resetBadgeCount: () =>
    quietly(async () => {
      if ((await notifications.getBadgeCount()) > 0) await notifications.setBadgeCount(0);
    }),
};

export const isValidNotification = ({ title, body }: { title?: string; body?: string }) =>
  Boolean(title && body);

NotificationsService.setDefaultChannels();
NotificationsService.resetBadgeCount();

function createChannel(id: NotificationChannels) {
  return notifications.createChannel({
    id,
    name: t(`notifications:channel_${id}`),
    description: t(`notifications:channel_${id}_description`),
  });
}

async function quietly(work: () => Promise<unknown>) {
  try {
    await work();
  } catch {}
}
