import type { PlanDay, WorkoutExercise } from '@/records/plan';

const repsPerMinute = 10;

/** How long a day's workout is planned to take: seconds, in whole minutes. */
export function calculateWorkoutDurationSeconds({ workouts }: Pick<PlanDay, 'workouts'>): number {
  const exercises = Object.values(workouts).flatMap((section) => section?.exercises ?? []);
  const seconds = exercises.reduce((total, exercise) => total + estimateSeconds(exercise), 0);
  return Math.ceil(seconds / 60) * 60;
}

const estimateSeconds = ({ reps, duration, fallbackDuration }: WorkoutExercise) =>
  reps ? Math.max(Math.round(reps / repsPerMinute), 1) * 60 : duration || fallbackDuration || 0;
