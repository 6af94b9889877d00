/** What a person can write to support about. Each value is the key of its text. */
export const ProblemSubjectList = {
  NOT_WORKING: 'contactSupport:notWorking',
  APP_FEATURES: 'contactSupport:appFeatures',
  GENERAL_FEEDBACK: 'contactSupport:generalFeedback',
} as const;

/** The features that a message to support can be about. Each value is the key of a text in "contactSupport". */
export const ProblemFeatureList = {
  RUNNING_PLAN: 'myRunningPlan',
  WORKOUT_PLAN: 'myWorkoutPlan',
  MEAL_PLAN: 'myMealPlan',
} as const;

/** Why somebody deletes their account, in the order offered. Each value is a key of "deleteAccount". */
export const DeleteReasons = {
  QUALITY: 'qualityNoSatisfy',
  APP_BAD: 'appIsNotExpected',
  TECHNICAL: 'technicalIssues',
  OTHER: 'other',
} as const;
export type DeleteReasons = (typeof DeleteReasons)[keyof typeof DeleteReasons];
