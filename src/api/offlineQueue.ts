import type { UnknownAction } from '@reduxjs/toolkit';
import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { CachedNetworkAction } from '@/core/slices/networkSlice';
import { createRandomId } from '@/platform/randomId';
import { CriticalHandledError } from '@/utils/CriticalHandledError';
import { isManualError } from '@/utils/ManualError';
import { isConnectionLost, mayPassLater } from './mayPassLater';

/*
 * Work that must reach the server, whenever that becomes possible: a run recorded on the watch, a completed
 * first run. Wrap its worker where the action is taken:
 *
 *   yield* takeEvery(actions.appleWatch.completePlanRun, untilDone(saveRun, ({ payload }) => payload.planRun.uuid));
 *
 * The action goes into the stored queue (`network.cachedNetworkActions`) before anything else happens. From there
 * it is dispatched again, in its turn, as soon as there is internet: now, later, or after a restart. It leaves
 * the queue when the worker has returned. So a worker throws what goes wrong instead of dealing with it:
 *
 * - without an answer, the action keeps its place, and those behind it wait;
 * - a server at fault or too busy is asked again later, and the next action has its turn;
 * - what has been refused, or can't be done, is reported and leaves the queue: it would fail for ever.
 *
 * The action has to be plain data, and the work has to bear being done twice: an answer can get lost.
 *
 * `network.tryCacheAction` queues an action whose worker is not wrapped. Nobody can tell how that one ends, so it
 * leaves the queue as soon as it is dispatched.
 */
export function untilDone<Action extends UnknownAction>(
  worker: (action: Action) => SagaGenerator<unknown>,
  /** Two actions with the same uuid are the same work, and the later one counts. */
  getUuid?: (action: Action) => string | undefined,
) {
  return function* (action: Action) {
    const replay = replays.get(action);
    if (!replay) {
      const uuid = getUuid?.(action) || createRandomId();
      yield* put(actions.network.cacheAction({ action, uuid }));
      return;
    }
    let end: (outcome: Outcome) => void = () => {};
    replay.outcome = new Promise((resolve) => {
      end = resolve;
    });
    let outcome: Outcome = 'waits';
    try {
      yield* worker(action);
      outcome = 'done';
    } catch (error) {
      outcome = judge(error);
      if (outcome === 'done') yield* put(actions.ui.handleError(new CriticalHandledError(error)));
    } finally {
      end(outcome);
    }
  };
}

/** "offline": nothing else can be done either. */
type Outcome = 'done' | 'waits' | 'offline';

/** The replayed actions, each with the end of its work as soon as somebody has taken it up. */
const replays = new WeakMap<UnknownAction, { outcome?: Promise<Outcome> }>();

function judge(error: unknown): Outcome {
  if (isConnectionLost(error)) return 'offline';
  const isCancelled = isManualError(error) && error.isCancel;
  return isCancelled || mayPassLater(error) ? 'waits' : 'done';
}

/** Gives every queued action one turn, in their order. Returns whether any is left that can be tried again. */
export function* fireCachedRequests(): SagaGenerator<boolean> {
  yield* call(completeEntries);
  const tried = new Set<CachedNetworkAction>();
  while (yield* select(selectors.network.getNetworkStatus)) {
    const queue = yield* select(selectors.network.getCachedNetworkActions);
    const next = queue.find((entry) => !tried.has(entry));
    if (!next) return queue.length > 0;
    tried.add(next);
    const outcome = yield* call(fire, next);
    if (outcome === 'offline') return true;
    const isStillThere = (yield* select(selectors.network.getCachedNetworkActions)).includes(next);
    if (outcome === 'done' && isStillThere) yield* put(actions.network.removeCachedItem(next.uuid ?? ''));
  }
  return false;
}

function* fire({ action }: CachedNetworkAction): SagaGenerator<Outcome> {
  // The store has frozen what it holds, and workflows mark the actions that they pass on.
  const copy = { ...action };
  const replay: { outcome?: Promise<Outcome> } = {};
  replays.set(copy, replay);
  try {
    yield* put(copy);
  } catch (error) {
    // This version of the app can't read it any more.
    yield* put(actions.ui.handleError(new CriticalHandledError(error)));
  }
  const { outcome } = replay;
  return outcome ? yield* call(() => outcome) : 'done';
}

/** Earlier versions have stored entries without a uuid, by which an entry leaves, and bare actions. */
function* completeEntries() {
  const queue: (CachedNetworkAction | UnknownAction)[] = yield* select(
    selectors.network.getCachedNetworkActions,
  );
  if (queue.every(({ uuid }) => uuid)) return;
  yield* put(actions.network.clearCachedActions());
  for (const entry of queue) {
    const { action, uuid = createRandomId() } = isAction(entry) ? { action: entry } : entry;
    yield* put(actions.network.cacheAction({ action, uuid }));
  }
}

const isAction = (entry: CachedNetworkAction | UnknownAction): entry is UnknownAction => 'type' in entry;
