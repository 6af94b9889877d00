import { expect, it } from 'vitest';
import { getStreakGoals } from './getStreakGoals';

it.each([
  ['a first goal', 2, undefined, 1, 4, [2, 4, 8, 10, 16]],
  ['one workout a week', 1, undefined, 1, 2, [2, 4, 8]],
  ['no workout in the plan', 0, undefined, 1, 2, [2, 4, 8]],
  ['a goal that has been reached', 2, 6, 6, 10, [8, 10, 14, 16, 22]],
  ['a long streak from the watch, without a goal', 1, 0, 11, 12, [12, 14, 18]],
  ['a streak far beyond its goal', 3, 6, 17, 18, [18, 24, 28, 36]],
])('with %s, all goals lie ahead', (_, workoutsPerWeek, goal, streak, offered, options) => {
  expect(getStreakGoals(workoutsPerWeek, goal, streak)).toEqual({ offered, options });
});
