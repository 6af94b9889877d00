import { expect, it } from 'vitest';
import { getWorkoutTitle } from './getWorkoutTitle';

it.each([
  ['trainingPlan', 'stretch_strength', 'Strength exercises'],
  ['trainingPlan', 'sp_moonwalk', 'Sunday Morning run'],
  ['freeRun', undefined, 'Sunday Morning run'],
  ['firstRun', 'sp_moonwalk', 'Your first run'],
] as const)('a %s with the key %s is called “%s”', (type, key, title) => {
  const completion_date = new Date(2026, 2, 1, 7, 10).toISOString();
  const run = { id: 1, type, key, completion_date, time_spent: 600, pace: 2.5, source: 'Tarvo 1.11.12' };
  expect(getWorkoutTitle(run)).toBe(title);
});
