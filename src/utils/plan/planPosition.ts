import { differenceInCalendarDays } from 'date-fns';
import { type DateOrText, dayDifferenceFromNowInFormatNotAbsolute, parseDateOrISO } from '../dates';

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
