import { WorkoutMeasureTypes } from '@/constants/workout';
import type { WorkoutExercise } from '@/records/plan';

/** Whether an exercise is a measured part of the run. What is counted in repetitions isn't. */
export const exerciseNeedsSprint = ({ needsLocation, measure }: WorkoutExercise) =>
  Boolean(needsLocation) || (measure !== undefined && measure !== WorkoutMeasureTypes.REPS);
