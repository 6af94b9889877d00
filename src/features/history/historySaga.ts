import { call, put, race, type SagaGenerator, select, take, takeLatest, takeLeading } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { TarvoAlertTypes } from '@/constants/alerts';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { RefreshCause } from '@/core/slices/historySlice';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { handleApiError } from '@/utils/handleApiError';

const { addRuns, fetchHistoryRuns, refreshHistoryRuns, setRuns } = actions.history;

/**
 * Fetches the past workouts, page by page. A refresh must not come between two pages of the same list, or some workouts
 * would be missing.
 */
export function* historySaga() {
  yield* takeLatest(refreshHistoryRuns, untilSignedOut(handleRefresh));
  yield* takeLeading(fetchHistoryRuns, untilSignedOut(handleFetchMore));
}

function* handleRefresh({ payload: cause }: ReturnType<typeof refreshHistoryRuns>): SagaGenerator<void> {
  yield* put(actions.ui.setOnSync.history());
  try {
    yield* call(fetchPage, setRuns, 0, cause);
  } finally {
    yield* put(actions.ui.setOnSync.history(false));
  }
}

/**
 * Fetches the next page. The list on the screen reports only once that its end is reached. If a refresh is under way or
 * begins, this waits for it, and then fetches the page.
 */
function* handleFetchMore(): SagaGenerator<void> {
  while ((yield* select(selectors.ui.getOnSync.history)).loading) yield* take('*');
  yield* put(actions.ui.setOnSync.history(true, { type: 'onEnd' }));
  let isOvertaken = false;
  try {
    const page = yield* select(selectors.history.getPage);
    const { refresh } = yield* race({
      isDone: call(fetchPage, addRuns, page),
      // While one refresh replaces another, none seems to be under way for a moment. So it may already have begun.
      refresh: take([refreshHistoryRuns, setRuns]),
    });
    isOvertaken = refresh !== undefined;
  } finally {
    // If a refresh has begun, the history is still loading.
    if (!isOvertaken) yield* put(actions.ui.setOnSync.history(false));
  }
  if (isOvertaken) yield* call(handleFetchMore);
}

function* fetchPage(
  store: typeof addRuns | typeof setRuns,
  page: number,
  cause: RefreshCause = 'asked',
): SagaGenerator<void> {
  try {
    const { data: workouts } = yield* call(Api.getHistoryWorkouts, page);
    handleApiError(workouts, 'unexpected_history');
    yield* put(store(workouts));
  } catch (error) {
    if (cause === 'runSaved') return;
    const alertType = cause === 'asked' ? undefined : TarvoAlertTypes.UNASKED;
    yield* put(actions.ui.handleError(error, 'unexpected_history', alertType));
  }
}
