import { buffers } from 'redux-saga';
import {
  actionChannel,
  call,
  delay,
  fork,
  put,
  race,
  type SagaGenerator,
  select,
  take,
  takeEvery,
  takeLatest,
  takeLeading,
} from 'typed-redux-saga';
import { enqueue, fireCachedRequests } from '@/api/offlineQueue';
import { queryClient } from '@/api/queryClient';
import { TarvoAlertTypes } from '@/constants/alerts';
import { BROWSER_CONFIG } from '@/constants/browser';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { followReports } from '@/core/workflows/followReports';
import { t } from '@/locales';
import { browser } from '@/platform/browser';
import { network, type Reachability } from '@/platform/network';
import { openUrlAsync } from '@/utils/urls';

const minute = 60_000;
const longestPause = 60 * minute;

/** Whether there is internet, the work that waits for it, and the links that leave the app. */
export function* networkSaga() {
  yield* takeEvery(actions.network.tryCacheAction, handleTryCacheAction);
  yield* takeLeading(actions.network.openBrowser, handleOpenBrowser);
  yield* takeLatest(actions.network.linkUrl, handleLinkUrl);
  yield* fork(workOffQueue);
  yield* fork(followReports(network.onReport, handleReport));
}

function* handleReport(isReachable: Reachability): SagaGenerator<void> {
  if (isReachable === (yield* select(selectors.network.getNetworkStatus))) return;
  yield* put(actions.network.setConnected(isReachable));
  if (!isReachable) return;
  yield* put(actions.ui.removeAlertWithType(TarvoAlertTypes.NETWORK));
  // Screens that stand there without their content get it now.
  queryClient.refetchQueries({ type: 'active', predicate: ({ state }) => state.status === 'error' });
}

/** A server can be out of reach while the internet is there, so what is left is tried again, ever more rarely. */
function* workOffQueue() {
  // The line can drop and come back while a request on it is still waiting. And whoever has just signed in, or comes
  // back to the app, has work that waited for them.
  const chances = yield* actionChannel(
    [actions.network.setConnected, actions.app.refreshHome],
    buffers.sliding(1),
  );
  let pause = minute;
  while (true) {
    const isAnyLeft = yield* call(fireCachedRequests);
    const { isTimeOver } = yield* race({
      isWorthwhile: take(chances),
      hasGrown: take(actions.network.cacheAction),
      ...(isAnyLeft && { isTimeOver: delay(pause) }),
    });
    pause = isTimeOver ? Math.min(2 * pause, longestPause) : minute;
  }
}

function* handleTryCacheAction({ payload }: ReturnType<typeof actions.network.tryCacheAction>) {
  const { action, uuid } = payload;
  const isReachable = yield* call(() => network.isReachable().catch(() => null));
  if (uuid) yield* put(actions.network.removeCachedItem(uuid));
  // The phone's own report can still be on its way, and until then the queue would send what can't be sent.
  yield* call(handleReport, isReachable);
  if (isReachable) yield* put(action);
  else yield* call(enqueue, action, uuid);
}

function* handleOpenBrowser({ payload }: ReturnType<typeof actions.network.openBrowser>) {
  const { url, onSuccess, onFailure = couldNotOpen() } = payload;
  if (!url) {
    yield* put(couldNotOpen());
    return;
  }
  try {
    if (yield* call(browser.isAvailable)) {
      yield* call(browser.close);
      yield* call(browser.open, url, BROWSER_CONFIG);
    } else {
      yield* call(openUrlAsync, url);
    }
    if (onSuccess) yield* put(onSuccess);
  } catch {
    yield* put(onFailure);
  }
}

function* handleLinkUrl({ payload: { url, error_key } }: ReturnType<typeof actions.network.linkUrl>) {
  try {
    if (url) yield* call(openUrlAsync, url, error_key);
    else yield* put(couldNotOpen());
  } catch (error) {
    yield* put(actions.ui.handleError(error));
  }
}

const couldNotOpen = () => actions.ui.addAlert({ title: t('account:couldNotOpenLink') });
