import { call, type SagaGenerator, select } from 'typed-redux-saga';
import type { ApiReply } from '@/api/apiClient';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/**
 * The server's answer about a plan of which the phone may hold something already. What has changed on the phone while
 * the answer was on its way, the answer may not know: then it is asked for again.
 */
export function* askForPlan<Body>(
  ask: () => Promise<ApiReply<Body>>,
  getHeldPlan: (state: RootState) => unknown,
): SagaGenerator<Body> {
  while (true) {
    const before = yield* select(findWhatMatters, getHeldPlan);
    const { data } = yield* call(ask);
    const after = yield* select(findWhatMatters, getHeldPlan);
    if (before.every((value, index) => value === after[index])) return data;
  }
}

const findWhatMatters = (state: RootState, getHeldPlan: (state: RootState) => unknown): unknown[] => [
  getHeldPlan(state),
  selectors.workoutsPlan.getPlanId(state),
  selectors.user.getTrainingPlanGroup(state),
  selectors.user.getUserData(state).workout_days.join(),
  selectors.user.getLocale(state),
];
