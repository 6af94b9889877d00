import { differenceInCalendarDays } from 'date-fns';
import { getStartOfWeekWithStartsOn, parseTarvoDate, toTarvoDate, type WeekStart } from '@/utils/dates';

/** The number of days from one date to another, both written "yyyy-MM-dd". Negative if the second one is earlier. */
export function countDays(from: string, to: string) {
  return differenceInCalendarDays(parseTarvoDate(to), parseTarvoDate(from));
}

export function startOfWeek(day: string, weekStart: WeekStart) {
  return toTarvoDate(getStartOfWeekWithStartsOn(parseTarvoDate(day), weekStart));
}
