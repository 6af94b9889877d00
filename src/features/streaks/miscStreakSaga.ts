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

/** The pages have slid away before anything is asked over them. */
const transition = 500;

/** A new goal, and the way out of the pages. */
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
    // Nobody is held on the pages by a dead connection. The next run leads to the question again.
    if (isConnectionLost(error)) onFinish?.();
  } finally {
    // Also after a refusal: who can't get past it is free once the app is started anew.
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
  // Copies: the store has frozen what it held, and workflows mark the actions that they pass on.
  if (leaveActions?.preTransitionAction) yield* put({ ...leaveActions.preTransitionAction });
  popToTopAndGoBack();
  yield* delay(transition);
  if (leaveActions?.postTransitionAction) yield* put({ ...leaveActions.postTransitionAction });
}
