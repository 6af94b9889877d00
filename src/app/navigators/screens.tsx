import type { ComponentType } from 'react';
import { DevPanelView } from '@/app/DevPanelView';
import { CalculatingView } from '@/features/onboarding/CalculatingView';
import { LandingView } from '@/features/onboarding/landing/LandingView';
import { OTPView } from '@/features/onboarding/landing/OTPView';
import { QuizView } from '@/features/onboarding/quiz/QuizView';
import { SummaryView } from '@/features/onboarding/summary/SummaryView';
import { AppleWatchSetupView } from '@/features/settings/devices/AppleWatchSetupView';
import { DevicesView } from '@/features/settings/devices/DevicesView';
import { NotificationsSettingsView } from '@/features/settings/NotificationsSettingsView';
import { PermissionsSettingsView } from '@/features/settings/PermissionsSettingsView';
import type { TextKey } from '@/locales';
import type { Routes } from '@/navigation/routes';
import { ComingScreen } from './ComingScreen';

type Stacks =
  | 'Client'
  | 'Lead'
  | 'Shared'
  | 'Home'
  | 'MeTab'
  | 'Learn'
  | 'Me'
  | 'Settings'
  | 'User'
  | 'Devices'
  | 'Eat'
  | 'Training'
  | 'Plan'
  | 'Streaks'
  | 'MLA';

const coming = (title: TextKey) => () => <ComingScreen title={title} />;

/** What each route shows. A feature puts its screen in place of the one that holds it. */
export const screens: Record<Exclude<Routes, Stacks>, ComponentType> = {
  PlanTab: coming('tabs:PlanTab'),
  CoachTab: coming('tabs:CoachTab'),
  LearnTab: coming('tabs:LearnTab'),
  RunTab: coming('tabs:RunTab'),
  EatTab: coming('tabs:EatTab'),
  Profile: coming('tabs:MeTab'),
  AchievementTrophies: coming('streaks:trophyCase'),
  MessageCenter: coming('tabs:MessageCenterView'),

  ArticleCategory: coming('tabs:LearnFlow'),
  Article: coming('knowledge:topReads'),

  WeightHistory: coming('weight:weightHistory'),
  HistoryWorkout: coming('postRun:activityDetails'),
  WorkoutHistory: coming('tabs:WorkoutHistoryView'),
  WeightLog: coming('weight:logWeight'),

  SettingsHome: coming('settings:settings'),
  Language: coming('settings:language'),
  Units: coming('settings:units'),
  Notifications: NotificationsSettingsView,
  Permissions: PermissionsSettingsView,
  ContactSupport: coming('contactSupport:contactUs'),
  LiveChat: coming('contactSupport:askQuestion'),
  MyDetails: coming('personalInfo:personalInfo'),
  ChangeName: coming('personalInfo:name'),
  DeleteAccount: coming('deleteAccount:deleteAccount'),
  MyDevices: DevicesView,
  AppleWatch: AppleWatchSetupView,

  Meal: coming('nutrition:mealPlan'),
  ChangeMeal: coming('nutrition:changeMeal'),

  PlanTraining: coming('workoutsView:training'),
  FreeRun: coming('runView:freeRun'),
  RunSummary: coming('postRun:activityDetails'),
  TreadmillDataInput: coming('postRun:addData'),

  FullPlan: coming('workoutsView:runningPlan'),
  PlanWorkout: coming('workoutsView:workout'),
  PlanSelection: coming('workoutsFullPlan:exploreMorePlans'),
  PlanSelectionDescription: coming('workoutsView:runningPlan'),
  ExerciseDescription: coming('mlAssessment:exercise'),
  HRInfo: coming('hrzones:hrZones'),

  Streak: coming('streaks:streak'),
  StreakTrophyShare: coming('streaks:share'),
  Achievements: coming('streaks:congrats'),

  MLAssessment: coming('mlAssessment:fitnessAsessment'),
  GyroscopeSetup: coming('mlAssessment:setUp'),
  PoseWorkout: coming('mlAssessment:runningInPlace'),
  MLAssessmentCalculating: coming('mlAssessment:generatingYouPlan'),
  BodyAnalysisSummary: coming('mlAssessmentSummary:bodyScanAnalysis'),

  Landing: LandingView,
  OTP: OTPView,
  Calculating: CalculatingView,
  Summary: SummaryView,

  Quiz: QuizView,
  DevPanel: DevPanelView,
};
