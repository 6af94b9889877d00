import { fork } from 'typed-redux-saga';
import { miscStreakSaga } from './miscStreakSaga';
import { refreshStreakSaga } from './refreshStreakSaga';
import { streakActionsSaga } from './streakActionsSaga';

/** The runs in a row: what the server counts, what follows from a saved run, and the goals. */
export function* streaksSaga() {
  yield* fork(refreshStreakSaga);
  yield* fork(miscStreakSaga);
  yield* fork(streakActionsSaga);
}
