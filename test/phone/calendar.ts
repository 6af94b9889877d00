import type { Calendar, PhoneCalendarEvent } from '../../src/platform/calendar.types';

export const phoneCalendar = {
  events: [] as PhoneCalendarEvent[],
  /** False if the person only allows the app to add events. Then it can't read any. */
  isReadable: true,
  /** Whether the person saves what the system's dialog proposes. Undefined: the dialog stays open. */
  saves: true as boolean | undefined,
  /** The events that the dialog has proposed so far. */
  proposed: [] as object[],
  isBroken: false,

  reset() {
    Object.assign(phoneCalendar, {
      events: [],
      isReadable: true,
      saves: true,
      proposed: [],
      isBroken: false,
    });
  },
};

const add: Calendar['add'] = async (event) => {
  if (phoneCalendar.isBroken) throw new Error('The calendar is full');
  const id = `event-${phoneCalendar.events.length + 1}`;
  phoneCalendar.events.push({ ...event, id });
  return id;
};

const find: Calendar['find'] = async (id) => {
  const event = phoneCalendar.isReadable && phoneCalendar.events.find((it) => it.id === id);
  if (!event) throw new Error('There is no such event');
  return event;
};

export const calendar: Calendar = {
  add,
  async addWithDialog(event) {
    phoneCalendar.proposed.push(event);
    if (phoneCalendar.saves === undefined) return new Promise(() => {});
    if (!phoneCalendar.saves) return undefined;
    const chosen = { title: '', startDate: '2024-05-02T17:00:00.000Z', endDate: '2024-05-02T18:00:00.000Z' };
    const id = await add({ ...chosen, ...event });
    return phoneCalendar.isReadable ? { id } : {};
  },
  async move(id, startDate, endDate) {
    Object.assign(await find(id), { startDate, endDate });
  },
  find,
};
