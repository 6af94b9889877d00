import { addDaysToTarvoDate, getDayFromDate, parseTarvoDate } from '@/utils/dates';
import { localDay } from '../frame/localDay';

const weekdays = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'];

/** The moment that a text such as "tomorrow at 18:00" or "Friday 7 am" names, in the person's time zone. */
export function readMoment(text: string, now: Date, timeZone?: string) {
  const words = /\b(today|tomorrow|\w+day)( at)? (\d{1,2})(?:[:.](\d{2}))? ?(am|pm)?\b/.exec(
    text.toLowerCase(),
  );
  const [, dayName = '', at, hours = '', minutes, half] = words ?? [];
  // "Monday 5 km" is no time of the day.
  if (!at && !minutes && !half) return undefined;
  const today = localDay(now, timeZone);
  const daysAhead = countDaysAhead(dayName, today);
  const hour = half ? (Number(hours) % 12) + (half === 'pm' ? 12 : 0) : Number(hours);
  if (daysAhead === undefined || hour > 23 || Number(minutes ?? 0) > 59) return undefined;
  return toMoment(
    `${addDaysToTarvoDate(today, daysAhead)}T${String(hour).padStart(2, '0')}:${minutes ?? '00'}`,
    timeZone,
  );
}

function countDaysAhead(name: string, today: string) {
  if (name === 'today') return 0;
  if (name === 'tomorrow') return 1;
  const weekday = weekdays.indexOf(name);
  return weekday < 0 ? undefined : (weekday - getDayFromDate(parseTarvoDate(today)) + 7) % 7;
}

/** The clock there tells how far it is from the one in Greenwich. */
function toMoment(clock: string, timeZone?: string) {
  const inGreenwich = Date.parse(`${clock}Z`);
  const shown = new Date(inGreenwich).toLocaleString('sv', { timeZone }).replace(' ', 'T');
  return new Date(2 * inGreenwich - Date.parse(`${shown}Z`));
}
