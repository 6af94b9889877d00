import { WorkoutMeasureTypes } from '@/constants/workout';
import type { WorkoutExercise } from '@/records/plan';

/** Whether the runner's way is measured during an exercise. It isn't if only repetitions are counted. */
export const exerciseNeedsSprint = ({ needsLocation, measure }: WorkoutExercise) =>
  Boolean(needsLocation) || (measure !== undefined && measure !== WorkoutMeasureTypes.REPS);
