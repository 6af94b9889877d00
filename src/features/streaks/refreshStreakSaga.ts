import { call, put, type SagaGenerator, takeLatest } from 'typed-redux-saga';
import { z } from 'zod';
import { Api } from '@/api/Api';
import { queryClient } from '@/api/queryClient';
import { QueryKeys } from '@/api/queryKeys';
import { actions } from '@/core/actions';
import { withOutcome } from '@/core/workflows/outcomeOf';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { createCheck } from '@/utils/createCheck';
import { handleApiError } from '@/utils/handleApiError';
import { tellOfLostStreak } from './tellOfLostStreak';

const { refreshLatestStreak, refreshStreaks, setStreakData } = actions.streaks;

/** Keeps the streak in step with the server, and says nothing when it can't: the last one known stays. */
export function* refreshStreakSaga() {
  // `takeLatest`: an answer that was asked for before a run was saved doesn't include that run.
  yield* takeLatest(refreshStreaks, untilSignedOut(withOutcome(handleRefreshStreaks)));
  yield* takeLatest(refreshLatestStreak, untilSignedOut(handleRefreshLatestStreak));
}

function* handleRefreshStreaks(): SagaGenerator<boolean> {
  try {
    const { data } = yield* call(Api.getStreak);
    handleApiError(data);
    if (!isStreak(data)) return false;
    const { streak_records_count: currentStreak, streak_records_goal: streakGoal } = data;
    yield* put(setStreakData({ currentStreak, streakGoal }));
    // The prize game counts the same runs, so its figures are out of date, too.
    queryClient.invalidateQueries({ queryKey: [QueryKeys.CLIENT_STREAKS_GAME] });
  } catch {
    return false;
  }
  yield* put(refreshLatestStreak());
  return true;
}

/** The figures that the screens can show. An answer with anything else in their place isn't stored. */
const isStreak = createCheck(() => {
  const figure = z.number().nullish();
  return z.object({ streak_records_count: figure, streak_records_goal: figure });
});

function* handleRefreshLatestStreak(): SagaGenerator<void> {
  try {
    yield* call(tellOfLostStreak);
  } catch {}
}
