import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { StreakStatus } from '@/constants/streaks';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { isOnTop } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import type { LeaveActions } from '@/records/run';
import { handleApiError } from '@/utils/handleApiError';
import { untilNoRun } from './untilNoRun';

const { addLostStreak, leaveStreaksFlow, openLostStreaksSheet, setPendingStreakAction } = actions.streaks;

/**
 * Tells people, only once on this phone, that the server has their latest streak as lost. `runs` is given if the loss
 * is certain, even if the server already counts the next streak: it is the length of the lost one, as far as the phone
 * knows.
 */
export function* tellOfLostStreak(runs?: number): SagaGenerator<void> {
  if (yield* select(isRunOnItsWay)) return;
  const { data } = yield* call(Api.getLatestStreak);
  handleApiError(data);
  const { status, id, current_streak: current, streak_goal: goal } = data;
  yield* call(untilNoRun);
  if (status === StreakStatus.LOST && typeof id === 'number') {
    if (yield* select(selectors.streaks.getContainsLostStreak(id))) return;
    yield* put(addLostStreak({ id, current, goal }));
    if (isOnTop(Routes.Streak)) {
      // The page was left open, and still praises the streak.
      const pending = yield* select(selectors.streaks.getPendingStreakAction);
      const leaveActions = keepQuestion(pending?.leaveActions);
      yield* put(leaveStreaksFlow({ isInPostWorkoutFlow: pending?.isInPostWorkoutFlow, leaveActions }));
    } else if (isOnTop(Routes.Achievements)) {
      // The medals stay, but no page of the streak follows them.
      yield* put(setPendingStreakAction());
    }
    yield* put(openLostStreaksSheet(current || runs || 1));
  } else if (runs) {
    yield* put(openLostStreaksSheet(runs));
  }
}

/**
 * After a free run, people are asked whether it was today's workout. Whatever else follows a run, such as asking for a
 * review, is not for somebody who has just lost a streak.
 */
export const keepQuestion = ({ postTransitionAction }: LeaveActions = {}): LeaveActions =>
  actions.freeRun.afterSavedRun.match(postTransitionAction) ? { postTransitionAction } : {};

/** The server doesn't know of such a run yet, and it may save the streak. */
const isRunOnItsWay = (state: RootState) =>
  selectors.network
    .getCachedNetworkActions(state)
    .some(({ action, isRefused }) => actions.run.savePreparedWorkout.match(action) && !isRefused);
