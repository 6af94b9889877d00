import type { UnknownAction } from '@reduxjs/toolkit';
import { call, put, type SagaGenerator, select, takeEvery } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { CachedNetworkAction } from '@/core/slices/networkSlice';
import { createRandomId } from '@/platform/randomId';
import { CriticalHandledError } from '@/utils/CriticalHandledError';
import { isManualError } from '@/utils/ManualError';
import { isConnectionLost, mayPassLater } from './mayPassLater';

/*
 * Work that must reach the server, whenever that becomes possible: a run recorded on the watch, a completed
 * first run. Its worker is named where other workflows say `takeEvery`:
 *
 *   yield* takeUntilDone(actions.run.savePreparedWorkout, saveRun, ({ payload }) => payload.results.pathId);
 *
 * The action goes into the stored queue (`network.cachedNetworkActions`) before anything else happens. From there
 * the worker gets it, in its turn, as soon as there is internet: now, later, or after a restart. It leaves the queue
 * when the worker has returned. So a worker throws what goes wrong instead of dealing with it:
 *
 * - without an answer, the action keeps its place, and those behind it wait;
 * - a server at fault or too busy is asked again later, and the next action has its turn;
 * - what has been refused, or can't be done, is reported and leaves the queue: it would fail for ever.
 *
 * The action has to be plain data, and the work has to bear being done twice: an answer can get lost.
 *
 * `network.tryCacheAction` queues an action that has no such worker. Nobody can tell how that one ends, so it is
 * dispatched in its turn, and leaves the queue.
 */
export function* takeUntilDone<Action extends UnknownAction>(
  { type, match }: { type: string; match: (action: unknown) => action is Action },
  worker: (action: Action) => SagaGenerator<unknown>,
  /** Two actions with the same uuid are the same work, and the later one counts. */
  getUuid: (action: Action) => string | undefined = () => undefined,
) {
  workers.set(type, function* (action) {
    if (match(action)) yield* worker(action);
  });
  yield* takeEvery(match, function* (action: Action) {
    yield* call(enqueue, action, getUuid(action));
  });
}

/** By the type of the action that each does the work of. */
const workers = new Map<string, (action: UnknownAction) => SagaGenerator<unknown>>();

export function* enqueue(action: UnknownAction, uuid = createRandomId()): SagaGenerator<void> {
  yield* put(actions.network.cacheAction({ action, uuid, owner: yield* call(findOwner) }));
}

function* findOwner() {
  const code = yield* select(selectors.user.getCode);
  const isSignedIn = yield* select(selectors.session.getSessionToken);
  // The profile of whoever is signed in may not be there yet.
  return code || isSignedIn ? code : yield* select(selectors.network.getLastPerson);
}

/** Gives every queued action one turn, in their order. Returns whether any is left that can be tried again. */
export function* fireCachedRequests(): SagaGenerator<boolean> {
  yield* call(completeEntries);
  const tried = new Set<CachedNetworkAction>();
  while (yield* select(selectors.network.getNetworkStatus)) {
    const queue = yield* select(selectors.network.getCachedNetworkActions);
    const sender = yield* call(findSender);
    const next = queue.find((entry) => !tried.has(entry) && (!entry.owner || entry.owner === sender));
    if (!next) return queue.length > 0;
    tried.add(next);
    const outcome = yield* call(fire, next.action);
    if (outcome === 'offline') return true;
    const isStillThere = (yield* select(selectors.network.getCachedNetworkActions)).includes(next);
    if (outcome === 'done' && isStillThere) yield* put(actions.network.removeCachedItem(next.uuid ?? ''));
  }
  return false;
}

/**
 * The person in whose name calls go out. During a sign-in nobody: they carry the new token already, while the phone
 * may still hold somebody else.
 */
function* findSender() {
  const isSignedIn = yield* select(selectors.session.getSessionToken);
  return isSignedIn ? yield* select(selectors.user.getCode) : undefined;
}

/** "offline": nothing else can be done either. */
type Outcome = 'done' | 'waits' | 'offline';

function* fire(action: UnknownAction): SagaGenerator<Outcome> {
  const worker = workers.get(action.type);
  try {
    if (worker) yield* call(worker, action);
    // The store has frozen what it holds, and workflows mark the actions that they pass on.
    else yield* put({ ...action });
    return 'done';
  } catch (error) {
    const outcome = judge(error);
    if (outcome === 'done') yield* put(actions.ui.handleError(new CriticalHandledError(error)));
    return outcome;
  }
}

function judge(error: unknown): Outcome {
  if (isConnectionLost(error)) return 'offline';
  const isCancelled = isManualError(error) && error.isCancel;
  return isCancelled || mayPassLater(error) ? 'waits' : 'done';
}

/** Earlier versions have stored entries without a uuid, by which an entry leaves, and bare actions. */
function* completeEntries() {
  const queue: (CachedNetworkAction | UnknownAction)[] = yield* select(
    selectors.network.getCachedNetworkActions,
  );
  if (queue.every(({ uuid }) => uuid)) return;
  yield* put(actions.network.clearCachedActions());
  for (const entry of queue) {
    const { action, uuid = createRandomId(), owner } = isAction(entry) ? { action: entry } : entry;
    yield* put(actions.network.cacheAction({ action, uuid, owner }));
  }
}

const isAction = (entry: CachedNetworkAction | UnknownAction): entry is UnknownAction => 'type' in entry;
