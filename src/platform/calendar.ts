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

const day = 24 * 60 * 60 * 1000;

/**
 * The ids of this run's events in the coming year: nobody plans further ahead. The person can have given the run another
 * name, or other notes.
 */
async function findIds({ title, notes }: Partial<NewCalendarEvent>) {
  const calendars = await getCalendarsToWrite();
  const events = await listEvents(calendars, new Date(Date.now() - day), new Date(Date.now() + 366 * day));
  return events
    .map(read)
    .filter((event) => (title && event.title === title) || (notes && event.notes === notes))
    .map(({ id }) => id);
}

export const calendar: Calendar = {
  async add(event) {
    const own = await getOwnCalendar();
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
