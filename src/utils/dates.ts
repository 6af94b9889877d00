import { now } from '@zuroruride/ru-duzav/time';
import {
  addDays,
  differenceInCalendarDays,
  endOfWeek,
  format,
  getISODay,
  parse,
  parseISO,
  startOfWeek,
} from 'date-fns';

/*
 * A day is kept as a text, "2024-03-05", wherever it means a day of the calendar and not a moment: the start of
 * a plan, a meal's day, the day of a weight. Records come back from storage with ISO texts in place of dates, so
 * most helpers take both.
 */
export const tarvoDayFormat = 'yyyy-MM-dd';

export type DateOrText = Date | string;

/** A text that can't be read gives an invalid date, not an error. */
export const parseDateOrISO = (value: DateOrText): Date =>
  typeof value === 'string' ? parseISO(value) : value;

/** The local midnight that begins the day. */
export const parseTarvoDate = (day: string) => parse(day, tarvoDayFormat, now());

export const toTarvoDate = (date: Date) => format(date, tarvoDayFormat);

export const createDayTag = () => toTarvoDate(now());

/** The day part of a date-time text, whatever its zone. */
export const toTarvoDateString = (dateTime: string | null | undefined) => dateTime?.slice(0, 10);

/** Midnight in UTC, which stands for the whole day where a record can only hold a moment. */
export function tarvoUTCToDate(day: string): Date {
  const midnight = parseTarvoDate(day);
  return new Date(Date.UTC(midnight.getFullYear(), midnight.getMonth(), midnight.getDate()));
}

/**
 * The day that such a midnight stands for, the same in every zone. For the day of any other moment, use `toTarvoDate`.
 */
export const toTarvoUTCDate = (date: Date) => date.toISOString().slice(0, 10);

export const addDaysToFormated = (text: string | null | undefined, days: number, pattern = tarvoDayFormat) =>
  text ? addDays(parse(text, pattern, now()), days) : now();

export const addDaysToTarvoDate = (day: string | null | undefined, days: number) =>
  toTarvoDate(addDaysToFormated(day, days));

/** Whole seconds since 1970. */
export const toTimestamp = (date: DateOrText) => Math.round(parseDateOrISO(date).getTime() / 1000);

/** Calendar days from the given day to today: positive for a day in the past. */
export const dayDifferenceFromNowInFormatNotAbsolute = (day: string | null | undefined) =>
  day ? differenceInCalendarDays(now(), parseTarvoDate(day)) : 0;

export const isBeforeToday = (date: DateOrText) => differenceInCalendarDays(now(), parseDateOrISO(date)) > 0;

export const dayDifferenceFromNowInFormat = (day: string | null | undefined) =>
  Math.abs(dayDifferenceFromNowInFormatNotAbsolute(day));

/** Monday is 0, Sunday 6. */
export const getDayFromDate = (date: Date, offset = 0) => getISODay(addDays(date, offset)) - 1;

/** The person's setting, "monday" or "sunday"; without one a week begins on Sunday. */
export type WeekStart = string | null | undefined;

export const getFnsWeekStart = (weekStart: WeekStart) => (weekStart === 'monday' ? 1 : 0);

export const getStartOfWeekWithStartsOn = (date: DateOrText, weekStart: WeekStart) =>
  startOfWeek(parseDateOrISO(date), { weekStartsOn: getFnsWeekStart(weekStart) });

export const getEndOfWeekWithStartsOn = (date: DateOrText, weekStart: WeekStart) =>
  endOfWeek(parseDateOrISO(date), { weekStartsOn: getFnsWeekStart(weekStart) });

/**
 * Both ends belong to the interval. If it ends before it begins, or one of the dates can't be read, the answer is
 * false.
 */
export function safeIsWithinInterval(
  date: DateOrText,
  { start, end }: { start: DateOrText; end: DateOrText },
) {
  const moment = parseDateOrISO(date);
  return parseDateOrISO(start) <= moment && moment <= parseDateOrISO(end);
}
