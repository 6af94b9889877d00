import { BackgroundTimerService, type TimerId } from './backgroundTimer';
import type { Notice, Notifications } from './notifications.types';

export type { Notice } from './notifications.types';

/** A browser can't schedule notifications. The page does it with timers, so they only come while it is open. */
const waiting = new Map<string, TimerId>();
const shown = new Map<string, Notification>();

/** A second notification with the same id replaces the first. */
async function show({ id, title, body, data }: Notice) {
  const notification = new Notification(title, { body, data, tag: id });
  shown.set(id, notification);
  notification.onclose = () => {
    if (shown.get(id) === notification) shown.delete(id);
  };
  notification.onclick = () => {
    window.focus();
    notification.close();
  };
}

function unschedule(id: string) {
  const timer = waiting.get(id);
  waiting.delete(id);
  if (timer !== undefined) BackgroundTimerService.clearTimer(timer);
}

async function cancel(id: string) {
  shown.get(id)?.close();
  unschedule(id);
}

export const notifications: Notifications = {
  createChannel: async () => {},

  async schedule(notice, timestamp) {
    unschedule(notice.id);
    const timer = BackgroundTimerService.registerTimer(timestamp - Date.now(), () => {
      waiting.delete(notice.id);
      show(notice).catch(() => {});
    });
    waiting.set(notice.id, timer);
  },

  show,
  cancel,
  async cancelAll() {
    await Promise.all([...waiting.keys(), ...shown.keys()].map(cancel));
  },
  getScheduledIds: async () => [...waiting.keys()],

  // A tab has no badge.
  getBadgeCount: async () => 0,
  setBadgeCount: async () => {},
};
