import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { QueryObserver } from '@tanstack/react-query';
import { call, fork, take } from 'typed-redux-saga';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { apiClient, changeBaseUrl } from '@/api/apiClient';
import { takeUntilDone } from '@/api/offlineQueue';
import { queryClient } from '@/api/queryClient';
import { configStore } from '@/app/store';
import { TarvoAlertTypes } from '@/constants/alerts';
import { actions } from '@/core/actions';
import { entryName } from '@/core/persistence/entry';
import { browser } from '@/platform/browser';
import { startBackend } from '../../../server/testing/startBackend';
import { phoneLinks } from '../../../test/phone/links';
import { phoneNetwork } from '../../../test/phone/network';
import { phoneStorage } from '../../../test/phone/storage';
import { networkSaga } from './networkSaga';

const save = createAction('SAVE', (name: string, points?: object[]) => ({ payload: { name, points } }));
const saveRun = createAction('SAVE_RUN', (name: string) => ({ payload: { name } }));
const saveNow = createAction('SAVE_NOW', (name: string, uuid = name) => ({ payload: { name, uuid } }));
let dispatched: UnknownAction[] = [];

/** Only the workflow under test, and some that give it work. */
vi.mock('@/app/rootSaga', () => ({
  *rootSaga() {
    yield* fork(function* () {
      while (true) dispatched.push(yield* take('*'));
    });
    yield* take(actions.app.rehydrate);
    yield* fork(networkSaga);
    yield* takeUntilDone(save, sendToBackend, { getUuid: ({ payload }) => payload.name });
    yield* takeUntilDone(saveRun, sendToBackend, {
      getUuid: ({ payload }) => payload.name,
      isPrecious: true,
    });
    yield* takeUntilDone(saveNow, sendToBackend, {
      getUuid: ({ payload }) => payload.uuid,
      isAwaited: true,
      failure: 'unexpected',
    });
  },
}));

function* sendToBackend({ payload: { name } }: { payload: { name: string } }) {
  yield* call(apiClient.post, '/api/save', { name }, { needsAuth: false });
}

let backend: Awaited<ReturnType<typeof startBackend>>;
let saved: string[] = [];
beforeAll(async () => {
  backend = await startBackend();
  backend.app.post('/api/save', async (c) => {
    const { name } = await c.req.json();
    if (name === 'bad') return c.json({ error_message: 'No such run' }, 400);
    saved.push(name);
    return c.json({ success: true });
  });
  changeBaseUrl(backend.url);
});
afterAll(() => backend.close());

/** Resolves when the app that was started last has stored everything. */
let isStored = async () => {};

/** Starts the app with what is stored on the phone. */
async function start() {
  const { store, whenRestored, whenStored } = configStore();
  isStored = whenStored;
  await whenRestored;
  const getQueue = () =>
    store
      .getState()
      .network.cachedNetworkActions.map(({ action }) => Object(action.payload).name ?? action.type);
  return { ...store, whenStored, getQueue };
}

/** Leaves these entries in the queue for the next start. */
function store(...cachedNetworkActions: unknown[]) {
  const text = JSON.stringify({ state: { cachedNetworkActions } });
  phoneStorage.reset([{ entry: entryName('network'), number: 0, text }]);
}

beforeEach(() => {
  phoneStorage.reset();
  phoneLinks.reset();
  phoneNetwork.reset(false);
  saved = [];
  dispatched = [];
});
afterEach(async () => {
  // The app lives on. It must not send anything later, or write into the storage of the next one.
  phoneNetwork.report(false);
  await isStored();
  vi.restoreAllMocks();
  backend.context.faults.clear();
});

describe('work that waits for the internet', () => {
  it('is done in order, each once, even if the connection is lost and the app restarted', async () => {
    const first = await start();
    for (const name of ['a', 'b', 'a']) first.dispatch(save(name));
    expect(first.getQueue()).toEqual(['a', 'b']);
    phoneNetwork.report(true);
    await vi.waitFor(() => expect(first.getQueue()).toEqual([]));

    backend.context.faults.add({ path: '/api/save', lost: 'request' });
    const asked = vi.spyOn(backend.context.faults, 'take');
    for (const name of ['c', 'd']) first.dispatch(save(name));
    await vi.waitFor(() => expect(asked).toHaveBeenCalledTimes(2));
    await first.whenStored();
    phoneNetwork.reset(false);
    backend.context.faults.clear();

    const second = await start();
    expect(second.getQueue()).toEqual(['c', 'd']);
    phoneNetwork.report(true);
    await vi.waitFor(() => expect(second.getQueue()).toEqual([]));
    expect(saved).toEqual(['a', 'b', 'c', 'd']);
    expect(asked).toHaveBeenCalledTimes(4);
  });

  it.each([
    ['the server fails on it', { status: 503 }],
    ['it gets no answer', { lost: 'request' }],
  ] as const)('does not hold up the rest when %s, or when the server refuses it', async (_, fault) => {
    const { getQueue, dispatch } = await start();
    backend.context.faults.add({ path: '/api/save', times: 1, ...fault });
    for (const name of ['later', 'bad', 'good']) dispatch(save(name));
    phoneNetwork.report(true);
    await vi.waitFor(() => expect(getQueue()).toEqual(['later']));
    expect(saved).toEqual(['good']);
    expect(dispatched.filter(actions.ui.handleError.match)).toMatchObject([
      { payload: { error: { message: 'No such run' } } },
    ]);
    // When the connection comes back, the work that has failed is tried again.
    phoneNetwork.report(null);
    phoneNetwork.report(true);
    await vi.waitFor(() => expect(getQueue()).toEqual([]));
    expect(saved).toEqual(['good', 'later']);
  });

  it('keeps its place if it is precious, and is reported once after each sign-in, however often the server refuses it', async () => {
    const { getQueue, getState, dispatch } = await start();
    const asked = vi.spyOn(backend.context.faults, 'take');
    for (const action of [saveRun('bad'), save('good')]) dispatch(action);
    phoneNetwork.report(true);
    await vi.waitFor(() => expect(getQueue()).toEqual(['bad']));
    for (const report of [false, true]) phoneNetwork.report(report);
    await vi.waitFor(() => expect(asked).toHaveBeenCalledTimes(3));
    dispatch(save('later'));
    await vi.waitFor(() => expect(saved).toEqual(['good', 'later']));
    await vi.waitFor(() => expect(getQueue()).toEqual(['bad']));
    const countAlerts = () => dispatched.filter(actions.ui.handleError.match).length;
    expect(countAlerts()).toBe(1);
    expect(getState().network.cachedNetworkActions).toMatchObject([{ refusals: 2 }]);
    dispatch(actions.network.keepWorkOf('ann'));
    dispatch(actions.app.refreshHome());
    await vi.waitFor(() => expect(countAlerts()).toBe(2));
  });

  it('is tried again at once when the connection has dropped and come back during a request', async () => {
    const { getQueue, dispatch } = await start();
    backend.context.faults.add({ path: '/api/save', delay: 100, lost: 'request', times: 1 });
    dispatch(save('run'));
    for (const report of [true, false, true]) phoneNetwork.report(report);
    await vi.waitFor(() => expect(getQueue()).toEqual([]));
    expect(saved).toEqual(['run']);
  });

  it('loses only damaged entries', async () => {
    store(
      null,
      { action: save('first'), uuid: 'first', tries: 'many', triedAt: 'soon' },
      { uuid: 'without an action' },
      { action: { payload: {} }, uuid: 'without a type' },
      { action: save('last'), uuid: 'last' },
    );
    const { getQueue } = await start();
    expect(getQueue()).toEqual(['first', 'last']);
    phoneNetwork.report(true);
    await vi.waitFor(() => expect(getQueue()).toEqual([]));
    expect(saved).toEqual(['first', 'last']);
  });

  it('is written to storage only once, even if it is a long run and other work comes and goes', async () => {
    const points = Array.from({ length: 14_400 }, (_, second) => ({
      latitude: 52.5,
      longitude: 13.4,
      second,
    }));
    const { getQueue, dispatch, whenStored } = await start();
    const changes = [
      save('before'),
      save('run', points),
      save('after'),
      actions.network.removeCachedItem('before'),
    ];
    for (const change of changes) {
      dispatch(change);
      await whenStored();
    }
    expect(getQueue()).toEqual(['run', 'after']);
    expect(phoneStorage.bytesWritten).toBeLessThan(1.1 * JSON.stringify(points).length);
  });
});

describe('work that has failed', () => {
  const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();
  /** Is tried after the work in question, which was tried less often. */
  const last = { action: save('last'), uuid: 'last', tries: 99 };

  it.each([
    ['pauses for a minute', save('run'), 1, 0.9, false],
    ['is tried again after a minute', save('run'), 1, 1, true],
    ['pauses twice as long each time', save('run'), 4, 7.9, false],
    ['is tried again after ten minutes at the latest', save('run'), 98, 10, true],
    ['is tried again when the clock was set back since', save('run'), 98, -2 * 24 * 60, true],
    ['doesn’t pause if somebody waits for it', saveNow('run'), 98, 0, true],
    ['is tried again after ten minutes if the server has refused it 19 times', save('run'), 98, 10, true, 19],
    ['pauses for a day after the twentieth time', save('run'), 98, 23 * 60, false, 20],
    ['is tried again after that day', save('run'), 98, 24 * 60, true, 20],
  ])('%s', async (_, action, tries, minutes, isSent, refusals = 0) => {
    store({ action, uuid: 'run', tries, triedAt: minutesAgo(minutes), refusals }, last);
    phoneNetwork.reset(true);
    const { getQueue } = await start();
    await vi.waitFor(() => expect(getQueue()).not.toContain('last'));
    expect(saved).toEqual(isSent ? ['run', 'last'] : ['last']);
  });

  it.each<[string, () => UnknownAction | undefined]>([
    ['there is a new connection', () => void [false, true].forEach(phoneNetwork.report)],
    ['its person has signed in', () => actions.network.keepWorkOf('ann')],
    ['it is offered again', () => save('run')],
  ])('is not tried by a return to the tabs, but as soon as %s', async (_, change) => {
    store({ action: save('run'), uuid: 'run', tries: 98, triedAt: minutesAgo(1), refusals: 20 });
    phoneNetwork.reset(true);
    const { getQueue, dispatch } = await start();
    dispatch(save('other'));
    await vi.waitFor(() => expect(getQueue()).toEqual(['run']));
    dispatch(actions.app.refreshHome());
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(saved).toEqual(['other']);
    const action = change();
    if (action) dispatch(action);
    dispatch(actions.app.refreshHome());
    await vi.waitFor(() => expect(getQueue()).toEqual([]));
  });

  it('lets the others go first, even if the app was closed in the middle of the try', async () => {
    phoneNetwork.reset(true);
    const first = await start();
    const asked = vi.spyOn(backend.context.faults, 'take');
    backend.context.faults.add({ path: '/api/save', lost: 'request', delay: 300, times: 1 });
    for (const name of ['long', 'short']) first.dispatch(save(name));
    await vi.waitFor(() => expect(asked).toHaveBeenCalledTimes(1));
    await first.whenStored();
    const rows = [...phoneStorage.rows];
    phoneNetwork.report(false);
    await first.whenStored();
    phoneNetwork.reset(false);
    phoneStorage.reset(rows);

    const second = await start();
    expect(second.getQueue()).toEqual(['long', 'short']);
    for (const report of [false, true]) phoneNetwork.report(report);
    await vi.waitFor(() => expect(second.getQueue()).toEqual([]));
    expect(saved).toEqual(['short', 'long']);
  });
});

describe('work for which somebody waits', () => {
  it('overtakes the queue, and is sent only once, even if the connection comes back meanwhile', async () => {
    phoneNetwork.reset(true);
    const { getQueue, dispatch } = await start();
    await vi.waitFor(() => expect(dispatched.some(actions.network.setConnected.match)).toBe(true));
    const asked = vi.spyOn(backend.context.faults, 'take');
    backend.context.faults.add({ path: '/api/save', delay: 600, times: 1 });
    dispatch(save('points'));
    await vi.waitFor(() => expect(asked).toHaveBeenCalledTimes(1));
    backend.context.faults.add({ path: '/api/save', delay: 50, times: 1 });
    dispatch(saveNow('tick'));
    expect(getQueue()).toEqual(['points', 'tick']);
    for (const report of [false, true]) phoneNetwork.report(report);
    await vi.waitFor(() => expect(getQueue()).toEqual([]));
    expect(saved).toEqual(['tick', 'points']);
    expect(asked).toHaveBeenCalledTimes(2);
  });

  it.each([
    ['before it has left', 'request', ['tick']],
    ['before its answer has come', 'reply', ['tick', 'tick']],
  ] as const)('is sent after the next start if the app was killed %s', async (_, lost, expected) => {
    phoneNetwork.reset(null);
    const first = await start();
    const asked = vi.spyOn(backend.context.faults, 'take');
    backend.context.faults.add({ path: '/api/save', lost });
    first.dispatch(saveNow('tick'));
    await vi.waitFor(() => expect(asked).toHaveBeenCalledTimes(1));
    await first.whenStored();
    phoneNetwork.reset(true);
    backend.context.faults.clear();
    const second = await start();
    expect(second.getQueue()).toEqual(['tick']);
    await vi.waitFor(() => expect(second.getQueue()).toEqual([]));
    expect(saved).toEqual(expected);
  });

  it('leaves the server with what was chosen last, and is given up when the server refuses it', async () => {
    const { getQueue, dispatch } = await start();
    backend.context.faults.add({ path: '/api/save', delay: 50, times: 1 });
    for (const name of ['metric', 'imperial']) dispatch(saveNow(name, 'units'));
    await vi.waitFor(() => expect(getQueue()).toEqual([]));
    expect(saved.at(-1)).toBe('imperial');
    dispatch(saveNow('bad'));
    await vi.waitFor(() => expect(getQueue()).toEqual([]));
    expect(dispatched.filter(actions.ui.handleError.match)).toMatchObject([
      { payload: { error: { message: 'unexpected' } } },
    ]);
  });
});

describe('an action offered to the queue', () => {
  const offered = { type: 'OFFERED' };
  const countOffered = () => dispatched.filter(({ type }) => type === 'OFFERED').length;

  it('is dispatched at once while there is internet', async () => {
    phoneNetwork.reset(true);
    const { getQueue, dispatch } = await start();
    dispatch(actions.network.tryCacheAction(offered, 'one'));
    await vi.waitFor(() => expect(countOffered()).toBe(1));
    expect(getQueue()).toEqual([]);
  });

  it('waits without internet, once for each uuid, and is dispatched later', async () => {
    const { getQueue, dispatch } = await start();
    const offer = (name: string, uuid?: string) =>
      dispatch(actions.network.tryCacheAction({ ...offered, payload: { name } }, uuid));
    offer('old', 'one');
    offer('a');
    offer('a');
    offer('new', 'one');
    await vi.waitFor(() => expect(getQueue()).toEqual(['a', 'a', 'new']));
    expect(countOffered()).toBe(0);
    phoneNetwork.report(true);
    await vi.waitFor(() => expect(getQueue()).toEqual([]));
    expect(countOffered()).toBe(3);
  });
});

it('stores what the phone reports, and takes the "no internet" alert away', async () => {
  const { getState, dispatch } = await start();
  dispatch(actions.ui.addAlert({ title: 'No Internet connection' }, TarvoAlertTypes.NETWORK));
  for (const report of [null, false, true, true]) phoneNetwork.report(report);
  await vi.waitFor(() => expect(getState().ui.alerts).toEqual([]));
  expect(dispatched.filter(actions.network.setConnected.match).map(({ payload }) => payload)).toEqual([
    false,
    null,
    false,
    true,
  ]);
});

describe('a link', () => {
  const opened = { type: 'OPENED' };
  const failed = { type: 'FAILED' };

  it.each<[string, UnknownAction, boolean, UnknownAction]>([
    ['opens, and says so', actions.network.openBrowser('https://a.org', opened, failed), true, opened],
    ['fails if it can’t open', actions.network.openBrowser('https://a.org', opened, failed), false, failed],
    [
      'shows an alert if it has no address',
      actions.network.openBrowser(undefined, opened, failed),
      true,
      alert('Could not open this link'),
    ],
    [
      'to another app shows an alert if it has no address',
      actions.network.linkUrl(undefined),
      true,
      alert('Could not open this link'),
    ],
    [
      'to another app says what to do if that app is missing',
      actions.network.linkUrl('other-app://', 'Install it first'),
      false,
      { type: 'ui/handleError', payload: { error: { message: 'Install it first' } } },
    ],
  ])('%s', async (_, action, canOpen, result) => {
    const { dispatch } = await start();
    phoneLinks.canOpen = () => canOpen;
    dispatch(action);
    await vi.waitFor(() =>
      expect(dispatched.filter(({ type }) => type === result.type)).toMatchObject([result]),
    );
  });

  it('opens once for a double press, and again when the first page never came', async () => {
    const { dispatch } = await start();
    vi.spyOn(browser, 'isAvailable').mockResolvedValue(true);
    const open = vi.spyOn(browser, 'open').mockReturnValue(new Promise(() => {}));
    const press = () => dispatch(actions.network.openBrowser('https://a.org'));
    press();
    await vi.waitFor(() => expect(open).toHaveBeenCalled());
    press();
    await new Promise((resolve) => setTimeout(resolve, 100));
    expect(open).toHaveBeenCalledTimes(1);
    await vi.waitFor(() => {
      press();
      expect(open).toHaveBeenCalledTimes(2);
    });
  });

  function alert(title: string) {
    return { type: 'ui/addAlert', payload: { title } };
  }
});

it('loads the missing content of open screens when the connection is back', async () => {
  await start();
  phoneNetwork.report(false);
  const read = vi.fn().mockRejectedValueOnce(new Error('No connection')).mockResolvedValue('an article');
  const screen = new QueryObserver(queryClient, { queryKey: ['article'], queryFn: read, retry: false });
  const close = screen.subscribe(() => {});
  await vi.waitFor(() => expect(screen.getCurrentResult().isError).toBe(true));
  phoneNetwork.report(true);
  await vi.waitFor(() => expect(screen.getCurrentResult().data).toBe('an article'));
  close();
});
