import { useSelector } from 'react-redux';
import { ActivityTypes } from '@/constants/workout';
import { selectors } from '@/core/selectors';
import type { PlanDay } from '@/records/plan';

/**
 * The day that a screen was opened with, as the plan holds it now. The plan can be refreshed beneath the screen, and
 * a workout of one that has been replaced can't be saved: of that there is nothing.
 */
export function useCurrentDay(opened: PlanDay | undefined): PlanDay | undefined {
  const firstRun = useSelector(selectors.firstRun.getFirstRun);
  const weeks = useSelector(selectors.workoutsPlan.getCurrentAndFuturePlan);
  const isReplaced = useSelector(selectors.workoutsPlan.isPreparingPlan);
  if (opened?.activityType === ActivityTypes.FIRST_RUN) return firstRun;
  if (!opened || isReplaced) return undefined;
  return weeks?.flat().find((day) => day?.id === opened.id) ?? undefined;
}
