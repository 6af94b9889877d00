import { expect, it } from 'vitest';
import { getExerciseDisplayValue } from './getExerciseDisplayValue';

it.each([
  [{ reps: 12, duration: 90 }, 'metric', '12 Reps'],
  [{ duration: 90, distance: 400 }, 'metric', '01:30'],
  [{ distance: 400 }, 'metric', '400 m'],
  [{ distance: 5000 }, 'imperial', '3.11 mi'],
  [{}, 'metric', undefined],
] as const)('reads %o in %s units as %s', (measures, units, text) => {
  expect(getExerciseDisplayValue({ id: 1, key: '', type: '', title: '', ...measures }, units)).toBe(text);
});
