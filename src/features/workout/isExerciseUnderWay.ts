import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/** In seconds. In a pocket, the end of an exercise can be noticed a little late. */
const usualDelay = 2;

/** Whether part of the current exercise is done: the app was killed in the middle of it, or the phone has slept. */
export function isExerciseUnderWay(state: RootState) {
  const { duration = 0 } = selectors.workouts.getCurrentExercise(state) ?? {};
  const endTime = selectors.workouts.getCurrentExerciseEndTime(state);
  const startTime =
    endTime === undefined ? selectors.workouts.getCurrentExerciseStartTime(state) : endTime - duration;
  return selectors.workouts.getCurrentWorkoutTime(state) - (startTime ?? 0) > usualDelay;
}
