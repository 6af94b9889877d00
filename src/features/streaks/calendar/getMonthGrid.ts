import { addDays, addWeeks, isSameMonth } from 'date-fns';
import { getStartOfWeekWithStartsOn, type WeekStart } from '@/utils/dates';

/** The weeks that a month touches, each from its first weekday on, with the days of the neighbouring months. */
export function getMonthGrid(firstDay: Date, weekStart: WeekStart): Date[][] {
  const weeks: Date[][] = [];
  let start = getStartOfWeekWithStartsOn(firstDay, weekStart);
  while (start < firstDay || isSameMonth(start, firstDay)) {
    weeks.push(weekdays.map((weekday) => addDays(start, weekday)));
    start = addWeeks(start, 1);
  }
  return weeks;
}

const weekdays = [0, 1, 2, 3, 4, 5, 6];
