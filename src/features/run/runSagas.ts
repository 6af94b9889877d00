import { fork } from 'typed-redux-saga';
import { freeRunSaga } from './freeRun/freeRunSaga';
import { leavePostRunSaga } from './leavePostRunSaga';
import { processElevationSaga } from './processElevationSaga';
import { processPathSaga } from './processPathSaga';
import { runResultsSaga } from './runResultsSaga';
import { saveRunSaga } from './saveRunSaga';

/** A free run, and what becomes of every run once it has ended. */
export function* runSagas() {
  yield* fork(freeRunSaga);
  yield* fork(processElevationSaga);
  yield* fork(leavePostRunSaga);
  yield* fork(processPathSaga);
  yield* fork(saveRunSaga);
  yield* fork(runResultsSaga);
}
