import { useFeatureToggle } from '@/analytics/useFeatureToggle';
import { GrowthbookFeatureKeys } from '@/constants/features';
import type { TextKey } from '@/locales';
import { createLink } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';

interface FullPlanMenuItem {
  label: TextKey;
  /** Asks whether to switch the plan to the level in the middle. */
  openDialog?: boolean;
  onPress?: () => void;
}

const openPlanSelection = createLink(Routes.PlanNavigator, { screen: Routes.PlanSelection });

/** The menu of the page with the full plan: to switch to another level, or to look at other plans. */
export function useFullWorkoutsPlanMenuItems(focusedLevel: number, currentLevel: number): FullPlanMenuItem[] {
  const canSelectPlan = Boolean(useFeatureToggle(GrowthbookFeatureKeys.PLAN_SELECTION));
  const items: FullPlanMenuItem[] = [];
  if (focusedLevel !== currentLevel) {
    const isBelow = focusedLevel < currentLevel;
    items.push({
      label: isBelow ? 'workoutsFullPlan:switchBackToLevel' : 'workoutsFullPlan:switchToLevel',
      openDialog: true,
    });
  }
  if (canSelectPlan) items.push({ label: 'workoutsFullPlan:exploreMorePlans', onPress: openPlanSelection });
  return items;
}
