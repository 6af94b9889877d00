import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { Api } from '@/api/Api';
import type { LevelChangeTrigger } from '@/constants/plan';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { fetchPlanUnsafe } from './handleFetchPlan';
import { handleIncomingWorkoutPlanUnsafe } from './handleIncomingWorkoutPlanUnsafe';
import { sendChange } from './sendChange';

/** Has the server make a plan of this level, and takes it over. */
export function* resetPlan(level: number, trigger: LevelChangeTrigger): SagaGenerator<void> {
  const from = yield* select(selectors.workoutsPlan.getCurrentLevel);
  const send = () => Api.changeWorkoutLevel(level, trigger);
  const { plan } = yield* sendChange(['current'], send, 'unexpected_change_level');
  Analytics.maybeLogCustomEvent(AnalyticsEvents.PLAN_CHANGED, { from, to: level });
  yield* put(actions.workoutsPlan.setFuturePlan({}));
  if (plan) yield* call(handleIncomingWorkoutPlanUnsafe, plan);
  else yield* call(fetchPlanUnsafe);
}
