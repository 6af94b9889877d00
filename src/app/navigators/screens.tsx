import type { ComponentType } from 'react';
import { LandingView } from '@/features/onboarding/landing/LandingView';
import type { Screens } from '@/navigation/routes';
import { opened } from './opened';

/** The component that each route shows. Only `LandingView`, which new people see first, is loaded with the start. */
export const screens: Record<Screens, ComponentType> = {
  PlanTab: opened(() => import('@/features/home/PlanView'), 'PlanView'),
  CoachTab: opened(() => import('@/features/home/CoachView'), 'CoachView'),
  LearnTab: opened(() => import('@/features/home/LearnView'), 'LearnView'),
  RunTab: opened(() => import('@/features/home/RunView'), 'RunView'),
  EatTab: opened(() => import('@/features/home/EatView'), 'EatView'),
  Profile: opened(() => import('@/features/home/ProfileView'), 'ProfileView'),
  AchievementTrophies: opened(
    () => import('@/features/streaks/trophyCase/AchievementTrophiesView'),
    'AchievementTrophiesView',
  ),
  MessageCenter: opened(() => import('@/features/coach/inbox/MessageCenterView'), 'MessageCenterView'),

  ArticleCategory: opened(
    () => import('@/features/knowledge/category/ArticleCategoryView'),
    'ArticleCategoryView',
  ),
  Article: opened(() => import('@/features/knowledge/article/ArticleView'), 'ArticleView'),

  WeightHistory: opened(() => import('@/features/history/weight/WeightHistoryView'), 'WeightHistoryView'),
  HistoryWorkout: opened(() => import('@/features/history/workout/HistoryWorkoutView'), 'HistoryWorkoutView'),
  WorkoutHistory: opened(() => import('@/features/history/WorkoutHistoryView'), 'WorkoutHistoryView'),
  WeightLog: opened(() => import('@/features/history/weight/WeightLogView'), 'WeightLogView'),

  SettingsHome: opened(() => import('@/features/settings/SettingsHomeView'), 'SettingsHomeView'),
  Language: opened(() => import('@/features/settings/LanguageSettingsView'), 'LanguageSettingsView'),
  Units: opened(() => import('@/features/settings/UnitsSettingsView'), 'UnitsSettingsView'),
  Notifications: opened(
    () => import('@/features/settings/NotificationsSettingsView'),
    'NotificationsSettingsView',
  ),
  Permissions: opened(() => import('@/features/settings/PermissionsSettingsView'), 'PermissionsSettingsView'),
  ContactSupport: opened(
    () => import('@/features/settings/support/ContactSupportView'),
    'ContactSupportView',
  ),
  LiveChat: opened(() => import('@/features/settings/support/LiveChatView'), 'LiveChatView'),
  MyDetails: opened(() => import('@/features/settings/profile/MyDetailsView'), 'MyDetailsView'),
  ChangeName: opened(() => import('@/features/settings/profile/ChangeNameView'), 'ChangeNameView'),
  DeleteAccount: opened(() => import('@/features/settings/deletion/DeleteAccountView'), 'DeleteAccountView'),
  MyDevices: opened(() => import('@/features/settings/devices/DevicesView'), 'DevicesView'),
  AppleWatch: opened(() => import('@/features/settings/devices/AppleWatchSetupView'), 'AppleWatchSetupView'),

  Meal: opened(() => import('@/features/nutrition/meal/MealView'), 'MealView'),
  ChangeMeal: opened(() => import('@/features/nutrition/swap/ChangeMealView'), 'ChangeMealView'),

  PlanTraining: opened(() => import('@/features/workout/player/PlanTrainingView'), 'PlanTrainingView'),
  FreeRun: opened(() => import('@/features/run/freeRun/FreeRunView'), 'FreeRunView'),
  RunSummary: opened(() => import('@/features/run/summary/RunSummaryView'), 'RunSummaryView'),
  TreadmillDataInput: opened(
    () => import('@/features/run/treadmill/TreadmillDataInputView'),
    'TreadmillDataInputView',
  ),

  FullPlan: opened(() => import('@/features/plan/fullPlan/FullPlanView'), 'FullPlanView'),
  PlanWorkout: opened(() => import('@/features/workout/preview/PlanWorkoutView'), 'PlanWorkoutView'),
  PlanSelection: opened(() => import('@/features/plan/selection/PlanSelectionView'), 'PlanSelectionView'),
  PlanSelectionDescription: opened(
    () => import('@/features/plan/selection/PlanSelectionDescriptionView'),
    'PlanSelectionDescriptionView',
  ),
  ExerciseDescription: opened(
    () => import('@/features/workout/exercise/ExerciseDescriptionView'),
    'ExerciseDescriptionView',
  ),
  HRInfo: opened(() => import('@/features/workout/exercise/HeartRateInfoView'), 'HeartRateInfoView'),

  Streak: opened(() => import('@/features/streaks/pages/StreakView'), 'StreakView'),
  StreakTrophyShare: opened(
    () => import('@/features/streaks/StreakTrophyShareView'),
    'StreakTrophyShareView',
  ),
  StreakCalendar: opened(
    () => import('@/features/streaks/calendar/StreakCalendarView'),
    'StreakCalendarView',
  ),
  Achievements: opened(() => import('@/features/streaks/pages/AchievementsView'), 'AchievementsView'),

  MLAssessment: opened(() => import('@/features/assessment/intro/MLAssessmentView'), 'MLAssessmentView'),
  GyroscopeSetup: opened(
    () => import('@/features/assessment/placement/GyroscopeSetupView'),
    'GyroscopeSetupView',
  ),
  PoseWorkout: opened(() => import('@/features/assessment/exercise/PoseWorkoutView'), 'PoseWorkoutView'),
  MLAssessmentCalculating: opened(
    () => import('@/features/assessment/results/MLAsessmentCalculatingView'),
    'MLAsessmentCalculatingView',
  ),
  BodyAnalysisSummary: opened(
    () => import('@/features/assessment/results/BodyAnalysisSummaryView'),
    'BodyAnalysisSummaryView',
  ),

  Landing: LandingView,
  OTP: opened(() => import('@/features/onboarding/landing/OTPView'), 'OTPView'),
  Calculating: opened(() => import('@/features/onboarding/CalculatingView'), 'CalculatingView'),
  Summary: opened(() => import('@/features/onboarding/summary/SummaryView'), 'SummaryView'),

  Quiz: opened(() => import('@/features/onboarding/quiz/QuizView'), 'QuizView'),
  DevPanel: opened(() => import('@/app/DevPanelView'), 'DevPanelView'),
};
