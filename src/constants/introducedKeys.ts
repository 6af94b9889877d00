/** Hints, questions and the like that come only once after the app was installed. Each flag is false until then. */
export const IntroducedKeys = {
  NPS: 'nps',
  EXERCISE_TUTORIAL: 'exercise_tutorial',
  AW_SETUP: 'AW_SETUP',
  ASSESSMENT_RUN: 'assessment',
  ASSESSMENT_EXPLAINER: 'assessment_explainer',
  /** The person opened the phone's battery settings from the warning, which can be dismissed from then on. */
  BATTERY_OPTIMIZATION: 'battery_optimization',
  BATTERY_DISMISSED: 'battery_dismissed',
  USER_REVIEW: 'user_review',
  PLAN_NPS: 'plan_nps',
  ASKED_NOTIFICATIONS: 'asked_notifications',
  APPLE_HEALTH: 'apple_health',
  /**
   * True while the coach has written nothing new. The only flag that becomes false again: when the coach answers while
   * the chat is not on the screen.
   */
  COACH_NOTIF_BADGE: 'coach_notif_badge',
} as const;
export type IntroducedKeys = (typeof IntroducedKeys)[keyof typeof IntroducedKeys];
