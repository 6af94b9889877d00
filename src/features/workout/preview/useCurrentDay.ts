import { useSelector } from 'react-redux';
import { ActivityTypes } from '@/constants/workout';
import { selectors } from '@/core/selectors';
import type { PlanDay } from '@/records/plan';

/**
 * The day that a screen was opened with, as the plan holds it now: the plan can be refreshed while the screen is open.
 * Undefined if the day's plan has been replaced, because its workout could no longer be saved.
 */
export function useCurrentDay(opened: PlanDay | undefined): PlanDay | undefined {
  const firstRun = useSelector(selectors.firstRun.getFirstRun);
  const weeks = useSelector(selectors.workoutsPlan.getCurrentAndFuturePlan);
  const isReplaced = useSelector(selectors.workoutsPlan.isPreparingPlan);
  if (opened?.activityType === ActivityTypes.FIRST_RUN) return firstRun;
  if (!opened || isReplaced) return undefined;
  return weeks?.flat().find((day) => day?.id === opened.id) ?? undefined;
}
