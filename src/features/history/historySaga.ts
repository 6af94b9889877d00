import { call, put, race, type SagaGenerator, select, take, takeLatest } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import type { HistoryWorkoutItem } from '@/records/history';
import { handleApiError } from '@/utils/handleApiError';

const { fetchHistoryRuns, refreshHistoryRuns } = actions.history;

/**
 * Brings the past workouts, page by page. A refresh begins the list anew and ends the loading of a further page, which
 * would leave a gap in it; no page is asked for until the refresh is done.
 */
export function* historySaga() {
  yield* takeLatest(refreshHistoryRuns, untilSignedOut(handleRefresh));
  yield* takeLatest(fetchHistoryRuns, untilSignedOut(handleFetchMore));
}

function* handleRefresh(): SagaGenerator<void> {
  yield* put(actions.ui.setOnSync.history());
  try {
    yield* put(actions.history.setRuns(yield* call(fetchPage)));
  } catch (error) {
    yield* put(actions.ui.handleError(error, 'unexpected_history'));
  } finally {
    yield* put(actions.ui.setOnSync.history(false));
  }
}

function* handleFetchMore(): SagaGenerator<void> {
  if ((yield* select(selectors.ui.getOnSync.history)).loading) return;
  yield* race([call(fetchMore), take(refreshHistoryRuns)]);
}

function* fetchMore(): SagaGenerator<void> {
  yield* put(actions.ui.setOnSync.history(true, { type: 'onEnd' }));
  try {
    const page = yield* select(selectors.history.getPage);
    yield* put(actions.history.addRuns(yield* call(fetchPage, page)));
  } catch (error) {
    yield* put(actions.ui.handleError(error, 'unexpected_history'));
  } finally {
    // A refresh that has ended this has the flag by now.
    const { metadata } = yield* select(selectors.ui.getOnSync.history);
    if (metadata.type === 'onEnd') yield* put(actions.ui.setOnSync.history(false));
  }
}

function* fetchPage(page?: number): SagaGenerator<HistoryWorkoutItem[]> {
  const { data: workouts } = yield* call(Api.getHistoryWorkouts, page);
  handleApiError(workouts, 'unexpected_history');
  return workouts;
}
