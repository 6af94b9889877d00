import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { WorkoutStatus } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';

/**
 * Ticks off the days whose workouts still wait to be sent. The server doesn't know of them yet, so its plan shows those
 * days as open.
 */
export function* tickWaitingRuns(): SagaGenerator<void> {
  const heldId = yield* select(selectors.workoutsPlan.getPlanId);
  const runs = yield* select(selectors.network.getUnsent(actions.run.savePreparedWorkout.match));
  for (const { payload } of runs) {
    const { day, week, planId } = payload.results.attributes;
    if (day === undefined || week === undefined || planId !== heldId) continue;
    yield* put(actions.workoutsPlan.updateWorkout(day, week, { status: WorkoutStatus.COMPLETED }));
  }
}
