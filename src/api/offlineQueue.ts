import { isAction, type UnknownAction } from '@reduxjs/toolkit';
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
import { ManualError } from '@/utils/ManualError';
import { markPerson } from '@/utils/markPerson';
import { isConnectionLost, mayPassLater } from './mayPassLater';

/*
 * The road of all work that must reach the server, whenever that becomes possible: a run recorded on the watch, a day
 * that was ticked off. Its worker is named where other workflows say `takeEvery`:
 *
 *   yield* takeUntilDone(actions.run.savePreparedWorkout, saveRun, {
 *     getUuid: ({ payload }) => payload.results.pathId,
 *     failure: 'unexpected_save_run',
 *   });
 *
 * The action goes into the stored queue (`network.cachedNetworkActions`) before anything else happens, and in the same
 * moment as whatever else follows from the press. From there the worker gets it, in its turn, as soon as there is
 * internet: now, later, or after a restart. It leaves the queue when the worker has returned. So a worker throws what
 * goes wrong instead of dealing with it:
 *
 * - without an answer, the action keeps its place, and those behind it wait;
 * - a server at fault or too busy is asked again later, and the next action has its turn;
 * - what has been refused, or can't be done, is reported and leaves the queue: it would fail for ever.
 *
 * With `isAwaited`, for what somebody waits for, the worker gets the action at once, whatever the queue is doing and the
 * phone believes of its connection. Only if that fails does the action wait for its turn. Either way it is sent by one
 * of the two at a time.
 *
 * The action has to be plain data, and the work has to bear being done twice: an answer can get lost. What the worker
 * puts into the store right before it returns is stored together with the end of the action.
 *
 * `network.tryCacheAction` queues an action that has no such worker. Nobody can tell how that one ends, so it is
 * dispatched in its turn, and leaves the queue.
 */
export function* takeUntilDone<Action extends UnknownAction>(
  { type, match }: { type: string; match: (action: unknown) => action is Action },
  worker: (action: Action) => SagaGenerator<unknown>,
  { getUuid, failure, isAwaited = false }: Road<Action> = {},
) {
  works.set(type, {
    *worker(action) {
      if (match(action)) yield* worker(action);
    },
    failure,
    isAwaited,
  });
  yield* takeEvery(match, function* (action: Action) {
    yield* call(enqueue, action, getUuid?.(action));
  });
}

interface Road<Action> {
  /** Two actions with the same uuid are the same work, and the later one counts. */
  getUuid?: (action: Action) => string;
  /** The key among the "exceptions" texts with which people are told that the work was refused. */
  failure?: string;
  isAwaited?: boolean;
}

interface Work extends Pick<Road<UnknownAction>, 'failure' | 'isAwaited'> {
  worker: (action: UnknownAction) => SagaGenerator<unknown>;
}

/** By the type of the action that each is done for. */
const works = new Map<string, Work>();

export function* enqueue(action: UnknownAction, uuid = createRandomId()): SagaGenerator<void> {
  yield* put(actions.network.cacheAction({ action, uuid, owner: yield* call(findOwner) }));
}

function* findOwner() {
  const code = yield* select(selectors.user.getCode);
  if (code) return markPerson(code);
  const isSignedIn = yield* select(selectors.session.getSessionToken);
  // The profile of whoever is signed in may not be there yet.
  return isSignedIn ? undefined : yield* select(selectors.network.getLastPerson);
}

const minute = 60_000;
const longestPause = 60 * minute;

/** A server can be out of reach while the internet is there, so what is left is tried again, ever more rarely. */
export function* workOffQueue() {
  // The connection can drop and come back while a request on it is still waiting. And whoever has just signed in, or
  // comes back to the app, has work that waited for them.
  const chances = yield* actionChannel(
    [actions.network.setConnected, actions.app.refreshHome],
    buffers.sliding(1),
  );
  const underWay = new Set<string>();
  yield* takeEvery(actions.network.cacheAction, function* ({ payload: { action, uuid } }) {
    if (uuid && works.get(action.type)?.isAwaited) yield* call(fireCachedRequests, underWay, uuid);
  });
  let pause = minute;
  while (true) {
    const isAnyLeft = yield* call(fireCachedRequests, underWay);
    const { isTimeOver } = yield* race({
      isWorthwhile: take(chances),
      hasGrown: take(actions.network.cacheAction),
      ...(isAnyLeft && { isTimeOver: delay(pause) }),
    });
    pause = isTimeOver ? Math.min(2 * pause, longestPause) : minute;
  }
}

/**
 * Gives every queued action one turn, in their order, or the one with the uuid alone. Returns whether any is left that
 * can be tried again.
 */
function* fireCachedRequests(underWay: Set<string>, awaited?: string): SagaGenerator<boolean> {
  yield* call(repairQueue);
  const tried = new Set<CachedNetworkAction>();
  while (awaited || (yield* select(selectors.network.getNetworkStatus))) {
    const queue = yield* select(selectors.network.getCachedNetworkActions);
    const sender = yield* call(findSender);
    const next = queue.find(
      (entry) =>
        !tried.has(entry) &&
        !underWay.has(entry.uuid ?? '') &&
        (!awaited || entry.uuid === awaited) &&
        (!entry.owner || entry.owner === sender),
    );
    if (!next) return queue.length > 0;
    const { action, uuid = '' } = next;
    tried.add(next);
    underWay.add(uuid);
    const outcome = yield* call(fire, action);
    underWay.delete(uuid);
    if (outcome === 'offline') return true;
    // Offered again meanwhile, it is another entry, which gets a turn of its own.
    const isStillThere = (yield* select(selectors.network.getCachedNetworkActions)).includes(next);
    if (outcome === 'done' && isStillThere) yield* put(actions.network.removeCachedItem(uuid));
  }
  return false;
}

/**
 * The person in whose name calls go out. During a sign-in nobody: they carry the new token already, while the phone
 * may still hold somebody else.
 */
function* findSender() {
  const isSignedIn = yield* select(selectors.session.getSessionToken);
  const code = yield* select(selectors.user.getCode);
  return isSignedIn && code ? markPerson(code) : undefined;
}

/** "offline": nothing else can be done either. */
type Outcome = 'done' | 'waits' | 'offline';

function* fire(action: UnknownAction): SagaGenerator<Outcome> {
  const work = works.get(action.type);
  try {
    if (work) yield* call(work.worker, action);
    // The store has frozen what it holds, and workflows mark the actions that they pass on.
    else yield* put({ ...action });
    return 'done';
  } catch (error) {
    const outcome = judge(error);
    if (outcome === 'done') {
      const refusal = work?.failure ? new ManualError(work.failure, false, { cause: error }) : error;
      yield* put(actions.ui.handleError(new CriticalHandledError(refusal)));
    }
    return outcome;
  }
}

function judge(error: unknown): Outcome {
  if (isConnectionLost(error)) return 'offline';
  return mayPassLater(error) ? 'waits' : 'done';
}

/** A damaged entry costs itself alone. */
function* repairQueue() {
  const queue: unknown[] = yield* select(selectors.network.getCachedNetworkActions);
  const repaired = queue.flatMap(repairEntry);
  if (queue.every((entry, index) => entry === repaired[index])) return;
  yield* put(actions.network.setCachedActions(repaired));
  const lost = queue.length - repaired.length;
  if (lost > 0) yield* put(actions.app.tryLogHandledCriticalError(new Error(`${lost} damaged in the queue`)));
}

/** Earlier versions have stored entries without a uuid, by which an entry leaves, and bare actions. */
function repairEntry(stored: unknown): CachedNetworkAction[] {
  const entry = (isAction(stored) ? { action: stored } : stored) as CachedNetworkAction | null;
  if (!isAction(entry?.action)) return [];
  const type = earlierTypes[entry.action.type];
  if (entry.uuid && !type) return [entry];
  const action = type ? { ...entry.action, type } : entry.action;
  return [{ ...entry, action, uuid: entry.uuid ?? createRandomId() }];
}

/** They also had other names for some of the work. */
const earlierTypes: Record<string, string | undefined> = {
  'workoutsPlan/sendStatusLater': actions.workoutsPlan.updateStatus.type,
  'workoutsPlan/sendAssessmentLater': actions.workoutsPlan.sendAssessment.type,
};
