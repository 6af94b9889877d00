import { NutritionStatus } from '@/constants/nutrition';
import { DAYS_IN_WEEK } from '@/constants/plan';
import type { TextKey } from '@/locales';
import type { MealItem } from '@/records/nutrition';
import type { CurrentDay } from '@/records/plan';
import { getDayWeekTotalIndex } from '@/utils/plan/planPosition';

interface MealStatusOption {
  status: NutritionStatus;
  label: TextKey;
}

type Meal = Pick<MealItem, 'day' | 'week' | 'status'>;

const { CHANGE, DONE, PENDING, SIMILAR, SKIP } = NutritionStatus;
const unlog: MealStatusOption[] = [{ status: PENDING, label: 'nutrition:unlog' }];
const change: MealStatusOption[] = [{ status: CHANGE, label: 'nutrition:change' }];
const all: MealStatusOption[] = [
  ...change,
  { status: SKIP, label: 'nutrition:skip' },
  { status: DONE, label: 'nutrition:log' },
];

/** Eaten or skipped. */
export const isSettled = (status: NutritionStatus) => status === DONE || status === SKIP;

/** A meal counts its days and weeks from 1, the plan from 0. */
const getDayIndex = ({ day, week }: Meal) => (week - 1) * DAYS_IN_WEEK + day - 1;

/** Meals of past days can't be changed. */
export const hasMealOptions = (meal: Meal, currentDay: CurrentDay) =>
  getDayIndex(meal) >= getDayWeekTotalIndex(currentDay);

/** What can be done with a meal today. */
export function getMealStatusOptions(meal: Meal, currentDay: CurrentDay): MealStatusOption[] | undefined {
  if (meal.status === SIMILAR) return undefined;
  if (isSettled(meal.status)) return unlog;
  const daysAhead = getDayIndex(meal) - getDayWeekTotalIndex(currentDay);
  if (daysAhead === 0) return all;
  return daysAhead > 0 ? change : undefined;
}
