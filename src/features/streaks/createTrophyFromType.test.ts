import { expect, it } from 'vitest';
import { createTrophyFromType } from './createTrophyFromType';

it.each([
  ['5k', undefined, '5k', undefined],
  ['perfect_week', 12, 'perfect_week', undefined],
  ['first_run', 12, 'first_run', undefined],
  ['streak', 0, 'first_run', undefined],
  ['streak', 4, 'streak_lower', 0],
  ['streak', 12, 'streak_lower', 4],
  ['streak', 18, 'streak_lower', 0],
  ['streak', 19, 'streak_higher', 0],
  ['streak', 40, 'streak_higher', 1],
  ['streak', 64, 'streak_higher', 4],
  ['streak', 65, 'streak_higher', 0],
])('%s with a goal of %s gives %s in colour %s', (type, goal, trophyType, colorIndex) => {
  const trophy = createTrophyFromType(type, goal);
  expect([trophy.trophyType, 'colorIndex' in trophy ? trophy.colorIndex : undefined]).toEqual([
    trophyType,
    colorIndex,
  ]);
});
