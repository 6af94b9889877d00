import type { ArticleSources } from '@/constants/knowledge';
import type { MealTypes } from '@/constants/nutrition';
import type { TrainingPlanGroup } from '@/constants/user';
import type { WorkoutSavingTypes, WorkoutSources } from '@/constants/workout';
import type { HistoryData, HistoryWorkoutItem } from '@/records/history';
import type { ArticlePreview } from '@/records/knowledge';
import type { PlanDay, WorkoutExercise } from '@/records/plan';
import type { AchievementItem, PendingStreakAction } from '@/records/streaks';
import type { WeightEntry } from '@/records/user';

/**
 * The name of every stack and screen. A name belongs to one of them alone, so it also tells the place. A screen
 * inside another stack is reached through that stack, with `{ screen, params }`.
 */
export const Routes = {
  // Stacks of the root.
  ClientNavigator: 'Client',
  LeadNavigator: 'Lead',
  SharedNavigator: 'Shared',

  // Stacks of a signed-in person.
  HomeNavigator: 'Home',
  LearnNavigator: 'Learn',
  MeNavigator: 'Me',
  SettingsNavigator: 'Settings',
  EatNavigator: 'Eat',
  TrainingNavigator: 'Training',
  PlanNavigator: 'Plan',
  StreaksNavigator: 'Streaks',
  MLAssessmentNavigator: 'MLA',
  MessageCenter: 'MessageCenter',

  PlanTab: 'PlanTab',
  CoachTab: 'CoachTab',
  LearnTab: 'LearnTab',
  RunningTab: 'RunTab',
  EatTab: 'EatTab',
  MeTab: 'MeTab',
  Profile: 'Profile',
  AchievementTrophies: 'AchievementTrophies',

  ArticleCategory: 'ArticleCategory',
  Article: 'Article',

  WeightHistory: 'WeightHistory',
  HistoryWorkout: 'HistoryWorkout',
  WorkoutHistory: 'WorkoutHistory',
  WeightLog: 'WeightLog',

  /** The first screen of the settings stack, not the stack. */
  Settings: 'SettingsHome',
  Language: 'Language',
  Units: 'Units',
  Notifications: 'Notifications',
  Permissions: 'Permissions',
  ContactSupport: 'ContactSupport',
  LiveChat: 'LiveChat',
  UserNavigator: 'User',
  DevicesNavigator: 'Devices',
  MyDetails: 'MyDetails',
  ChangeName: 'ChangeName',
  DeleteAccount: 'DeleteAccount',
  MyDevices: 'MyDevices',
  AppleWatch: 'AppleWatch',

  Meal: 'Meal',
  ChangeMeal: 'ChangeMeal',

  PlanTraining: 'PlanTraining',
  FreeRun: 'FreeRun',
  RunSummary: 'RunSummary',
  TreadmillDataInput: 'TreadmillDataInput',

  FullPlan: 'FullPlan',
  PlanWorkout: 'PlanWorkout',
  PlanSelection: 'PlanSelection',
  PlanSelectionDescription: 'PlanSelectionDescription',
  ExerciseDescription: 'ExerciseDescription',
  HeartRateInfo: 'HRInfo',

  Streak: 'Streak',
  StreakTrophyShare: 'StreakTrophyShare',
  Achievements: 'Achievements',

  MLAssessment: 'MLAssessment',
  GyroscopeSetup: 'GyroscopeSetup',
  PoseWorkout: 'PoseWorkout',
  MLAssessmentCalculating: 'MLAssessmentCalculating',
  BodyAnalysisSummary: 'BodyAnalysisSummary',

  // Screens of the signed-out person.
  Landing: 'Landing',
  OTP: 'OTP',
  Calculating: 'Calculating',
  Summary: 'Summary',

  // Screens over either.
  Quiz: 'Quiz',
  DevPanel: 'DevPanel',
} as const;
export type Routes = (typeof Routes)[keyof typeof Routes];

/** What a route takes. A link may open its screen with nothing, so every screen does without. */
export type ParametersOf<Name extends Routes> = Name extends keyof Parameters ? Parameters[Name] : undefined;

/** The screen that a stack is opened at. Without one it shows its first. */
type At<Screens extends Routes> = {
  [Screen in Screens]: { screen: Screen; params?: ParametersOf<Screen> };
}[Screens];

interface Parameters {
  Client: At<
    'Home' | 'Learn' | 'Me' | 'Settings' | 'Eat' | 'Training' | 'Plan' | 'Streaks' | 'MLA' | 'MessageCenter'
  >;
  Lead: At<'Landing' | 'OTP' | 'Calculating' | 'Summary'>;
  Shared: At<'Quiz' | 'DevPanel'>;

  Home: At<'PlanTab' | 'CoachTab' | 'LearnTab' | 'RunTab' | 'EatTab' | 'MeTab'>;
  MeTab: At<'Profile' | 'AchievementTrophies'>;
  Learn: At<'ArticleCategory' | 'Article'>;
  Me: At<'WeightHistory' | 'HistoryWorkout' | 'WorkoutHistory' | 'WeightLog'>;
  Settings: At<
    | 'SettingsHome'
    | 'Language'
    | 'Units'
    | 'Notifications'
    | 'Permissions'
    | 'ContactSupport'
    | 'LiveChat'
    | 'User'
    | 'Devices'
  >;
  User: At<'MyDetails' | 'ChangeName' | 'DeleteAccount'>;
  Devices: At<'MyDevices' | 'AppleWatch'>;
  Eat: At<'Meal' | 'ChangeMeal'>;
  Training: At<'PlanTraining' | 'FreeRun' | 'RunSummary' | 'TreadmillDataInput'>;
  Plan: At<
    | 'FullPlan'
    | 'PlanWorkout'
    | 'PlanSelection'
    | 'PlanSelectionDescription'
    | 'ExerciseDescription'
    | 'HRInfo'
  >;
  Streaks: At<'Streak' | 'StreakTrophyShare' | 'Achievements'>;
  MLA: At<
    'MLAssessment' | 'GyroscopeSetup' | 'PoseWorkout' | 'MLAssessmentCalculating' | 'BodyAnalysisSummary'
  >;

  OTP: { email?: string; isRegistering?: boolean };
  AchievementTrophies: { achievements?: AchievementItem[] };
  ArticleCategory: { categoryId?: number };
  Article: { articleId?: number; source?: ArticleSources; preview?: ArticlePreview };
  HistoryWorkout: { workout?: HistoryWorkoutItem; localDate?: string };
  WeightLog: { entry?: WeightEntry; source?: string };
  Meal: { mealId?: number | string };
  ChangeMeal: { mealId?: number | string; type?: MealTypes; isInActionCard?: boolean };
  TreadmillDataInput: { savingType?: WorkoutSavingTypes; historyData?: HistoryData };
  PlanWorkout: { data?: PlanDay; cameFrom?: WorkoutSources };
  PlanSelectionDescription: { trainingPlanGroup?: TrainingPlanGroup };
  ExerciseDescription: { exercise?: WorkoutExercise };
  Streak: PendingStreakAction;
  StreakTrophyShare: { trophyType?: string; goal?: number };
  Achievements: PendingStreakAction;
  MLAssessmentCalculating: { steps?: number };
  BodyAnalysisSummary: { steps?: number };
}
