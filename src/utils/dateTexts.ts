import { addDaysToDate, now } from '@zuroruride/ru-duzav/time';
import { addMonths, addWeeks, differenceInMinutes, isSameMonth, isSameWeek, isValid } from 'date-fns';
import { UnitSystems } from '@/constants/units';
import { t } from '@/locales';
import {
  type DateOrText,
  getEndOfWeekWithStartsOn,
  getFnsWeekStart,
  getStartOfWeekWithStartsOn,
  parseDateOrISO,
  parseTarvoDate,
  type WeekStart,
} from './dates';
import { padTime } from './durations';
import { capitalise } from './texts';
import { writeDate } from './writeDate';

type MaybeDate = DateOrText | null | undefined;

/** Writes a date in the app's language. The pattern is given in the English order, "MMM d, yyyy". */
export function formatWithLocale(date: MaybeDate, pattern: string, shouldCapitalise = false): string {
  if (!date || !isValid(parseDateOrISO(date))) return '';
  const text = writeDate(date, pattern);
  // Leaves all letters but the first as they are: in German, months have capitals, too.
  return shouldCapitalise ? text.charAt(0).toUpperCase() + text.slice(1) : text;
}

/** "Tuesday" */
export const getDayFullLabel = (date: DateOrText = now()) => writeDate(date, 'EEEE');

/** "Tue" and "5" */
export const getDayLabel = (date: DateOrText) => ({
  label: writeDate(date, 'EEE'),
  day: writeDate(date, 'd'),
});

export const getNext7Days = () =>
  Array.from({ length: 7 }, (_, index) => getDayLabel(addDaysToDate(now(), index)));

export const getDayLabelFromIndex = (date: MaybeDate, index: number, pattern = 'EEE') =>
  date ? writeDate(addDaysToDate(date, index), pattern) : '';

export const getDayLabelFromFetchAndIndex = (
  day: string | null | undefined,
  index: number,
  pattern = 'EEE',
) => (day ? capitalise(getDayLabelFromIndex(parseTarvoDate(day), index, pattern)) : '');

/** This month and the one that many months ahead. */
export function getNowAndThenLabels(months?: number) {
  const today = now();
  const then = addMonths(today, months === undefined || Number.isNaN(months) ? 1 : months);
  return {
    full: writeDate(then, 'MMMM yyyy'),
    labels: [writeDate(today, 'MMM yyyy'), writeDate(then, 'MMM yyyy')] as const,
  };
}

interface DatePart {
  /** As a text, it has to be a day: "2024-03-05". */
  date: DateOrText;
  formatStr: string;
  prefix?: string;
}

export const formatStringfromDates = (parts: readonly DatePart[], separator = ' - ') =>
  parts
    .map(({ date, formatStr, prefix }) => {
      const text = writeDate(typeof date === 'string' ? parseTarvoDate(date) : date, formatStr);
      return prefix ? `${prefix} ${text}` : text;
    })
    .join(separator);

/** "Feb 5-11, 2024" or "Jan 29 - Feb 4, 2024"; where the day comes first, "5-11 feb 2024". */
export function getFullWeekFormattedRange(date: MaybeDate, weekStart: WeekStart): string {
  if (!date) return '';
  const start = getStartOfWeekWithStartsOn(date, weekStart);
  const end = getEndOfWeekWithStartsOn(date, weekStart);
  const from = writeDate(start, 'MMM d');
  const until = writeDate(end, 'MMM d, yyyy');
  if (!isSameMonth(start, end)) return `${from} - ${until}`;
  // The month is named once: in English at the beginning, elsewhere at the end.
  const [first = ''] = from.split(' ');
  return until.startsWith(`${first} `) ? `${from}-${until.slice(first.length + 1)}` : `${first}-${until}`;
}

/** How many weeks the week shown lies ahead of this one, and what it is called. */
const weekLabels = [
  [0, 'dates:thisWeek'],
  [-1, 'dates:previousWeek'],
  [1, 'dates:nextWeek'],
  [2, 'dates:twoWeeksAhead'],
  [3, 'dates:threeWeeksAhead'],
] as const;

/** The header of a week of the plan. */
export function getWeekHeaderContent(
  weekOffset: number | null | undefined,
  planStart: string | null | undefined,
  weekStart: WeekStart,
) {
  if (!planStart || !weekStart || typeof weekOffset !== 'number') return { label: '', sublabel: '' };
  const date = addWeeks(parseTarvoDate(planStart), weekOffset);
  const weekStartsOn = getFnsWeekStart(weekStart);
  const [, label] = weekLabels.find(([ahead]) =>
    isSameWeek(addWeeks(date, -ahead), now(), { weekStartsOn }),
  ) ?? [0, 'dates:weekOf' as const];
  return { label: t(label), sublabel: getFullWeekFormattedRange(date, weekStart) };
}

const isMetric = (unitSystem: UnitSystems) => unitSystem === UnitSystems.METRIC;

export function getTimeSuffix(date: Date, unitSystem: UnitSystems) {
  if (isMetric(unitSystem)) return '';
  return date.getHours() >= 12 ? ' PM' : ' AM';
}

/** The day and time of a run: "Jan 5, 2024, 14:30", or "Jan 5, 2024, 02:30 PM" for people who use miles. */
export function getLocalizedTag(date: MaybeDate, unitSystem: UnitSystems): string {
  if (!date) return '';
  const moment = parseDateOrISO(date);
  const hour = moment.getHours();
  const shownHour = unitSystem === UnitSystems.IMPERIAL && hour > 12 ? hour - 12 : hour;
  return `${writeDate(moment, 'MMM d, yyyy')}, ${padTime(shownHour)}:${writeDate(moment, 'mm')}${getTimeSuffix(moment, unitSystem)}`;
}

/** The day and time of a run in the history. The server sends the time with its zone, and it is shown as local time. */
export const getLocalizedTagWithOffset = (dateTime: string | null | undefined, unitSystem: UnitSystems) =>
  dateTime ? getLocalizedTag(dateTime, unitSystem) : undefined;

/** How long it is until the date: "2 days 3 hours 5 minutes". Empty if it is less than a minute. */
export function formatFullDistanceToNow(date: MaybeDate): string {
  if (!date) return '';
  const total = Math.max(0, differenceInMinutes(parseDateOrISO(date), now()));
  const parts = [
    [Math.floor(total / 1440), 'units:day'],
    [Math.floor((total % 1440) / 60), 'units:hour'],
    [total % 60, 'units:minute'],
  ] as const;
  return parts
    .filter(([count]) => count > 0)
    .map(([count, unit]) => `${count} ${t(unit, { count })}`)
    .join(' ');
}
