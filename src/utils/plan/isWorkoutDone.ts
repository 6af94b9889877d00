import { WorkoutStatus } from '@/constants/workout';

const doneStatuses: readonly (WorkoutStatus | undefined)[] = [
  WorkoutStatus.COMPLETED,
  WorkoutStatus.FIRST_RUN,
  WorkoutStatus.FREE_RUN,
];

/** Whether a day is done: by its own workout, by the first run, or by a free run in its place. */
export const isWorkoutDone = (day?: { status?: WorkoutStatus } | null) => doneStatuses.includes(day?.status);
