import type { UnknownAction } from '@reduxjs/toolkit';
import { buffers } from 'redux-saga';
import {
  actionChannel,
  call,
  delay,
  put,
  race,
  type SagaGenerator,
  select,
  take,
  takeEvery,
} from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { CachedNetworkAction } from '@/core/slices/networkSlice';
import { createRandomId } from '@/platform/randomId';
import { CriticalHandledError } from '@/utils/CriticalHandledError';
import { isRecent } from '@/utils/isRecent';
import { ManualError } from '@/utils/ManualError';
import { markPerson } from '@/utils/markPerson';
import { mayPassLater } from './mayPassLater';

/*
 * For work that must reach the server, now or whenever that is possible: saving a run from the watch, ticking off a day.
 * A workflow names the worker for such an action as others do with `takeEvery`:
 *
 *   yield* takeUntilDone(actions.run.savePreparedWorkout, saveRun, {
 *     getUuid: ({ payload }) => payload.results.pathId,
 *     failure: 'unexpected_save_run',
 *   });
 *
 * An action that is dispatched goes into a stored queue (`network.cachedNetworkActions`) first, in the same write as
 * whatever else the press has changed. As soon as there is internet, be it now, later or after a restart, the worker is
 * called with each action in turn. When it returns, the action leaves the queue. So a worker doesn't catch its errors:
 *
 * - If no answer comes, or the server is at fault or too busy, the action is tried again after a minute, then after two,
 *   four and so on, up to ten minutes. A proxy may never let the points of a long run through: they must not be sent
 *   again each time that somebody opens the app, and the next run must not wait for them. So what was tried least goes
 *   first.
 * - If the server refuses it, or it can't be done, that is reported, and the action leaves the queue: it would fail for
 *   ever. With `isPrecious` it stays and is tried again later, but reported only once: a server can be wrong for a day.
 *   After twenty refusals, it is tried once a day, and with each new connection.
 *
 * `isAwaited` is for work that somebody waits for. The worker is called at once, even if the queue is busy, or the phone
 * believes that there is no internet. Only if that fails does the action wait for its turn, which comes with each return
 * to the app, and each minute. It is never sent twice at the same time.
 *
 * The action has to be plain data, because it is stored. Its work must do no harm if it is done twice, because an answer
 * can get lost. What the worker puts into the store right before it returns is stored in the same write that takes the
 * action out of the queue.
 *
 * `network.tryCacheAction` queues an action that has no worker here. It is dispatched in its turn and leaves the queue
 * at once, because nobody can tell how it ends.
 */
export function* takeUntilDone<Action extends UnknownAction>(
  { type, match }: { type: string; match: (action: unknown) => action is Action },
  worker: (action: Action) => SagaGenerator<unknown>,
  { getUuid, failure, isAwaited = false, isPrecious = false }: QueueOptions<Action> = {},
) {
  workers.set(type, {
    *worker(action) {
      if (match(action)) yield* worker(action);
    },
    failure,
    isAwaited,
    isPrecious,
  });
  yield* takeEvery(match, function* (action: Action) {
    yield* call(enqueue, action, getUuid?.(action));
  });
}

interface QueueOptions<Action> {
  /** Two actions with the same uuid are the same work, and the later one counts. */
  getUuid?: (action: Action) => string;
  /** The key among the "exceptions" texts with which people are told that the work was refused. */
  failure?: string;
  isAwaited?: boolean;
  isPrecious?: boolean;
}

interface QueuedWorker extends Pick<QueueOptions<UnknownAction>, 'failure' | 'isAwaited' | 'isPrecious'> {
  worker: (action: UnknownAction) => SagaGenerator<unknown>;
}

/** By the type of their action. */
const workers = new Map<string, QueuedWorker>();

export function* enqueue(action: UnknownAction, uuid = createRandomId()): SagaGenerator<void> {
  yield* put(actions.network.cacheAction({ action, uuid, owner: yield* call(findOwner) }));
}

function* findOwner() {
  const code = yield* select(selectors.user.getCode);
  if (code) return markPerson(code);
  const isSignedIn = yield* select(selectors.session.getSessionToken);
  // Somebody may be signed in whose profile hasn't come yet. Their work gets no owner.
  return isSignedIn ? undefined : yield* select(selectors.network.getLastPerson);
}

const minute = 60_000;
const longestPause = 10 * minute;
const day = 24 * 60 * minute;
/** After so many refusals by the server, an action is only tried once a day. */
const hopeless = 20;

/** Sends what is in the queue, and looks each minute whether something else has paused long enough. */
export function* workOffQueue() {
  // These go into a channel, because they may come while a request is still waiting for its answer.
  const chances = yield* actionChannel(
    [actions.network.setConnected, actions.app.refreshHome],
    buffers.sliding(1),
  );
  const underWay = new Set<string>();
  yield* takeEvery(actions.network.cacheAction, function* ({ payload: { action, uuid } }) {
    if (workers.get(action.type)?.isAwaited) yield* call(fireCachedRequests, underWay, uuid);
  });
  while (true) {
    yield* call(fireCachedRequests, underWay);
    yield* race([take(chances), take(actions.network.cacheAction), delay(minute)]);
  }
}

/** Whether it has paused long enough. That doubles with each try. */
const isDue = ({ action, tries = 0, triedAt, refusals = 0 }: CachedNetworkAction) =>
  workers.get(action.type)?.isAwaited ||
  !isRecent(triedAt, refusals < hopeless ? Math.min(minute * 2 ** (tries - 1), longestPause) : day);

/** Tries each queued action that is due once. With `awaited`, tries only the action that has this uuid. */
function* fireCachedRequests(underWay: Set<string>, awaited?: string): SagaGenerator<void> {
  const tried = new Set<UnknownAction>();
  while (awaited || (yield* select(selectors.network.getNetworkStatus))) {
    const queue = yield* select(selectors.network.getCachedNetworkActions);
    const sender = yield* call(findSender);
    const [next] = queue
      .filter(
        (entry) =>
          !tried.has(entry.action) &&
          !underWay.has(entry.uuid) &&
          (!awaited || entry.uuid === awaited) &&
          (!entry.owner || entry.owner === sender) &&
          isDue(entry),
      )
      .sort((one, other) => (one.tries ?? 0) - (other.tries ?? 0));
    if (!next) return;
    const { action, uuid } = next;
    tried.add(action);
    underWay.add(uuid);
    yield* put(actions.network.noteTry(uuid));
    const outcome = yield* call(fire, next);
    underWay.delete(uuid);
    // If the same work was queued again meanwhile, a new action has taken this one's place. That one stays, and is
    // tried next.
    const entries = yield* select(selectors.network.getCachedNetworkActions);
    const isStillThere = entries.some((entry) => entry.action === action);
    if (outcome === 'done' && isStillThere) yield* put(actions.network.removeCachedItem(uuid));
  }
}

/**
 * The person in whose name requests are sent. Undefined during a sign-in: requests carry the new token by then, but the
 * phone may still hold the profile of the last person.
 */
function* findSender() {
  const isSignedIn = yield* select(selectors.session.getSessionToken);
  const code = yield* select(selectors.user.getCode);
  return isSignedIn && code ? markPerson(code) : undefined;
}

/** "waits": try it again later. */
type Outcome = 'done' | 'waits';

function* fire({ action, uuid, isRefused }: CachedNetworkAction): SagaGenerator<Outcome> {
  const { worker, failure, isPrecious } = workers.get(action.type) ?? {};
  try {
    if (worker) yield* call(worker, action);
    // A copy, because `put` marks each action that it dispatches, and actions from the store are frozen.
    else yield* put({ ...action });
    return 'done';
  } catch (error) {
    if (mayPassLater(error)) return 'waits';
    if (!isRefused) {
      const refusal = failure ? new ManualError(failure, false, { cause: error }) : error;
      const queuedId = isPrecious ? uuid : undefined;
      yield* put(actions.ui.handleError(new CriticalHandledError(refusal), undefined, undefined, queuedId));
    }
    if (!isPrecious) return 'done';
    yield* put(actions.network.markRefused(uuid));
    return 'waits';
  }
}
