import { call, put, race, type SagaGenerator, select, take, takeLatest, takeLeading } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { handleApiError } from '@/utils/handleApiError';

const { addRuns, fetchHistoryRuns, refreshHistoryRuns, setRuns } = actions.history;

/** Brings the past workouts, page by page. Between two pages of the same list no refresh may lie, or there is a gap. */
export function* historySaga() {
  yield* takeLatest(refreshHistoryRuns, untilSignedOut(handleRefresh));
  yield* takeLeading(fetchHistoryRuns, untilSignedOut(handleFetchMore));
}

function* handleRefresh(): SagaGenerator<void> {
  yield* put(actions.ui.setOnSync.history());
  try {
    yield* call(fetchPage, setRuns);
  } finally {
    yield* put(actions.ui.setOnSync.history(false));
  }
}

function* handleFetchMore(): SagaGenerator<void> {
  if ((yield* select(selectors.ui.getOnSync.history)).loading) return;
  let isOvertaken = false;
  yield* put(actions.ui.setOnSync.history(true, { type: 'onEnd' }));
  try {
    const page = yield* select(selectors.history.getPage);
    const { refresh } = yield* race({
      isDone: call(fetchPage, addRuns, page),
      refresh: take(refreshHistoryRuns),
    });
    isOvertaken = refresh !== undefined;
  } finally {
    // The refresh has a use for the flag itself.
    if (!isOvertaken) yield* put(actions.ui.setOnSync.history(false));
  }
}

function* fetchPage(store: typeof addRuns | typeof setRuns, page?: number): SagaGenerator<void> {
  try {
    const { data: workouts } = yield* call(Api.getHistoryWorkouts, page);
    handleApiError(workouts, 'unexpected_history');
    yield* put(store(workouts));
  } catch (error) {
    yield* put(actions.ui.handleError(error, 'unexpected_history'));
  }
}
