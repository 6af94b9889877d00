import { expect, it } from 'vitest';
import type { WorkoutExercise } from '@/records/plan';
import { calculateWorkoutDurationSeconds } from './calculateWorkoutDurationSeconds';

it.each<[string, Partial<WorkoutExercise>[], number]>([
  ['whole minutes', [{ duration: 61 }], 120],
  ['a minute for ten repetitions', [{ reps: 25, duration: 5 }, { duration: 30 }], 240],
  ['at least a minute for any', [{ reps: 3 }], 60],
  ['the time that stands in for a distance', [{ distance: 400, fallbackDuration: 120 }], 120],
  ['nothing', [], 0],
])('plans %s', (_what, exercises, seconds) => {
  const section = {
    type: 'workout' as const,
    exercises: exercises.map((exercise) => ({ id: 1, key: '', type: 'exercise', title: '', ...exercise })),
  };
  expect(calculateWorkoutDurationSeconds({ workouts: { workout: section } })).toBe(seconds);
});
