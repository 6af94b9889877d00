import type { IconSet } from '@/components/icons';
import * as icons from '@/components/icons/iconNames';
import { Routes } from './routes';

export const tabRoutes = [
  Routes.PlanTab,
  Routes.EatTab,
  Routes.RunningTab,
  Routes.LearnTab,
  Routes.MeTab,
  Routes.CoachTab,
] as const;
export type TabRoute = (typeof tabRoutes)[number];

export const mapTabToIcon: Record<TabRoute, IconSet> = {
  PlanTab: icons.IconTabPlan,
  EatTab: icons.IconTabNutrition,
  LearnTab: icons.IconTabKnowledge,
  RunTab: icons.IconTabRunning,
  MeTab: icons.IconTabAccount,
  CoachTab: icons.IconTabCoach,
};
