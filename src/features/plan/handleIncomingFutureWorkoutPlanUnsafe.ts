import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { PLAN_WEEKS } from '@/constants/plan';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { ServedPlan } from '@/records/servedPlan';
import { ManualError } from '@/utils/ManualError';
import { processWorkouts } from '@/utils/plan/processWorkouts';
import { findTrainingDays } from './findTrainingDays';

/** Keeps the plan that follows the current one, whose weeks it goes on counting. A reply without a plan is thrown. */
export function* handleIncomingFutureWorkoutPlanUnsafe(plan?: ServedPlan): SagaGenerator<void> {
  if (!plan?.id) throw new ManualError('Future workout Plan ID is undefined', true);
  // Asked for just before midnight, it can have become the current one, and nobody knows the next one yet.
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
  // Its first day can come without internet.
  yield* put(actions.audioCues.requestDownload());
}
