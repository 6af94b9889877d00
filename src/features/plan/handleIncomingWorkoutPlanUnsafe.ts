import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { DAYS_IN_WEEK } from '@/constants/plan';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { PlanWeek } from '@/records/plan';
import type { ServedPlan } from '@/records/servedPlan';
import { addDaysToTarvoDate } from '@/utils/dates';
import { ManualError } from '@/utils/ManualError';
import { findPlanPosition } from '@/utils/plan/planPosition';
import { completeDay } from './completeDay';
import { findTrainingDays } from './findTrainingDays';
import { processWorkouts } from './processWorkouts';
import { storeCurrentPlan } from './storeCurrentPlan';

/** Makes a plan the current one, wherever it comes from. Throws if the reply had no plan. */
export function* handleIncomingWorkoutPlanUnsafe(plan: ServedPlan): SagaGenerator<void> {
  const { id, level } = plan;
  if (!id) throw new ManualError('Workout Plan ID is undefined', true);
  const startDay = plan.starts_at_local_time.slice(0, 10);
  const weeks = processWorkouts(plan, yield* select(selectors.user.getGender), startDay);
  const days = yield* call(findTrainingDays, plan);
  const language = yield* select(selectors.user.getLocale);

  // The stored next plan begins where the stored current one ends. If the new plan ends on another day, the next one
  // doesn't fit any more, or is the new plan itself.
  const keepsNext = (yield* call(findHeldEnd)) === findEnd(startDay, weeks.length);
  const heldId = yield* select(selectors.workoutsPlan.getPlanId);
  const nextId = yield* select(selectors.workoutsPlan.getFuturePlanId);
  const heldDays = yield* select(selectors.workoutsPlan.getRescheduledWeeks);
  const nextDays = keepsNext ? heldDays.filter((week) => week?.planId === nextId) : [];

  const trainingDays = [...days, ...nextDays];
  yield* call(storeCurrentPlan, { id, level, startDay, language, weeks, trainingDays });
  yield* put(actions.workoutsPlan.confirmPlan());
  if (!keepsNext) yield* put(actions.workoutsPlan.setFuturePlan({}));
  else if (nextId && heldId !== id) yield* put(actions.workoutsPlan.getFuturePlan());
  yield* call(tickOffFirstRun, startDay, weeks);
  yield* put(actions.appleWatch.createPendingWorkout());
}

const findEnd = (startDay: string, weeks: number) => addDaysToTarvoDate(startDay, weeks * DAYS_IN_WEEK);

function* findHeldEnd() {
  const startDay = yield* select(selectors.workoutsPlan.getFetchDate);
  const weeks = yield* select(selectors.workoutsPlan.getWorkouts);
  return startDay && weeks && findEnd(startDay, weeks.length);
}

/**
 * Ticks the day of the first run, even if the plan comes days later. If the plan doesn't include that day, nothing is
 * ticked.
 */
function* tickOffFirstRun(startDay: string, weeks: PlanWeek[]) {
  if (!(yield* select(selectors.firstRun.isPendingFirstRunCompletion))) return;
  const runId = yield* select(selectors.firstRun.getPendingRunId);
  const firstRunDay = yield* select(selectors.workoutsPlan.getFirstRunCompletedDate);
  const position = findPlanPosition(firstRunDay, startDay, weeks);
  if (position) yield* call(completeDay, position, runId);
  else yield* put(actions.firstRun.setPendingFirstRunCompletion(false));
}
