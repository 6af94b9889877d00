import { fork } from 'typed-redux-saga';
import { createFirstRunSaga } from './createFirstRunSaga';
import { firstRunScheduleSaga } from './firstRunScheduleSaga';
import { miscFirstRunSaga } from './miscFirstRunSaga';

/** The one run from which the plan is made. */
export function* firstRunSaga() {
  yield* fork(createFirstRunSaga);
  yield* fork(miscFirstRunSaga);
  yield* fork(firstRunScheduleSaga);
}
