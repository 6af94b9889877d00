import { differenceInCalendarDays } from 'date-fns';
import { getStartOfWeekWithStartsOn, parseTarvoDate, toTarvoDate, type WeekStart } from '@/utils/dates';

/** Of two days written "yyyy-MM-dd"; negative when the second comes first. */
export function countDays(from: string, to: string) {
  return differenceInCalendarDays(parseTarvoDate(to), parseTarvoDate(from));
}

export function startOfWeek(day: string, weekStart: WeekStart) {
  return toTarvoDate(getStartOfWeekWithStartsOn(parseTarvoDate(day), weekStart));
}
