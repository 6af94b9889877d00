import { put, takeEvery } from 'typed-redux-saga';
import { StreakActions } from '@/constants/streaks';
import { actions } from '@/core/actions';

/** Ends the way out of a saved run. */
export function* streakActionsSaga() {
  yield* takeEvery(actions.streaks.setPendingStreakAction, handleSetPendingStreakAction);
}

function* handleSetPendingStreakAction({
  payload: pending,
}: ReturnType<typeof actions.streaks.setPendingStreakAction>) {
  if (!pending) return;
  const { action, isInPostWorkoutFlow, isFirstRun, leaveActions } = pending;
  // The first run's screens wait for the plan, which leads on with a record of its own.
  const isPlanDue = isFirstRun && action !== StreakActions.INCREASED;
  if (isInPostWorkoutFlow && !isPlanDue) yield* put(actions.run.leavePostRun(leaveActions));
  yield* put(actions.streaks.setPendingStreakAction());
}
