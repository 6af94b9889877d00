import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/** Of the exercise under way, on the workout clock. One that hasn't begun yet has all of its time. */
export function getSecondsLeft(state: RootState): number {
  const duration = selectors.workouts.getCurrentExercise(state)?.duration ?? 0;
  const endTime = selectors.workouts.getCurrentExerciseEndTime(state);
  if (endTime === undefined) return duration;
  return Math.min(Math.max(endTime - selectors.workouts.getCurrentWorkoutTime(state), 0), duration);
}
