import { now } from '@zuroruride/ru-duzav/time';
import { endOfMonth, endOfYear, startOfMonth, startOfYear } from 'date-fns';
import { WeightGraphTypes } from '@/constants/weight';
import type { WeightEntry } from '@/records/user';
import {
  getEndOfWeekWithStartsOn,
  getStartOfWeekWithStartsOn,
  toTarvoDate,
  toTarvoDateString,
  type WeekStart,
} from '@/utils/dates';

const { WEEK, MONTH, ALL } = WeightGraphTypes;

/** The day that a weight belongs to, "2024-03-05": the one that the server named, wherever the phone is now. */
export const getWeightDay = ({ date }: WeightEntry) => toTarvoDateString(date) ?? '';

/** The week, month or year of today, from its first moment to its last. */
export function getGraphStartEnd(type: WeightGraphTypes, weekStart: WeekStart) {
  const today = now();
  if (type === WEEK) {
    return {
      start: getStartOfWeekWithStartsOn(today, weekStart),
      end: getEndOfWeekWithStartsOn(today, weekStart),
    };
  }
  if (type === MONTH) return { start: startOfMonth(today), end: endOfMonth(today) };
  return { start: startOfYear(today), end: endOfYear(today) };
}

/** The weights of the period, in their order. */
export function filterEntriesByType(
  entries: readonly WeightEntry[],
  type: WeightGraphTypes,
  weekStart: WeekStart,
) {
  if (type === ALL) return entries;
  const { start, end } = getGraphStartEnd(type, weekStart);
  const [first, last] = [toTarvoDate(start), toTarvoDate(end)];
  return entries.filter((entry) => {
    const day = getWeightDay(entry);
    return first <= day && day <= last;
  });
}
