/** The operations that have a loading flag. */
export const OnSyncs = {
  QUIZ: 'quiz',
  SUMMARY: 'summary',
  NUTRITION: 'nutrition',
  SHOPPING_LIST: 'shoppingList',
  KNOWLEDGE: 'knowledge',
  SESSION: 'session',
  WORKOUTS: 'workouts',
  USER: 'user',
  GLOBAL: 'global',
  FIRST_RUN: 'firstRun',
  FREE_RUN: 'freeRun',
  APP: 'app',
  MESSAGES: 'messages',
  HISTORY: 'history',
  WORKOUT_START: 'workoutStart',
  WEIGHT: 'weight',
  STREAKS: 'streaks',
  SETTINGS: 'settings',
  TRAINING_PLAN_GROUP_CHANGE: 'trainingPlanGroupChange',
  WORKOUT_SAVE: 'workoutSave',
  WORKOUT_PROCESSING: 'workoutProcessing',
  USER_REFRESH: 'userRefresh',
  LEAD_REFRESH: 'leadRefresh',
  CLIENT_DETAILS_REFRESH: 'clientDetailsRefresh',
  CLIENT_SETTINGS_REFRESH: 'clientSettingsRefresh',
  MIGRATION: 'migration',
  RESCHEDULE: 'reschedule',
} as const;
export type OnSyncs = (typeof OnSyncs)[keyof typeof OnSyncs];

export const onSyncsKeys: readonly OnSyncs[] = Object.values(OnSyncs);
