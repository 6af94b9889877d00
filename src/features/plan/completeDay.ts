import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { WorkoutDayTypes, WorkoutStatus } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { PlanPosition } from '@/utils/plan/planPosition';

/**
 * Ticks a day of the plan for a run that wasn't started from it: the first run, or a free run. `runId` is that of the
 * saved run. The assessment in front of the camera has none.
 */
export function* completeDay({ week, day }: PlanPosition, runId?: number): SagaGenerator<void> {
  const planned = yield* select(selectors.workoutsPlan.getWorkoutFromDayWeek(day, week));
  const isFirstRun = yield* select(selectors.firstRun.isPendingFirstRunCompletion);
  if (runId === undefined) {
    yield* put(actions.workoutsPlan.updateWorkout(day, week, { status: WorkoutStatus.COMPLETED }));
  } else if (planned?.type === WorkoutDayTypes.WORKOUT) {
    const planId = yield* select(selectors.workoutsPlan.getPlanId);
    const status = isFirstRun ? WorkoutStatus.FIRST_RUN : WorkoutStatus.COMPLETED;
    const attributes = { day, week, workoutId: planned.id, planId };
    yield* put(actions.workoutsPlan.updateStatus(runId, attributes, status));
  }
  if (isFirstRun) yield* put(actions.firstRun.setPendingFirstRunCompletion(false));
}
