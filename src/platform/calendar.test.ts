import { afterEach, beforeEach, expect, it, vi } from 'vitest';

/** An Android phone with one calendar. It takes its time, and so does the person in its dialog. */
const phone = vi.hoisted(() => ({
  events: [] as { id: string; startDate: string }[],
  isCancelled: false,
  /** What the person changes in the dialog. */
  changes: {},
  take: (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds)),
}));

vi.mock('expo-calendar', () => {
  const { events, take } = phone;
  const own = {
    allowsModifications: true,
    async createEvent(details: { startDate: string }) {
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
    async addEventWithForm(proposed: { startDate: string }) {
      await take(60_000);
      if (!phone.isCancelled) await own.createEvent({ ...proposed, ...phone.changes });
    },
  };
  return {
    EntityTypes: {},
    getCalendars: async () => [own],
    listEvents: async (_calendars: object[], from: Date, to: Date) =>
      events.filter(({ startDate }) => new Date(startDate) >= from && new Date(startDate) <= to),
    ExpoCalendarEvent: { get: async (id: string) => events.find((event) => event.id === id) },
  };
});

beforeEach(() => {
  phone.events.length = 0;
  Object.assign(phone, { isCancelled: false, changes: {} });
  vi.useFakeTimers({ now: new Date('2024-04-28T12:00:00Z') }).setTimerTickMode('nextTimerAsync');
});
afterEach(() => void vi.useRealTimers());

const run = {
  title: 'My first run with Tarvo',
  notes: 'Take it easy',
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

it.each([
  ['another name', { title: 'Up the hill' }],
  ['other notes', { notes: 'With Ann' }],
])('finds a run that the person has given %s in the dialog', async (_, changes) => {
  phone.changes = changes;
  expect(await (await open()).addWithDialog(run)).toEqual({ id: 'event-1' });
});

it('knows when the person has cancelled the dialog', async () => {
  phone.isCancelled = true;
  expect(await (await open()).addWithDialog(run)).toBeUndefined();
});
