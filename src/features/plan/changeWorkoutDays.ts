import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { handleIncomingWorkoutPlanUnsafe } from './handleIncomingWorkoutPlanUnsafe';
import { inTurn } from './inTurn';
import { sendChange } from './sendChange';

/** Moves all workouts to these weekdays; 1 is Monday. Throws if that fails. */
export const changeWorkoutDays = (days: number[]): SagaGenerator<void> => inTurn(() => moveTo(days));

function* moveTo(workout_days: number[]): SagaGenerator<void> {
  const hasNext = Boolean(yield* select(selectors.workoutsPlan.getFuturePlanId));
  const send = () => Api.editWorkoutPlan(workout_days);
  const { plan } = yield* sendChange(
    hasNext ? ['current', 'next'] : ['current'],
    send,
    'unexpected_post_quiz',
  );
  // Stored before the plan, which takes its training days from the profile.
  const workouts_per_week = workout_days.length;
  yield* put(actions.user.updateUserProfileData({ workout_days, workouts_per_week }));
  yield* put(actions.workoutsPlan.setFuturePlan({}));
  if (hasNext) yield* put(actions.workoutsPlan.getFuturePlan());
  if (plan) yield* call(handleIncomingWorkoutPlanUnsafe, plan);
  else yield* put(actions.workoutsPlan.refreshDay(true));
}
