/** What the analytics service keeps about a person. Its reports already use these names. */
export const AnalyticsUserProperties = {
  DAYS_LESS_THAN_14: 'days_less_than_14',
  LEAD_ID: 'lead_id',
  LOCALE: 'locale',
  AW_SETUP_COMPLETED: 'aw_setup_completed',
  AHA_MOMENT_REACHED: 'aha_moment_reached',
  AHA_MOMENT_MISSED: 'aha_moment_missed',
  HABBIT_MOMENT_REACHED: 'habbit_moment_reached',
  HABBIT_MOMENT_MISSED: 'habbit_moment_missed',
  MAIN_GOAL: 'main_goal',
  TRAINING_PLAN_GROUP: 'training_plan_group',
} as const;
export type AnalyticsUserProperties = (typeof AnalyticsUserProperties)[keyof typeof AnalyticsUserProperties];
