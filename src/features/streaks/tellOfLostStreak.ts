import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { StreakStatus } from '@/constants/streaks';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { handleApiError } from '@/utils/handleApiError';
import { untilNoRun } from './untilNoRun';

const { addLostStreak, openLostStreaksSheet } = actions.streaks;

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
    yield* put(openLostStreaksSheet(current || runs || 1));
  } else if (runs) {
    yield* put(openLostStreaksSheet(runs));
  }
}

/** The server doesn't know of such a run yet, and it may save the streak. */
const isRunOnItsWay = (state: RootState) =>
  selectors.network
    .getUnsent(actions.run.savePreparedWorkout.match)(state)
    .some(({ isRefused }) => !isRefused);
