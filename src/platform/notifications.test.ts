import { Platform } from 'react-native';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

interface Request {
  identifier: string;
  /** Without a date, the notice is shown at once. */
  trigger: { date?: number };
}

/** A phone on which the app is open. It asks the app whether to show a notice that is due. */
const phone = vi.hoisted(() => ({
  ask: async () => ({ shouldShowBanner: false }),
  timers: new Map<string, ReturnType<typeof setTimeout>>(),
  shown: new Set<string>(),
  /** How many milliseconds late a scheduled notice comes. */
  delay: 0,
  /** How often a notice was shown. */
  alerts: 0,
}));

vi.mock('expo-notifications', () => ({
  SchedulableTriggerInputTypes: {},
  setNotificationHandler(handler: { handleNotification: typeof phone.ask }) {
    phone.ask = handler.handleNotification;
  },
  async scheduleNotificationAsync({ identifier, trigger }: Request) {
    const show = async () => {
      if (trigger.date) phone.timers.delete(identifier);
      if (!(await phone.ask()).shouldShowBanner) return;
      phone.shown.add(identifier);
      phone.alerts += 1;
    };
    if (!trigger.date) return show();
    phone.timers.set(identifier, setTimeout(show, trigger.date - Date.now() + phone.delay));
  },
  getAllScheduledNotificationsAsync: async () =>
    [...phone.timers.keys()].map((identifier) => ({ identifier })),
  async cancelScheduledNotificationAsync(id: string) {
    clearTimeout(phone.timers.get(id));
    phone.timers.delete(id);
  },
  dismissNotificationAsync: async (id: string) => phone.shown.delete(id),
}));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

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

it('in a run, notices that Android holds back come on time, and once', async () => {
  const { notifications } = await import('./notifications.js');
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue('android');
  Object.assign(phone, { delay: 50_000, alerts: 0 });
  const schedule = (id: string, seconds: number) =>
    notifications.schedule(
      { id, title: 'Easy run is complete', body: 'Up next: walk.', channelId: 'workouts_updates' },
      Date.now() + seconds * 1000,
    );
  await schedule('walk', 10);
  await schedule('run', 20);
  await schedule('rest', 30);
  await notifications.cancel('run');
  await schedule('run', 40);
  const seen: string[][] = [];
  for (let times = 0; times < 4; times++) {
    await vi.advanceTimersByTimeAsync(times ? 10_000 : 11_000);
    seen.push([...phone.shown]);
  }
  expect(seen).toEqual([['walk'], ['walk'], ['walk', 'rest'], ['walk', 'rest', 'run']]);
  await vi.advanceTimersByTimeAsync(100_000);
  expect(phone.alerts).toBe(3);
});
