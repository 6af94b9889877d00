import { afterEach, beforeEach, expect, it, vi } from 'vitest';

/** An Android phone with one calendar. It takes its time, and so does the person in its dialog. */
const phone = vi.hoisted(() => ({
  events: [] as { id: string }[],
  isCancelled: false,
  take: (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds)),
}));

vi.mock('expo-calendar', () => {
  const { events, take } = phone;
  const own = {
    allowsModifications: true,
    async createEvent(details: object) {
      await take(10);
      const event = {
        ...details,
        id: `event-${events.length + 1}`,
        async update(changes: object) {
          await take(10);
          Object.assign(event, changes);
        },
      };
      events.push(event);
      return event;
    },
    async addEventWithForm(proposed: object) {
      await take(60_000);
      if (!phone.isCancelled) await own.createEvent(proposed);
    },
  };
  return {
    EntityTypes: {},
    getCalendars: async () => [own],
    listEvents: async () => [...events],
    ExpoCalendarEvent: { get: async (id: string) => events.find((event) => event.id === id) },
  };
});

beforeEach(() => {
  phone.isCancelled = false;
  vi.useFakeTimers().setTimerTickMode('nextTimerAsync');
});
afterEach(() => void vi.useRealTimers());

const run = {
  title: 'My first run',
  startDate: '2024-05-01T08:00:00.000Z',
  endDate: '2024-05-01T09:30:00.000Z',
};

/** Without the ".js", the test phone's module would be loaded in its place. */
const open = async () => (await import('./calendar.js')).calendar;

it('finds a run again that was added, by itself or in the dialog, and moves it', async () => {
  const calendar = await open();
  const later = { startDate: '2024-05-02T08:00:00.000Z', endDate: '2024-05-02T09:30:00.000Z' };
  const first = await calendar.add(run);
  const second = (await calendar.addWithDialog(run))?.id ?? 'not found';
  await calendar.move(second, later.startDate, later.endDate);
  expect(await calendar.find(first)).toEqual({ ...run, id: 'event-1' });
  expect(await calendar.find(second)).toEqual({ ...run, ...later, id: 'event-2' });
});

it('knows when the person has cancelled the dialog', async () => {
  phone.isCancelled = true;
  expect(await (await open()).addWithDialog(run)).toBeUndefined();
});
