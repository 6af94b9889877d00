import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { PLAN_WEEKS } from '@/constants/plan';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { ServedPlan } from '@/records/servedPlan';
import { ManualError } from '@/utils/ManualError';
import { findTrainingDays } from './findTrainingDays';
import { processWorkouts } from './processWorkouts';

/**
 * Stores the plan that follows the current one, and numbers its weeks on from there. Throws if the reply has no plan.
 */
export function* handleIncomingFutureWorkoutPlanUnsafe(plan?: ServedPlan): SagaGenerator<void> {
  if (!plan?.id) throw new ManualError('Future workout Plan ID is undefined', true);
  // If it was asked for just before midnight, it may be the current plan by now. Then the next one isn't known yet.
  if (plan.id === (yield* select(selectors.workoutsPlan.getPlanId))) {
    yield* put(actions.workoutsPlan.setFuturePlan({}));
    return;
  }
  const startDay = plan.starts_at_local_time.slice(0, 10);
  const weeks = processWorkouts(plan, yield* select(selectors.user.getGender), startDay);
  const futurePlan = weeks.map((week) =>
    week.map((day) => day && { ...day, week: (day.week ?? 0) + PLAN_WEEKS }),
  );
  const held = yield* select(selectors.workoutsPlan.getRescheduledWeeks);
  const current = Array.from({ length: PLAN_WEEKS }, (_, week) => held[week] ?? null);
  const days = yield* call(findTrainingDays, plan);
  yield* put(actions.workoutsPlan.setRescheduledWeeks([...current, ...days]));
  const language = yield* select(selectors.user.getLocale);
  const futurePlanFacts = { level: plan.level, startDay, language };
  yield* put(actions.workoutsPlan.setFuturePlan({ futurePlan, futurePlanId: plan.id, futurePlanFacts }));
  // The coach's cues for it are downloaded now, because there may be no internet on its first day.
  yield* put(actions.audioCues.requestDownload());
}
