import {
  addDays,
  addMinutes,
  differenceInDays,
  differenceInHours,
  differenceInMinutes,
  endOfDay,
  endOfISOWeek,
  format,
  formatDistanceToNow,
  isAfter,
  isPast,
  isToday,
  isYesterday,
  type Locale,
  parse,
  parseISO,
  startOfDay,
  startOfISOWeek,
} from 'date-fns';

declare global {
  /**
   * The pattern of the date texts that the application passes in, if they are no ISO texts. Set it before this module
   * loads.
   */
  var timeFormat: string | undefined;
}

/** Anything but a text or a `Date` means "now", even a number of milliseconds. */
export type DateInput = string | Date | number | null | undefined;

export const dateTimeFormat = 'yyyy-MM-dd HH:mm:ss';
const dayFormat = 'yyyy-MM-dd';
const textFormat = globalThis.timeFormat || 'iso';

export const now = () => new Date();

/** A text without a zone is local time. One that can't be read gives an invalid date, not an error. */
export function convertStringToDate(input?: DateInput): Date {
  if (typeof input === 'string') {
    return textFormat === 'iso' ? parseISO(input) : parse(input, textFormat, now());
  }
  return input instanceof Date ? input : now();
}

export const formatDate = (input?: DateInput, pattern = dateTimeFormat) =>
  format(convertStringToDate(input), pattern);

/** Reads a date text as UTC: "2024-03-05 08:00:00" is the moment at which clocks in Berlin show 09:00. */
export function getLocalDate(input?: DateInput): Date {
  // If the text were read as local time first, a time in the hour that clocks skip in spring would be an hour late.
  if (typeof input === 'string' && textFormat === 'iso' && endsWithTime.test(input)) {
    return parseISO(`${input}Z`);
  }
  const date = convertStringToDate(input);
  return new Date(date.getTime() - date.getTimezoneOffset() * 60_000);
}
const endsWithTime = /[T ]\d\d(:?\d\d){0,2}([.,]\d*)?$/;

/** The reverse of `getLocalDate`: a date that shows the time in UTC when it is written as local time. */
export function getUTCDate(input?: DateInput): Date {
  const date = convertStringToDate(input);
  return new Date(
    date.getUTCFullYear(),
    date.getUTCMonth(),
    date.getUTCDate(),
    date.getUTCHours(),
    date.getUTCMinutes(),
    date.getUTCSeconds(),
    date.getUTCMilliseconds(),
  );
}

/** The ISO week, Monday to Sunday, that holds the date. */
export function getDateWeekExtremums(input?: DateInput, toUtc = false, pattern = dateTimeFormat) {
  const date = convertStringToDate(input);
  const write = (edge: Date) => format(toUtc ? getUTCDate(edge) : edge, pattern);
  return { start: write(startOfISOWeek(date)), end: write(endOfISOWeek(date)) };
}

export const getDayOfTheWeek = (input?: DateInput, locale?: Locale) =>
  format(convertStringToDate(input), 'EEEE', { locale });

/** The time of day stays the same, also when summer time begins or ends in between. */
export const addDaysToDate = (input: DateInput, days: number) =>
  addDays(convertStringToDate(input), Math.trunc(days));

/** Minutes that really pass: when clocks jump from 02:00 to 03:00, ten minutes after 01:55 it is 03:05. */
export const addMinutesToDate = (input: DateInput, minutes: number) =>
  addMinutes(convertStringToDate(input), Math.trunc(minutes));

export const getFutureDate = (days: number, from: DateInput = now()) =>
  format(addDaysToDate(from, days), dateTimeFormat);

export const getPastDate = (days: number, from: DateInput = now()) => getFutureDate(-days, from);

export const getPastDayStart = (days: number) =>
  `${formatDate(addDaysToDate(now(), -days), dayFormat)} 00:00:00`;

export const isDateAfter = (dates: readonly DateInput[], reference: DateInput) =>
  Array.isArray(dates) &&
  dates.some((date) => isAfter(convertStringToDate(date), convertStringToDate(reference)));

export const isAfterNow = (input: DateInput) => isAfter(convertStringToDate(input), now());

/** True for a date less than seven days from now, also for one in the future. */
export const isWithinPastWeek = (input: DateInput) =>
  Math.abs(differenceInDays(now(), convertStringToDate(input))) < 7;

/** "Today at 3PM", "Yesterday at 3PM", "Monday, 3PM" or "12 days ago"; nothing for a week ahead or more. */
export function formatPastDate(input: DateInput): string | null {
  const date = convertStringToDate(input);
  if (isToday(date)) return `Today at ${format(date, 'ha')}`;
  if (isYesterday(date)) return `Yesterday at ${format(date, 'ha')}`;
  if (isWithinPastWeek(date)) return format(date, 'EEEE, ha');
  return isPast(date) ? `${differenceInDays(now(), date)} days ago` : null;
}

export const minutesFromNow = (input: DateInput) => differenceInMinutes(now(), convertStringToDate(input));

export const hoursFromNow = (input: DateInput) => differenceInHours(now(), convertStringToDate(input));

export const dateFromNow = (input: DateInput, addSuffix = false) =>
  input ? formatDistanceToNow(convertStringToDate(input), { addSuffix }) : null;

export const getTodayUTC = (pattern = dateTimeFormat) => format(getUTCDate(now()), pattern);

export const getYesterdayLocal = (pattern = dateTimeFormat) => format(addDays(now(), -1), pattern);

export const getStartOfDay = (input: DateInput, pattern = dateTimeFormat) =>
  format(startOfDay(convertStringToDate(input)), pattern);

export const getStartOfDayInUTC = (input: DateInput, pattern = dateTimeFormat) =>
  format(getUTCDate(startOfDay(convertStringToDate(input))), pattern);

export const getEndOfDayInUTC = (input: DateInput, pattern = dateTimeFormat) =>
  format(getUTCDate(endOfDay(convertStringToDate(input))), pattern);

export const utcToLocal = (input: DateInput, pattern = dateTimeFormat) =>
  format(getLocalDate(input), pattern);

export const dateToUTC = (input: DateInput, pattern = dateTimeFormat) => format(getUTCDate(input), pattern);

export const localTimeStringToUTC = dateToUTC;

export const getDateWithoutTime = (input: DateInput) => formatDate(input, dayFormat);

export const dayMonth = (date: Date | number) => format(date, 'do MMMM');

export const setMidday = (input: DateInput) => setTimeOnDate({ date: convertStringToDate(input), hours: 12 });

interface TimeOnDate {
  date?: Date | number;
  hours?: number;
  minutes?: number;
  seconds?: number;
  milliseconds?: number;
}

export function setTimeOnDate({
  date = now(),
  hours = 0,
  minutes = 0,
  seconds = 0,
  milliseconds = 0,
}: TimeOnDate) {
  const changed = new Date(date);
  changed.setHours(hours, minutes, seconds, milliseconds);
  return changed;
}

/** Reads "7", "7:30" or "7:30:15"; seconds are dropped and an hour of 25 runs into the next day. */
export function getDateFromFormattedTime({
  time,
  currentDate,
}: {
  time?: string;
  currentDate: Date | number;
}) {
  if (!time) return currentDate;
  const [hours, minutes = 0] = time.split(':').map(Number);
  return setTimeOnDate({ date: currentDate, hours, minutes });
}

/** The days of this ISO week until Sunday: from Monday on, or only from today on. */
export function getThisWeekDates(pattern = dateTimeFormat, fromWeekStart = true): string[] {
  const today = now();
  const first = fromWeekStart ? startOfISOWeek(today) : today;
  return daysUntil(first, endOfISOWeek(today), pattern);
}

export function getFutureWeekDates(pattern = dateTimeFormat, weeksAhead = 1): string[] {
  const dayOfThatWeek = addDays(now(), 7 * weeksAhead);
  return daysUntil(startOfISOWeek(dayOfThatWeek), endOfISOWeek(dayOfThatWeek), pattern);
}

function daysUntil(first: Date, last: Date, pattern: string) {
  const days: string[] = [];
  for (let day = first; !isAfter(day, last); day = addDays(day, 1)) days.push(format(day, pattern));
  return days;
}

/** "5 - 11 Jan" or "29 Jan - 4 Feb". */
export function formatWeek(start: DateInput, end: DateInput) {
  const [first, last] = [convertStringToDate(start), convertStringToDate(end)];
  return `${format(first, first.getMonth() === last.getMonth() ? 'd' : 'd MMM')} - ${format(last, 'd MMM')}`;
}
