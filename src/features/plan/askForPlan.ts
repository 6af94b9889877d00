import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiReply } from '@/api/apiClient';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { askUntilCurrent } from '@/core/workflows/askUntilCurrent';

/** The server's answer about a plan of which the phone may hold something already. */
export function* askForPlan<Body>(
  ask: () => Promise<ApiReply<Body>>,
  getHeldPlan: (state: RootState) => unknown,
): SagaGenerator<Body> {
  const { data } = yield* askUntilCurrent(ask, (state) => [
    getHeldPlan(state),
    selectors.workoutsPlan.getPlanId(state),
    selectors.user.getTrainingPlanGroup(state),
    selectors.user.getUserData(state).workout_days.join(),
    selectors.user.getLocale(state),
  ]);
  return data;
}
