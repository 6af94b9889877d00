import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiReply } from '@/api/apiClient';
import { selectors } from '@/core/selectors';
import type { HeldPlan } from '@/core/slices/workoutsPlanSlice';
import { askUntilCurrent } from '@/core/workflows/askUntilCurrent';

/**
 * Asks the server about a plan. If the stored plan, or what it depends on, changes in the meantime, the server is asked
 * again.
 */
export function* askForPlan<Body>(plan: HeldPlan, ask: () => Promise<ApiReply<Body>>): SagaGenerator<Body> {
  const { data } = yield* askUntilCurrent(ask, (state) => {
    const { workout_days, timezone, week_start_day } = selectors.user.getUserData(state);
    return [
      selectors.workoutsPlan[plan === 'current' ? 'getWorkouts' : 'getFuturePlan'](state),
      selectors.workoutsPlan.getOutdated(state)[plan],
      selectors.workoutsPlan.getPlanId(state),
      selectors.user.getTrainingPlanGroup(state),
      workout_days.join(),
      timezone,
      week_start_day,
      selectors.user.getLocale(state),
    ];
  });
  return data;
}
