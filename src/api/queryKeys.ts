import type { TrainingPlanGroup } from '@/constants/user';

/** The first element of each key; the others are the parameters of the query, always in the same order. */
export const QueryKeys = {
  ACHIEVEMENTS: 'achievements',
  CURRENT_LEVEL_STATISTICS: 'current-levels-statistics',
  HISTORY_WORKOUT: 'history-workout',
  LEVEL_STATISTICS: 'levels-statistics',
  WORKOUTS: 'workouts',
  ARTICLE: 'article',
  GOAL_PROGRESS: 'goal_progress',
  CLIENT_STREAKS_GAME: 'client_streaks_game',
} as const;
export type QueryKeys = (typeof QueryKeys)[keyof typeof QueryKeys];

/** `group` is the person's present one, from the selector `user.getTrainingPlanGroup`. */
export const getGoalProgressQueryKey = (group: TrainingPlanGroup) =>
  [QueryKeys.GOAL_PROGRESS, group] as const;

export const getHistoryWorkoutKey = (id?: number, freeRunId?: number) =>
  [QueryKeys.HISTORY_WORKOUT, id, freeRunId] as const;
