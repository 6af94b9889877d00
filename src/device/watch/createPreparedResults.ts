import { differenceInCalendarDays } from 'date-fns';
import { ActivityTypes, LocationModes, WorkoutDevices } from '@/constants/workout';
import type { PreparedRunResult } from '@/records/run';
import type { AWRun } from '@/records/watch';
import type { PlanDayReference } from '@/records/workout';
import { parseDateOrISO, parseTarvoDate } from '@/utils/dates';
import { getDayWeekFromTotalDistance } from '@/utils/plan/planPosition';
import { NO_PLAN_DAY } from './convertWorkoutToAWWorkout';

/** The plan that the phone holds. */
interface KnownPlan {
  startDay?: string;
  planId?: number;
}

export const createPreparedResults = (
  run: AWRun,
  activityType: ActivityTypes,
  plan: KnownPlan,
): PreparedRunResult => ({
  activityType,
  totalTime: Math.round(run.duration),
  pathId: run.uuid,
  endDate: run.endDate,
  attributes: {
    mode: LocationModes.OUTDOOR,
    device: WorkoutDevices.WATCH,
    planId: plan.planId,
    ...(activityType !== ActivityTypes.FIRST_RUN && findPlanDay(run, plan.startDay)),
  },
  raw: { calories: Math.round(run.calories) },
});

/** A run can arrive from the watch after a new plan has begun. Then it belongs to none of that plan's days. */
function findPlanDay(
  { id, day }: AWRun,
  startDay?: string,
): Pick<PlanDayReference, 'workoutId' | 'day' | 'week'> {
  if (!id || id === NO_PLAN_DAY) return {};
  if (!startDay || !day) return { workoutId: id };
  const days = differenceInCalendarDays(parseDateOrISO(day), parseTarvoDate(startDay));
  return days >= 0 ? { workoutId: id, ...getDayWeekFromTotalDistance(days) } : {};
}
