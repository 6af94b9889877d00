import {
  CalendarDialogResultActions,
  EntityTypes,
  type ExpoCalendar,
  ExpoCalendarEvent,
  getCalendars,
  getDefaultCalendarSync,
  listEvents,
} from 'expo-calendar';
import { Platform } from 'react-native';
import type { Calendar, NewCalendarEvent } from './calendar.types';

/**
 * The fields that we read of the library's records. Its types for browsers have none, and this file is checked against
 * those, too.
 */
interface Fields {
  id?: string;
  title?: string;
  startDate?: string | Date;
  endDate?: string | Date;
  notes?: string | null;
  location?: string | null;
  allowsModifications?: boolean;
  isPrimary?: boolean;
}
const read = (record: object): Fields => record;

const getCalendarsToWrite = async () =>
  (await getCalendars(EntityTypes.EVENT)).filter((it) => read(it).allowsModifications);

/** Android knows no default calendar. Most accounts mark one as the person's own. */
async function getOwnCalendar(): Promise<ExpoCalendar> {
  if (Platform.OS === 'ios') return getDefaultCalendarSync();
  const calendars = await getCalendarsToWrite();
  const own = calendars.find((it) => read(it).isPrimary) ?? calendars[0];
  if (!own) throw new Error('There is no calendar on this phone');
  return own;
}

const toText = (date: string | Date = '') => new Date(date).toISOString();

const minute = 60 * 1000;
const day = 24 * 60 * minute;

/** The events of this run between two moments. The person can have given it another name, or other notes. */
async function findEvents({ title, notes }: Partial<NewCalendarEvent>, from: number, to: number) {
  const events = await listEvents(await getCalendarsToWrite(), new Date(from), new Date(to));
  return events
    .map(read)
    .filter((event) => (title && event.title === title) || (notes && event.notes === notes));
}

/** Nobody plans a run more than a year ahead. */
const findIds = async (event: Partial<NewCalendarEvent>) =>
  (await findEvents(event, Date.now() - day, Date.now() + 366 * day)).map(({ id }) => id);

/** The event that this phone has added before a sign-out, or another phone with the same calendar. */
async function findAdded(event: NewCalendarEvent) {
  const start = Date.parse(event.startDate);
  const toMinute = (date?: string | Date) => toText(date).slice(0, 'yyyy-mm-ddThh:mm'.length);
  const events = await findEvents(event, start - minute, start + minute);
  return events.find(({ startDate }) => toMinute(startDate) === toMinute(event.startDate))?.id;
}

export const calendar: Calendar = {
  async add(event) {
    const own = await getOwnCalendar();
    // If the calendar can't be searched, the run being there twice is better than not at all.
    const added = await findAdded(event).catch(() => undefined);
    if (added) return added;
    const { timeZone } = Intl.DateTimeFormat().resolvedOptions();
    const { id } = read(await own.createEvent({ ...event, timeZone }));
    if (!id) throw new Error('The calendar has not saved the event');
    return id;
  },

  async addWithDialog(event) {
    const own = await getOwnCalendar();
    if (Platform.OS === 'ios') {
      const { action, id } = await own.addEventWithForm(event);
      return action === CalendarDialogResultActions.saved ? { id: id ?? undefined } : undefined;
    }
    // Android's dialog doesn't say whether the person has saved the event. So we look whether a new one appears a
    // moment later.
    const earlier = await findIds(event);
    await own.addEventWithForm({ ...event, startNewActivityTask: false });
    for (const pause of [0, 500, 1500]) {
      await new Promise((resolve) => setTimeout(resolve, pause));
      const id = (await findIds(event)).find((it) => !earlier.includes(it));
      if (id) return { id };
    }
    return undefined;
  },

  async move(id, startDate, endDate) {
    const event = await ExpoCalendarEvent.get(id);
    await event.update({ startDate, endDate });
  },

  async find(id) {
    const { title = '', startDate, endDate, notes, location } = read(await ExpoCalendarEvent.get(id));
    return {
      id,
      title,
      startDate: toText(startDate),
      endDate: toText(endDate),
      notes: notes ?? undefined,
      location: location ?? undefined,
    };
  },
};
