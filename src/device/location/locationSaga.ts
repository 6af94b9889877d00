import { fork } from 'typed-redux-saga';
import { locationProviderSaga } from './locationProviderSaga';
import { locationUpdatesSaga } from './locationUpdatesSaga';
import { runServiceSaga } from './runServiceSaga';
import { signalSaga } from './signalSaga';
import { trackableSaga } from './trackableSaga';
import { trackingLifecycleSaga } from './trackingLifecycleSaga';

/** Measures the runner's way, and keeps the phone awake for it. */
export function* locationSaga() {
  yield* fork(runServiceSaga);
  yield* fork(signalSaga);
  yield* fork(trackingLifecycleSaga);
  yield* fork(locationProviderSaga);
  yield* fork(locationUpdatesSaga);
  yield* fork(trackableSaga);
}
