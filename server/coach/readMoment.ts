import { addDaysToTarvoDate, getDayFromDate, parseTarvoDate } from '@/utils/dates';
import { localDay } from '../frame/localDay';
import type { Client } from '../session/clients';
import { coachTexts, toPlainWords } from './answers';

/** The moment that a text such as "tomorrow at 18:00" or "Friday 7 am" names, where the person is. */
export function readMoment(
  text: string,
  now: Date,
  { locale, timezone }: Pick<Client, 'locale' | 'timezone'>,
) {
  const { nextDays, weekdays, next, at: atWord, not } = coachTexts[locale];
  const dayNames = [...nextDays, ...weekdays].join('|');
  const refusal = `\\b(?:${not})\\b`;
  // "Not today, but Friday at 18:00" still names a moment; "Friday at 18:00? No, I can't" doesn't.
  const words = new RegExp(
    `(?<!${refusal}[^,.;!?]*)\\b(${next} )?(${dayNames})( ${next})?( ${atWord})? (\\d{1,2})(?:[:.h](\\d{2}))? ?(am|pm|h|uhr)?\\b(?!.*${refusal})`,
  ).exec(toPlainWords(text).replace(/([ap])\. ?m\b/g, '$1m'));
  const [, nextBefore, dayName = '', nextAfter, at, hours = '', minutes, clock] = words ?? [];
  // "Monday 5 km" is no time of the day.
  if (!at && !minutes && !clock) return undefined;
  const today = localDay(now, timezone);
  const weekday = weekdays.indexOf(dayName);
  const isNext = nextBefore || nextAfter;
  const daysAhead =
    weekday < 0
      ? nextDays.indexOf(dayName)
      : (weekday - getDayFromDate(parseTarvoDate(today)) + 7) % 7 || (isNext ? 7 : 0);
  const isHalfADay = clock === 'am' || clock === 'pm';
  const hour = isHalfADay ? (Number(hours) % 12) + (clock === 'pm' ? 12 : 0) : Number(hours);
  if (hour > 23 || Number(minutes ?? 0) > 59) return undefined;
  return toMoment(
    `${addDaysToTarvoDate(today, daysAhead)}T${String(hour).padStart(2, '0')}:${minutes ?? '00'}`,
    timezone,
  );
}

/**
 * Takes the time for one in Greenwich, looks what the person's clock shows at that moment, and corrects the difference.
 */
function toMoment(clock: string, timeZone?: string) {
  const inGreenwich = Date.parse(`${clock}Z`);
  const shown = new Date(inGreenwich).toLocaleString('sv', { timeZone }).replace(' ', 'T');
  return new Date(2 * inGreenwich - Date.parse(`${shown}Z`));
}
