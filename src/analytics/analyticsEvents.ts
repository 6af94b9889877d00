import { NutritionStatus } from '@/constants/nutrition';

/**
 * Every event that the app reports. Don't change the names: earlier reports have them, too. None may be longer than 40
 * letters.
 */
export const AnalyticsEvents = {
  // Training plan
  PLAN_CHANGED: 'runningPlan_fullplanChanged',
  PLAN_EDITED: 'runningPlan_fullplanEdited',
  PLAN_SELECTED: 'plan_selected',
  WORKOUT_DAYS_CHANGE: 'Workout_Days_Change',
  FIRST_RUN_SCHEDULE: 'First_Run_Schedule',

  // Articles
  CATEGORY_OPEN: 'knowledge_categoryViewed',
  ARTICLE_OPEN: 'knowledge_articleViewed',
  ARTICLE_RATED: 'knowledge_articleRated',
  RP_ARTICLE_SCROLLED: 'RP_Article_Scrolled',
  RP_ARTICLE_RATED: 'RP_Article_Rated',

  // Activities
  ACTIVITY_OPENED: 'Activity_Opened',
  ACTIVITY_STARTED: 'Activity_Started',
  ACTIVITY_SAVED: 'Activity_Saved',
  ACTIVITY_CANCELLED: 'Activity_Cancelled',
  ACTIVITY_DELETE: 'Activity_Delete',
  FIRST_ASSESSMENT_STARTED: 'First_Assessment_Started',
  FREERUN_VS_PLANNED: 'RP_FreeRun_VS_Planned',
  OPTIONAL_RUN_RECORDED: 'Optional_Run_Recorded',

  // Workout preview and player
  EXERCISE_INFO_OPENED: 'workout_exerciseinfoOpened',
  WORKOUT_INFO_OPENED: 'workout_infoOpened',
  NEXT_EXERCISE: 'workout_exerciseNext',
  EXERCISE_JUMPED: 'workout_exerciseJumped',
  WORKOUT_PAUSED: 'workout_exercisePaused',

  // Free run
  FREE_RUN_PAUSED: 'FreeRun_Paused',
  FREE_RUN_RESUMED: 'FreeRun_Resumed',
  FREE_RUN_STOPPED: 'FreeRun_Stopped',
  RUN_LOCK_SCREEN: 'Run_Screen_Block',

  // Sharing and trophies
  MEDAL_SHARE: 'Medal_Share',
  MEDAL_BUTTON_SHARE: 'Medal_Share_Tap',
  MEDAL_SHARE_TROPHY_CABINET: 'Medal_Share_Trophy_Cabinet',
  WORKOUT_HISTORY_SHARE: 'Workout_History_Share',

  // Streaks
  STREAK_FINISHED: 'Streak_Finished',
  STREAK_LOST: 'Streak_Lost',
  STREAK_GOAL_SET: 'Streak_Goal_Set',

  // Nutrition
  MEAL_CHANGE: 'mealplan_mealChange',
  MEAL_OPEN: 'mealplan_mealOpened',
  MEAL_DONE: 'meal_done',
  MEAL_SKIP: 'meal_skip',
  SHOPPING_LIST_CREATE: 'Shopping_List_Create',
  SHOPPING_TAB_OPEN: 'Shopping_Tab_Open',
  SHOPPING_LIST_FINISHED: 'Shopping_List_Finished',

  // Me tab, weight and history
  ACCOUNT_CONSULT_COACH: 'account_consoltCoachClicked',
  WEIGHT_SEE_ALL: 'Profile_Weight_SeeAll',
  WEIGHT_LOG_PROFILE: 'Profile_Weight_Log',
  WEIGHT_GRAPH_TOGGLE: 'Profile_Weight_Toggle',
  WEIGHT_SUBMITTED: 'Update_Weight_Submitted',
  WEIGHT_UPDATE_CLOSE: 'Update_Weight_Close',
  WEIGHT_HISTORY_TOGGLE: 'Weight_History_Toggle',
  WEIGHT_HISTORY_UPDATE: 'Weight_History_Log_Update',
  WEIGHT_INCREASED: 'Weight_increased',
  WEIGHT_DECREASED: 'Weight_decreased',
  HISTORY_OPEN: 'History_Tab_Opened',
  HISTORY_WORKOUT_OPEN: 'History_Run_Opened',

  // Support rows of the settings
  SUPPORT_GENERAL_FEEDBACK: 'ContactSupport_GeneralFeedback_Tap',
  LIVE_CHAT: 'ContactSupport_LiveChat_Tap',
  SUPPORT_BUG: 'ContactSupport_ReportBug_Tap',
  HELP_CENTER: 'ContactSupport_HelpCenter_Tap',

  // Sign-in and onboarding
  SIGN_IN_EMAIL_SUBMIT: 'SignIn_Email_Submit',
  SIGN_IN_OTP_SUBMIT: 'SignIn_OTP_Submit',
  SIGN_IN_OTP_RESEND: 'SignIn_OTP_Resend',
  QUIZ_START: 'Quiz_Start',
  QUIZ_NEXT: 'Quiz_Next_Question',
  QUIZ_SUMMARY_START: 'Quiz_Summary_Start',
  NEW_USER: 'New_User',

  // Body assessment
  MLASSESSMENT_STARTED: 'MLAssessment_Workout_Started',
  MLASSESSMENT_PHONE_PLACED: 'MLAssessment_Phone_Placed',
  MLASSESSMENT_BODY_IN_FRAME: 'MLAssessment_Body_In_Frame',
  MLASSESSMENT_EXERCISE_STARTED: 'MLAssessment_Exercise_Started',
  MLASSESSMENT_COMPLETED: 'MLAssessment_Workout_Completed',

  // Review prompt
  DO_YOU_LIKE_TARVO: 'Do_you_like_Tarvo',
  I_DO_NOT_LIKE_TARVO_SURVEY: 'I_do_not_like_Tarvo_survey',

  // Watch
  AW_INSTALLED: 'Watch_App_Installed',
  AW_PAIRED: 'Watch_Paired',

  // Coach chat
  COACH_INITIATED: 'Coach_Convo_Initiated',
  COACH_USER_REPLY: 'Coach_Convo_User_Reply',

  /** Followed by "_" and the page's key in capitals. */
  VIEW: 'View',
} as const;
export type AnalyticsEvents = (typeof AnalyticsEvents)[keyof typeof AnalyticsEvents];

/** The event that reports a meal's new status. The other statuses aren't reported. */
export const analyticsMealStatusEvents: { readonly [status in NutritionStatus]?: AnalyticsEvents } = {
  [NutritionStatus.DONE]: AnalyticsEvents.MEAL_DONE,
  [NutritionStatus.SKIP]: AnalyticsEvents.MEAL_SKIP,
};
