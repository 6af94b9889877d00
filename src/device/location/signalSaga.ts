import { call, delay, put, race, takeLatest } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { tracker } from '@/platform/tracker';
import { createTarvoLocation } from '@/utils/run/locations';

const patience = 15_000;

/** Finds out where somebody is while they aren't running. */
export function* signalSaga() {
  yield* takeLatest(actions.location.fetchLocation, handleFetchLocation);
}

function* handleFetchLocation() {
  try {
    const { fix } = yield* race({ fix: call(tracker.getCurrentPosition), isTooLate: delay(patience) });
    if (fix) yield* put(actions.location.setFetchedLocation(createTarvoLocation(fix)));
  } catch {
    // The position found last is still the best one.
  }
}
