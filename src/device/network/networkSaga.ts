import {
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
} from 'typed-redux-saga';
import { enqueue, workOffQueue } from '@/api/offlineQueue';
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

/** Whether there is internet, the work that waits for it, and the links that leave the app. */
export function* networkSaga() {
  yield* takeEvery(actions.network.tryCacheAction, handleTryCacheAction);
  yield* fork(openLinks);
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

function* handleTryCacheAction({ payload }: ReturnType<typeof actions.network.tryCacheAction>) {
  const { action, uuid } = payload;
  const isReachable = yield* call(() => network.isReachable().catch(() => null));
  if (uuid) yield* put(actions.network.removeCachedItem(uuid));
  // The phone may report a lost connection only later. Until the store knows of it, the queue would try to send without
  // internet.
  yield* call(handleReport, isReachable);
  if (isReachable) yield* put(action);
  else yield* call(enqueue, action, uuid);
}

/** One after the other, so that a double press opens one page. */
function* openLinks(): SagaGenerator<never> {
  let link = yield* take(actions.network.openBrowser);
  while (true) {
    const { next } = yield* race({ isClosed: call(handleOpenBrowser, link), next: call(takeLaterLink) });
    link = next ?? (yield* take(actions.network.openBrowser));
  }
}

/**
 * An iPhone doesn't say when a page could not be opened. But nobody can press a link under an open page, so after a
 * second the next press means that there is none.
 */
function* takeLaterLink() {
  yield* delay(1000);
  return yield* take(actions.network.openBrowser);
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
