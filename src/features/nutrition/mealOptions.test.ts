import { expect, it } from 'vitest';
import type { NutritionStatus } from '@/constants/nutrition';
import { getMealStatusOptions, hasMealOptions } from './mealOptions';

/** Wednesday of the second week. */
const meal = (status: NutritionStatus) => ({ week: 2, day: 3, status });

it.each([
  ['pending', 'today', 9, ['change', 'skipped', 'consumed']],
  ['pending', 'tomorrow', 8, ['change']],
  ['pending', 'yesterday', 10, []],
  ['consumed', 'today', 9, ['pending']],
  ['skipped', 'yesterday', 10, []],
  ['similar', 'today', 9, []],
] as const)('a %s meal of %s offers what can be done with it', (status, _, today, expected) => {
  const currentDay = { week: Math.floor(today / 7), day: today % 7 };
  const options = hasMealOptions(meal(status), currentDay) && getMealStatusOptions(meal(status), currentDay);
  expect((options || []).map((option) => option.status)).toEqual(expected);
});
