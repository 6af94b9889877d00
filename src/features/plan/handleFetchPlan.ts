import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { TarvoAlertTypes } from '@/constants/alerts';
import { WorkoutsPlanStatus } from '@/constants/workout';
import { actions } from '@/core/actions';
import { CriticalHandledError } from '@/utils/CriticalHandledError';
import { handleApiError } from '@/utils/handleApiError';
import { ManualError } from '@/utils/ManualError';
import { askForPlan } from './askForPlan';
import { handleIncomingWorkoutPlanUnsafe } from './handleIncomingWorkoutPlanUnsafe';

/** Fetches the plan and takes it over. When that fails, the plan stays as it was. */
export function* handleFetchPlan(): SagaGenerator<boolean> {
  yield* put(actions.ui.setOnSync.workouts());
  try {
    yield* call(fetchPlanUnsafe);
    return true;
  } catch (error) {
    const critical = new CriticalHandledError(error);
    yield* put(actions.ui.handleError(critical, 'unexpected_rp', TarvoAlertTypes.UNASKED));
    return false;
  } finally {
    yield* put(actions.ui.setOnSync.workouts(false));
  }
}

export function* fetchPlanUnsafe(): SagaGenerator<void> {
  const reply = yield* askForPlan('current', Api.getPlan);
  handleApiError(reply, 'unexpected_rp');
  const { data: plan, status } = reply;
  if (plan?.weeks?.length && status !== WorkoutsPlanStatus.PREPARING) {
    yield* call(handleIncomingWorkoutPlanUnsafe, plan);
    return;
  }
  yield* put(actions.workoutsPlan.setPreparingPlan(true));
  if (status === WorkoutsPlanStatus.GENERATED) {
    throw new ManualError('Workout Plan is empty but generated', true);
  }
}
