import { expect, it } from 'vitest';
import type { PlanDay } from '@/records/plan';
import { listPickableDays } from './listPickableDays';

const createWeek = (week: number) =>
  [1, 2, 3, 4, 5, 6, 7].map(
    (day): PlanDay => ({
      week,
      day,
      key: 'easy_run',
      type: 'workout',
      status: day === 2 ? 'first_run' : 'pending',
      activityType: 'planRun',
      workouts: {},
    }),
  );

it.each([
  ['a Wednesday', '2024-03-06', 1, [3, 4, 5, 6, 7, 1, 2], 'Wednesday, 6'],
  ['a Sunday', '2024-03-03', 2, [7, 1, 2, 3, 4, 5, 6], 'Sunday, 10'],
  // The clocks change on the last day of the third week.
  ['a Monday', '2024-03-11', 4, [1, 2, 3, 4, 5, 6, 7], 'Monday, 1'],
])('finds the weekday of each day in a plan that begins on %s', (_day, start, week, values, firstLabel) => {
  const days = listPickableDays(createWeek(week), start);
  expect(days.map(({ value }) => value)).toEqual(values);
  expect(days[0]?.label).toBe(firstLabel);
});

it('leaves out days that the plan doesn’t have, and marks those that are done', () => {
  const [monday = null, tuesday = null] = createWeek(1);
  const days = listPickableDays([monday, tuesday, null], '2024-03-11');
  expect(days.map(({ completed }) => completed)).toEqual([false, true]);
});
