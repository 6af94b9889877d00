import { call, fork, put, type SagaGenerator, select } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { endingFailures } from '@/core/workflows/endingFailures';
import { watchLink } from '@/platform/watchLink';
import { readField } from '@/utils/readField';
import { AppleWatchEvents } from './AppleWatchEvents';
import { followWatch } from './followWatch';

const { setPaired, setInstalled, setReachable, updateAppContext } = actions.appleWatch;

/** Keeps in the store whether the watch is paired, has our app and can be reached. Also takes its messages. */
export function* appleWatchConnectivitySaga() {
  if (!watchLink) return;
  const { isPaired, isInstalled, isReachable } = watchLink;
  yield* fork(followWatch('paired', handlePaired));
  yield* fork(followWatch('installed', handleInstalled));
  yield* fork(followWatch('reachable', handleReachable));
  yield* fork(followWatch('message', handleMessage));
  yield* fork(endingFailures(readState), isPaired, setPaired);
  yield* fork(endingFailures(readState), isInstalled, setInstalled);
  yield* fork(endingFailures(readState), isReachable, setReachable);
}

type StoreFlag = typeof setPaired | typeof setInstalled | typeof setReachable;

/** Stores how the watch is when the app starts. That is no change, so it isn't reported. */
function* readState(read: () => Promise<boolean>, store: StoreFlag): SagaGenerator<void> {
  yield* put(store(yield* call(read)));
}

function* handlePaired(isPaired: boolean): SagaGenerator<void> {
  const wasPaired = yield* select(selectors.appleWatch.isPaired);
  yield* put(setPaired(isPaired));
  if (isPaired && !wasPaired) Analytics.maybeLogCustomEvent(AnalyticsEvents.AW_PAIRED);
}

function* handleInstalled(isInstalled: boolean): SagaGenerator<void> {
  const wasInstalled = yield* select(selectors.appleWatch.isInstalled);
  yield* put(setInstalled(isInstalled));
  if (!isInstalled || wasInstalled) return;
  yield* put(updateAppContext());
  Analytics.maybeLogCustomEvent(AnalyticsEvents.AW_INSTALLED);
}

function* handleReachable(isReachable: boolean): SagaGenerator<void> {
  if (isReachable) yield* put(updateAppContext());
  yield* put(setReachable(isReachable));
}

function* handleMessage(message: unknown): SagaGenerator<void> {
  if (readField(message, 'event') === AppleWatchEvents.OPEN_SETUP) {
    yield* put(actions.appleWatch.checkForSetupDialog(true));
  }
}
