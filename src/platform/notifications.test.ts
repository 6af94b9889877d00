import { afterEach, beforeEach, expect, it, vi } from 'vitest';

interface Request {
  identifier: string;
  trigger: { date: number };
}

/** A phone on which the app is open. It asks the app whether to show a notice that is due. */
const phone = vi.hoisted(() => ({
  ask: async () => ({ shouldShowBanner: false }),
  timers: new Map<string, ReturnType<typeof setTimeout>>(),
  shown: new Set<string>(),
}));

vi.mock('expo-notifications', () => ({
  SchedulableTriggerInputTypes: {},
  setNotificationHandler(handler: { handleNotification: typeof phone.ask }) {
    phone.ask = handler.handleNotification;
  },
  async scheduleNotificationAsync({ identifier, trigger }: Request) {
    const show = async () => {
      if ((await phone.ask()).shouldShowBanner) phone.shown.add(identifier);
    };
    phone.timers.set(identifier, setTimeout(show, trigger.date - Date.now()));
  },
  cancelScheduledNotificationAsync: async (id: string) => clearTimeout(phone.timers.get(id)),
  dismissNotificationAsync: async (id: string) => phone.shown.delete(id),
}));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('a reminder comes at its time, unless it is cancelled', async () => {
  // Without the ".js", the test phone's module would be loaded in its place.
  const { notifications } = await import('./notifications.js');
  const minute = 60_000;
  const notice = { title: 'Your run is tomorrow', body: 'Sleep well.', channelId: 'general_updates' };
  await notifications.schedule({ ...notice, id: 'first' }, Date.now() + 60 * minute);
  await notifications.schedule({ ...notice, id: 'second' }, Date.now() + 120 * minute);
  await vi.advanceTimersByTimeAsync(59 * minute);
  expect([...phone.shown]).toEqual([]);
  await vi.advanceTimersByTimeAsync(minute);
  expect([...phone.shown]).toEqual(['first']);

  // One is on the screen, the other still to come.
  for (const id of ['first', 'second']) await notifications.cancel(id);
  await vi.advanceTimersByTimeAsync(120 * minute);
  expect([...phone.shown]).toEqual([]);
});
