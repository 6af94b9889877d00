/** What a past workout was. */
export const HistoryWorkoutTypes = {
  FREE_RUN: 'freeRun',
  FIRST_RUN: 'firstRun',
  RUNNING_PLAN: 'trainingPlan',
} as const;
export type HistoryWorkoutTypes = (typeof HistoryWorkoutTypes)[keyof typeof HistoryWorkoutTypes];
