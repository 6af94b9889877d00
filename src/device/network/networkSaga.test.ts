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
import type { CachedNetworkAction } from '@/core/slices/networkSlice';
import { startBackend } from '../../../server/testing/startBackend';
import { phoneLinks } from '../../../test/phone/links';
import { phoneNetwork } from '../../../test/phone/network';
import { phoneStorage } from '../../../test/phone/storage';
import { networkSaga } from './networkSaga';

const save = createAction('SAVE', (name: string, points?: object[]) => ({ payload: { name, points } }));
const saveNow = createAction('SAVE_NOW', (name: string, uuid = name) => ({ payload: { name, uuid } }));
let dispatched: UnknownAction[] = [];

/** Of the app's workflows, the one under test and one that has work for it. */
vi.mock('@/app/rootSaga', () => ({
  *rootSaga() {
    yield* fork(function* () {
      while (true) dispatched.push(yield* take('*'));
    });
    yield* take(actions.app.rehydrate);
    yield* fork(networkSaga);
    yield* takeUntilDone(save, sendToBackend, { getUuid: ({ payload }) => payload.name });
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

/** A start of the app over what the phone holds. */
async function start() {
  const { store, whenRestored, whenStored } = configStore();
  await whenRestored;
  const getQueue = () =>
    store
      .getState()
      .network.cachedNetworkActions.map(({ action }) => Object(action.payload).name ?? action.type);
  return { ...store, whenStored, getQueue };
}

beforeEach(() => {
  phoneStorage.reset();
  phoneLinks.reset();
  phoneNetwork.reset(false);
  saved = [];
  dispatched = [];
});
afterEach(() => {
  vi.restoreAllMocks();
  backend.context.faults.clear();
});

describe('work that waits for the internet', () => {
  it('is done in order and once each, through a lost line and a restart', async () => {
    const first = await start();
    for (const name of ['a', 'b', 'a']) first.dispatch(save(name));
    expect(first.getQueue()).toEqual(['a', 'b']);
    phoneNetwork.report(true);
    await vi.waitFor(() => expect(first.getQueue()).toEqual([]));

    backend.context.faults.add({ path: '/api/save', lost: 'request' });
    const asked = vi.spyOn(backend.context.faults, 'take');
    for (const name of ['c', 'd']) first.dispatch(save(name));
    await vi.waitFor(() => expect(asked).toHaveBeenCalled());
    await first.whenStored();
    phoneNetwork.reset(false);
    backend.context.faults.clear();

    const second = await start();
    expect(second.getQueue()).toEqual(['c', 'd']);
    phoneNetwork.report(true);
    await vi.waitFor(() => expect(second.getQueue()).toEqual([]));
    expect(saved).toEqual(['a', 'b', 'c', 'd']);
    expect(asked).toHaveBeenCalledTimes(3);
  });

  it('does not hold up the rest when the server fails on it or refuses it', async () => {
    const { getQueue, dispatch } = await start();
    backend.context.faults.add({ path: '/api/save', status: 503, times: 1 });
    for (const name of ['later', 'bad', 'good']) dispatch(save(name));
    phoneNetwork.report(true);
    await vi.waitFor(() => expect(getQueue()).toEqual(['later']));
    expect(saved).toEqual(['good']);
    expect(dispatched.filter(actions.ui.handleError.match)).toMatchObject([
      { payload: { error: { message: 'No such run' } } },
    ]);
    // A new connection is a new chance.
    phoneNetwork.report(null);
    phoneNetwork.report(true);
    await vi.waitFor(() => expect(getQueue()).toEqual([]));
    expect(saved).toEqual(['good', 'later']);
  });

  it('is tried again at once when the connection has dropped and come back under a request', async () => {
    const { getQueue, dispatch } = await start();
    backend.context.faults.add({ path: '/api/save', delay: 100, lost: 'request', times: 1 });
    dispatch(save('run'));
    for (const report of [true, false, true]) phoneNetwork.report(report);
    await vi.waitFor(() => expect(getQueue()).toEqual([]));
    expect(saved).toEqual(['run']);
  });

  it('loses damaged entries alone, and keeps those of earlier versions', async () => {
    const { getQueue, dispatch, getState } = await start();
    const named = (name: string) => ({ type: 'SAVE', payload: { name } });
    const stored: unknown[] = [
      null,
      { action: named('first'), uuid: 'first' },
      { uuid: 'without an action' },
      { action: { payload: {} }, uuid: 'without a type' },
      named('bare'),
      { action: named('without a uuid') },
    ];
    dispatch(actions.network.setCachedActions(stored as CachedNetworkAction[]));
    phoneNetwork.report(true);
    await vi.waitFor(() => expect(getState().network.cachedNetworkActions).toEqual([]));
    expect(getQueue()).toEqual([]);
    expect(saved).toEqual(['first', 'bare', 'without a uuid']);
  });

  it('is written once, however long the run in it and whatever changes around it', async () => {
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

describe('work for which somebody waits', () => {
  it('overtakes the queue, and is sent once, though the connection comes back meanwhile', async () => {
    phoneNetwork.reset(true);
    const { getQueue, dispatch } = await start();
    await vi.waitFor(() => expect(dispatched.some(actions.network.setConnected.match)).toBe(true));
    const asked = vi.spyOn(backend.context.faults, 'take');
    backend.context.faults.add({ path: '/api/save', delay: 150, times: 1 });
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
  ] as const)('is sent by the next start when the app is killed %s', async (_, lost, expected) => {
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

  it('ends with what was chosen last, and leaves when it is refused', async () => {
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

  it('waits otherwise, once for each uuid, and leaves when it is dispatched', async () => {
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

it('follows what the phone reports, and takes the "no internet" alert away', async () => {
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
    ['opens', actions.network.openBrowser('https://a.org', opened, failed), true, opened],
    ['that nothing can open', actions.network.openBrowser('https://a.org', opened, failed), false, failed],
    [
      'without an address',
      actions.network.openBrowser(undefined, opened, failed),
      true,
      alert('Could not open this link'),
    ],
    [
      'to another app without an address',
      actions.network.linkUrl(undefined),
      true,
      alert('Could not open this link'),
    ],
    [
      'to another app that is missing',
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

  function alert(title: string) {
    return { type: 'ui/addAlert', payload: { title } };
  }
});

it('fills the screens that stand there without their content once the connection is back', async () => {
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
