import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { NutritionStatus } from '@/constants/nutrition';
import { cookMeal } from '../../../test/cookMeal';
import { NutritionSlice, nutritionSelectors } from './nutritionSlice';
import { UserSlice } from './userSlice';

const { setCurrentDay, setMealStatus, setMeals, setShoppingListKeys } = NutritionSlice.actions;
type NutritionAction = Parameters<typeof NutritionSlice.reducer>[1];
const stateAfter = (...actions: NutritionAction[]) => ({
  nutrition: actions.reduce(NutritionSlice.reducer, NutritionSlice.getInitialState()),
});

const plan = (count: number, status?: NutritionStatus) =>
  setMeals(
    Array.from({ length: count }, (_, id) =>
      cookMeal({ id, outsourceId: id % 7, status: status ?? 'pending' }),
    ),
    '2024-03-04',
  );

beforeEach(() => {
  vi.useFakeTimers();
  vi.setSystemTime(new Date(2024, 2, 8, 12));
});
afterEach(() => {
  vi.useRealTimers();
});

describe('a day of the plan', () => {
  it.each([
    ['has its five meals', plan(17), 2, [10, 11, 12, 13, 14]],
    ['has none while some of the five are missing', plan(17), 3, []],
  ])('%s', (_rule, action, day, expected) => {
    const meals = nutritionSelectors.getMealsWithDayIndex(day)(stateAfter(action));
    expect(meals.map(({ id }) => id)).toEqual(expected);
  });

  it.each([
    ['eaten', plan(5, 'consumed'), 0, { isCompleted: true, isEmpty: false, completedPercentage: 1 }],
    ['skipped', plan(5, 'skipped'), 0, { isCompleted: false, isEmpty: true, completedPercentage: 0 }],
    ['beyond the plan', plan(5), 4, { isCompleted: false, isEmpty: true, completedPercentage: 0 }],
  ])('tells that it is %s', (_kind, action, day, expected) => {
    expect(nutritionSelectors.getMealsStatusWithDayIndex(day)(stateAfter(action))).toEqual(expected);
  });
});

it('remembers which meals were logged last', () => {
  let state = stateAfter(plan(8));
  for (const id of [3, 0, 5, 1, 99]) {
    vi.advanceTimersByTime(1000);
    state = { nutrition: NutritionSlice.reducer(state.nutrition, setMealStatus({ id }, 'consumed')) };
  }
  expect(nutritionSelectors.getLastThreeMeals(state).map(({ id }) => id)).toEqual([0, 5, 1]);
  expect(nutritionSelectors.getUniqueMeals(state).map(({ id }) => id)).toEqual([0, 1, 2, 3, 4, 5, 6]);
});

describe('the days of a shopping list', () => {
  const stored = { days: [5, 6], bought_from: '2024-03-08', bought_to: '2024-03-09' };
  const over = { days: [1], bought_from: '2024-03-07', bought_to: '2024-03-07' };
  const today = setCurrentDay({ day: 4, week: 0, dateTag: '2024-03-08' });
  const on = (dateTag: string) => setCurrentDay({ day: 0, week: 0, dateTag });

  it.each([
    [
      'are the stored ones until the last of them is over',
      'monday',
      [today, setShoppingListKeys(stored)],
      stored,
    ],
    [
      'stay as they are when a new list has the same dates',
      'monday',
      [setShoppingListKeys(stored), setShoppingListKeys({ ...stored, days: [1] })],
      stored,
    ],
    [
      'are today to Sunday if the week begins on Monday',
      'monday',
      [today, setShoppingListKeys(over)],
      { days: [5, 6, 7], bought_from: '2024-03-08', bought_to: '2024-03-10' },
    ],
    [
      'are today and Saturday if the week begins on Sunday',
      undefined,
      [today],
      { days: [6, 7], bought_from: '2024-03-08', bought_to: '2024-03-09' },
    ],
    [
      'are all seven on the first day of the week',
      'monday',
      [on('2024-03-25')],
      { days: [1, 2, 3, 4, 5, 6, 7], bought_from: '2024-03-25', bought_to: '2024-03-31' },
    ],
    [
      'are a single one on the last day of the week',
      'monday',
      [on('2024-03-31')],
      expect.objectContaining({ days: [7] }),
    ],
    ['are unknown while the plan has no current day', 'monday', [], undefined],
  ] as const)('%s', (_rule, week_start_day, actions, expected) => {
    const user = UserSlice.reducer(undefined, UserSlice.actions.updateUserProfileData({ week_start_day }));
    expect(nutritionSelectors.getShoppingListValidKeys({ ...stateAfter(...actions), user })).toEqual(
      expected,
    );
  });
});
