import { call, put, type SagaGenerator, takeLatest } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { queryClient } from '@/api/queryClient';
import { QueryKeys } from '@/api/queryKeys';
import { actions } from '@/core/actions';
import { withOutcome } from '@/core/workflows/outcomeOf';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { handleApiError } from '@/utils/handleApiError';
import { tellOfLostStreak } from './tellOfLostStreak';

const { refreshLatestStreak, refreshStreaks, setStreakData } = actions.streaks;

/** Keeps the streak in step with the server, and says nothing when it can't: the last one known stays. */
export function* refreshStreakSaga() {
  // The later one counts: what was asked for before a run was saved doesn't know of it.
  yield* takeLatest(refreshStreaks, untilSignedOut(withOutcome(handleRefreshStreaks)));
  yield* takeLatest(refreshLatestStreak, untilSignedOut(handleRefreshLatestStreak));
}

function* handleRefreshStreaks(): SagaGenerator<boolean> {
  try {
    const { data } = yield* call(Api.getStreak);
    handleApiError(data);
    const { streak_records_count: currentStreak, streak_records_goal: streakGoal } = data;
    yield* put(setStreakData({ currentStreak, streakGoal }));
    // The prize game counts the same runs.
    queryClient.invalidateQueries({ queryKey: [QueryKeys.CLIENT_STREAKS_GAME] });
  } catch {
    return false;
  }
  yield* put(refreshLatestStreak());
  return true;
}

function* handleRefreshLatestStreak(): SagaGenerator<void> {
  try {
    yield* call(tellOfLostStreak);
  } catch {}
}
