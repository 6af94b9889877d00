import type { Action } from '@reduxjs/toolkit';
import { delay, put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import { OnSyncs } from '@/constants/onSyncs';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';

/** Nobody can start a workout meanwhile, so what never answers is waited for no longer than a call is. */
const longestWait = 60_000;

/** Fetches the plan anew, and is over when it is there or when the fetch has failed. */
export function* refreshPlanAndWait(): SagaGenerator<void> {
  yield* put(actions.workoutsPlan.refreshDay(true));
  // Before the first run, a refresh fetches nothing.
  if (yield* select(selectors.user.isFirstRunCompleted)) {
    yield* waitFor(actions.workoutsPlan.setWorkouts, OnSyncs.WORKOUTS);
  }
}

export function* createFirstRunAndWait(): SagaGenerator<void> {
  yield* put(actions.firstRun.tryCreateFirstRun(true));
  yield* waitFor(actions.firstRun.setFirstRun, OnSyncs.FIRST_RUN);
}

/** The loading flag is dropped at the end of the work, whether or not anything came of it. */
function* waitFor(result: { match: (action: Action) => boolean }, flag: OnSyncs) {
  const isEnd = (action: Action) =>
    result.match(action) ||
    (actions.ui.setOnSyncKV.match(action) && action.payload.key === flag && !action.payload.value);
  yield* race([take(isEnd), delay(longestWait)]);
}
