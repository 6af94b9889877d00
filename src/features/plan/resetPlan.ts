import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { Api } from '@/api/Api';
import type { LevelChangeTrigger } from '@/constants/plan';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { handleApiError } from '@/utils/handleApiError';
import { fetchPlanUnsafe } from './handleFetchPlan';
import { handleIncomingWorkoutPlanUnsafe } from './handleIncomingWorkoutPlanUnsafe';

/** Takes over a plan of another level. */
export function* resetPlan(level: number, trigger: LevelChangeTrigger): SagaGenerator<void> {
  const from = yield* select(selectors.workoutsPlan.getCurrentLevel);
  const { data } = yield* call(Api.changeWorkoutLevel, level, trigger);
  handleApiError(data, 'unexpected_change_level');
  Analytics.maybeLogCustomEvent(AnalyticsEvents.PLAN_CHANGED, { from, to: level });
  yield* put(actions.workoutsPlan.setFuturePlan({}));
  if (data.plan) yield* call(handleIncomingWorkoutPlanUnsafe, data.plan);
  else yield* call(fetchPlanUnsafe);
}
