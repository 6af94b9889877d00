import { Platform } from 'react-native';
import { fork } from 'typed-redux-saga';
import { appleWatchConnectivitySaga } from './appleWatchConnectivitySaga';
import { appleWatchContextSaga } from './appleWatchContextSaga';
import { appleWatchSaveWorkoutSaga } from './appleWatchSaveWorkoutSaga';

/** The app on the watch: whether it is there, what it is told, and the runs that it has recorded. */
export function* appleWatchSaga() {
  if (Platform.OS !== 'ios') return;
  yield* fork(appleWatchContextSaga);
  yield* fork(appleWatchSaveWorkoutSaga);
  yield* fork(appleWatchConnectivitySaga);
}
