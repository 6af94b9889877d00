import type { Notice, NoticeChannel, Notifications } from '../../src/platform/notifications.types';

export type { Notice } from '../../src/platform/notifications.types';

export const phoneNotices = {
  channels: [] as NoticeChannel[],
  scheduled: [] as (Notice & { timestamp: number })[],
  shown: [] as Notice[],
  badge: 0,
  badgesWritten: 0,
  /** Whether the permission is missing. Then every call fails. */
  isForbidden: false,

  reset() {
    Object.assign(phoneNotices, { scheduled: [], shown: [], badge: 0, badgesWritten: 0, isForbidden: false });
  },
};

const ifAllowed =
  <Args extends unknown[], Result>(call: (...args: Args) => Result) =>
  async (...args: Args) => {
    if (phoneNotices.isForbidden) throw new Error('Notifications are not allowed');
    return call(...args);
  };

const without = <Entry extends { id: string }>(entries: Entry[], id: string) =>
  entries.filter((entry) => entry.id !== id);

export const notifications: Notifications = {
  createChannel: async (channel) => void phoneNotices.channels.push(channel),
  schedule: ifAllowed((notice, timestamp) => void phoneNotices.scheduled.push({ ...notice, timestamp })),
  show: ifAllowed((notice) => void phoneNotices.shown.push(notice)),
  cancel: ifAllowed((id) => {
    phoneNotices.scheduled = without(phoneNotices.scheduled, id);
    phoneNotices.shown = without(phoneNotices.shown, id);
  }),
  cancelAll: ifAllowed(() => {
    phoneNotices.scheduled = [];
    phoneNotices.shown = [];
  }),
  getScheduledIds: ifAllowed(() => phoneNotices.scheduled.map(({ id }) => id)),
  getBadgeCount: ifAllowed(() => phoneNotices.badge),
  setBadgeCount: ifAllowed((count) => {
    phoneNotices.badge = count;
    phoneNotices.badgesWritten += 1;
  }),
};
