import { call, delay, put, type SagaGenerator, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { Api } from '@/api/Api';
import { isConnectionLost } from '@/api/mayPassLater';
import { queryClient } from '@/api/queryClient';
import { QueryKeys } from '@/api/queryKeys';
import { TrophyTypes } from '@/constants/streaks';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { popToTopAndGoBack } from '@/navigation/navigationService';
import { handleApiError } from '@/utils/handleApiError';
import { getStreakGoals } from './getStreakGoals';

const { changeStreakGoal, leaveStreaksFlow, setPendingStreakAction, setStreakData } = actions.streaks;

/** Milliseconds that the pages need to slide away. Only then may the next action open something. */
const transition = 500;

/** Changes the goal of the streak, and closes the streak's pages. */
export function* miscStreakSaga() {
  yield* takeLatest(changeStreakGoal, untilSignedOut(handleChangeStreakGoal));
  yield* takeLeading(leaveStreaksFlow, untilSignedOut(handleLeaveStreaksFlow));
}

function* handleChangeStreakGoal({
  payload: { goal, isFirstRun, onFinish },
}: ReturnType<typeof changeStreakGoal>): SagaGenerator<void> {
  const oldGoal = yield* select(selectors.streaks.getStreakGoal);
  const current = yield* select(selectors.streaks.getCurrentStreak);
  const workoutsPerWeek = yield* select(selectors.user.getWorkoutsPerWeek);
  yield* put(actions.ui.setOnSync.streaks());
  try {
    const { data } = oldGoal
      ? yield* call(Api.updateStreakGoal, goal)
      : yield* call(Api.createStreakGoal, goal, isFirstRun ? TrophyTypes.FIRST_RUN : undefined);
    handleApiError(data);
    const { offered } = getStreakGoals(workoutsPerWeek, oldGoal, current);
    Analytics.maybeLogCustomEvent(AnalyticsEvents.STREAK_GOAL_SET, { own: goal !== offered, runCount: goal });
    yield* put(setStreakData({ streakGoal: goal }));
    onFinish?.();
  } catch (error) {
    yield* put(actions.ui.handleError(error));
    // If the connection is dead, the person can leave the page without a goal. They are asked again after the next run.
    if (isConnectionLost(error)) onFinish?.();
  } finally {
    // Cleared even if the server has refused the goal. Otherwise, a restart of the app would lead back to these pages,
    // and the person could never get past them.
    yield* put(setPendingStreakAction());
    yield* put(actions.ui.setOnSync.streaks(false));
  }
}

function* handleLeaveStreaksFlow({
  payload: { isInPostWorkoutFlow, leaveActions },
}: ReturnType<typeof leaveStreaksFlow>): SagaGenerator<void> {
  yield* put(setPendingStreakAction());
  queryClient.invalidateQueries({ queryKey: [QueryKeys.CLIENT_STREAKS_GAME] });
  if (isInPostWorkoutFlow) {
    yield* put(actions.run.leavePostRun(leaveActions));
    return;
  }
  // These are dispatched as copies: workflows write a mark into each action that they dispatch, and the store has
  // frozen the originals.
  if (leaveActions?.preTransitionAction) yield* put({ ...leaveActions.preTransitionAction });
  popToTopAndGoBack();
  yield* delay(transition);
  if (leaveActions?.postTransitionAction) yield* put({ ...leaveActions.postTransitionAction });
}
