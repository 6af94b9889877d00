import { put, takeEvery } from 'typed-redux-saga';
import { actions } from '@/core/actions';

/** Ends the way out of a saved run. */
export function* streakActionsSaga() {
  yield* takeEvery(actions.streaks.setPendingStreakAction, handleSetPendingStreakAction);
}

function* handleSetPendingStreakAction({
  payload: pending,
}: ReturnType<typeof actions.streaks.setPendingStreakAction>) {
  if (!pending) return;
  const { isInPostWorkoutFlow, isFirstRun, leaveActions } = pending;
  // After the first run the plan comes first, and leads on by itself.
  if (isInPostWorkoutFlow && !isFirstRun) yield* put(actions.run.leavePostRun(leaveActions));
  yield* put(actions.streaks.setPendingStreakAction());
}
