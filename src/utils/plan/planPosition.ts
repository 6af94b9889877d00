import { differenceInCalendarDays } from 'date-fns';
import type { PlanWeek } from '@/records/plan';
import {
  addDaysToTarvoDate,
  type DateOrText,
  dayDifferenceFromNowInFormatNotAbsolute,
  parseDateOrISO,
} from '../dates';

/** Weeks of seven days counted from the day the plan starts, which is day 0 of week 0 whatever its weekday. */
export interface PlanPosition {
  day: number;
  week: number;
}

/** The position after a number of days. It is the first one if there is no number, or a negative one. */
export function getDayWeekFromTotalDistance(days?: number | null): PlanPosition {
  if (!days || days < 0) return { day: 0, week: 0 };
  const day = days % 7;
  return { day, week: (days - day) / 7 };
}

export const getDayWeekTotalIndex = (position?: PlanPosition | null) =>
  position ? position.day + position.week * 7 : 0;

/** Today's position in a plan. */
export const getTodaysWeekIndex = (planStart: string | null | undefined) =>
  getDayWeekFromTotalDistance(dayDifferenceFromNowInFormatNotAbsolute(planStart));

/** The position of a day, "yyyy-MM-dd". Undefined if the plan doesn't include it. */
export function findPlanPosition(
  day: string | undefined,
  planStart: string | undefined,
  weeks: PlanWeek[] = [],
): PlanPosition | undefined {
  const index = weeks.flat().findIndex((_, days) => addDaysToTarvoDate(planStart, days) === day);
  return index < 0 ? undefined : getDayWeekFromTotalDistance(index);
}

/** How far two dates lie apart, whichever comes first. */
export function getDayWeekFromDate(
  a: DateOrText | null | undefined,
  b: DateOrText | null | undefined,
): Partial<PlanPosition> {
  if (!a || !b) return {};
  return getDayWeekFromTotalDistance(
    Math.abs(differenceInCalendarDays(parseDateOrISO(a), parseDateOrISO(b))),
  );
}
