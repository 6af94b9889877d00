import { type SagaGenerator, select, take } from 'typed-redux-saga';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/** Waits while somebody runs, or still has a run to finish or to save: nothing may open over that. */
export function* untilNoRun(): SagaGenerator<void> {
  while (yield* select(isRunOpen)) yield* take('*');
}

const isRunOpen = (state: RootState) =>
  selectors.run.getSuspendInterruptions(state) ||
  selectors.run.isRunClearing(state) ||
  Boolean(selectors.run.getCurrentRunResult(state) || selectors.workouts.getCurrentWorkout(state)) ||
  selectors.freeRun.needsRecovery(state);
