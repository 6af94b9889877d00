import { buffers } from 'redux-saga';
import { actionChannel, call, fork, put, type SagaGenerator, select, take } from 'typed-redux-saga';
import { enabledFeatures } from '@/analytics/enabledFeatures';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { followReports } from '@/core/workflows/followReports';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { inbox } from '@/platform/inbox';
import { withTimeLimit } from '@/platform/withTimeLimit';
import type { InboxMessage } from '@/records/knowledge';

const { fetchMessages, setMessages } = actions.messages;

/**
 * Keeps a copy of the messages in the marketing service's inbox. The inbox is never read twice at the same time:
 * requests that come during one reading lead to a single other one after it.
 */
export function* messagesSagas() {
  if (!enabledFeatures.optimove || !inbox) return;
  const requests = yield* actionChannel([fetchMessages, actions.session.setSessionToken], buffers.sliding(1));
  yield* fork(watchMessageCenter);
  yield* put(fetchMessages());
  while (true) yield* call(untilSignedOut(handleFetchMessages), yield* take(requests));
}

const watchMessageCenter = followReports(
  (report: (change: undefined) => void) => {
    inbox?.setOnInboxUpdateHandler(() => report(undefined));
    return () => inbox?.setOnInboxUpdateHandler(() => {});
  },
  function* (): SagaGenerator<void> {
    yield* put(fetchMessages());
  },
);

function* handleFetchMessages(): SagaGenerator<void> {
  if (!inbox || !(yield* select(selectors.session.getSessionToken))) return;
  yield* put(actions.ui.setOnSync.messages());
  try {
    // With a time limit, because the next reading waits for this one.
    const items = yield* call(withTimeLimit<InboxMessage[]>, inbox.inAppGetInboxItems());
    yield* put(setMessages(items ?? []));
  } catch (error) {
    yield* put(actions.ui.handleError(error));
  } finally {
    yield* put(actions.ui.setOnSync.messages(false));
  }
}
