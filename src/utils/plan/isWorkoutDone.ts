import { WorkoutStatus } from '@/constants/workout';

const doneStatuses: readonly (WorkoutStatus | undefined)[] = [
  WorkoutStatus.COMPLETED,
  WorkoutStatus.FIRST_RUN,
  WorkoutStatus.FREE_RUN,
];

/** A day counts as done whether it was its own workout, the first run or a free run that did it. */
export const isWorkoutDone = (day?: { status?: WorkoutStatus } | null) => doneStatuses.includes(day?.status);
