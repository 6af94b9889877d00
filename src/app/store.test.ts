import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { changeBaseUrl } from '@/api/apiClient';
import { config } from '@/config/config';
import { storageNotice } from '@/constants/alerts';
import { actions } from '@/core/actions';
import { dispatchService } from '@/core/dispatchService';
import { GlobalDialog } from '@/overlays/GlobalDialog';
import type { CurrentWorkout } from '@/records/workout';
import { markPerson } from '@/utils/markPerson';
import { signUp } from '../../server/testing/signUp';
import { startBackend } from '../../server/testing/startBackend';
import { deviceLocale } from '../../test/phone/deviceLocale';
import { phoneSafe, secureStorage } from '../../test/phone/secureStorage';
import { phoneStorage, storage } from '../../test/phone/storage';
import { configStore } from './store';

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend();
  changeBaseUrl(backend.url);
});
afterAll(() => backend.close());

const workout: CurrentWorkout = {
  attributes: { name: 'Long run', device: 'app', mode: 'outdoor' },
  workout: [],
  status: 'pending',
  activityType: 'planRun',
  runType: 'run',
  length: 0,
  isCompleted: false,
};

async function startApp() {
  const app = configStore();
  dispatchService.register(app.store);
  await app.whenRestored;
  app.store.dispatch(actions.app.onMount());
  return app;
}

it('comes back after a kill: signed in, up to date, and with the interrupted workout on offer', async () => {
  const open = vi.spyOn(GlobalDialog, 'open');
  const { idToken, refreshToken, code } = await signUp(backend.url, 'ann@example.org');
  const first = await startApp();
  first.store.dispatch(actions.session.setSessionToken(idToken, refreshToken));
  first.store.dispatch(actions.workouts.setCurrentWorkout(workout));
  await first.whenStored();

  const { store } = await startApp();
  expect(store.getState().app).toMatchObject({ isNewInstall: false, bundleVersion: config.BUNDLE_VERSION });
  store.dispatch(actions.app.setLaunched(true));
  expect(open).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ onPress: actions.workouts.recover() }),
  );
  await vi.waitFor(() => expect(store.getState().user.userInfo).toMatchObject({ code, height: 168 }));
});

it('asks for free space for as long as the phone can store nothing', async () => {
  const { store } = await startApp();
  const getNotices = () => store.getState().ui.alerts.filter(({ id }) => id === storageNotice);
  phoneStorage.refusesWrites = true;
  vi.useFakeTimers({ toFake: ['setTimeout', 'Date'] });
  store.dispatch(actions.network.setLastPerson('ann'));
  await vi.advanceTimersByTimeAsync(10_000);
  expect(getNotices()).toHaveLength(1);
  phoneStorage.refusesWrites = false;
  await vi.advanceTimersByTimeAsync(1000);
  expect(getNotices()).toEqual([]);
  vi.useRealTimers();
});

it('keeps a workout that was begun while storage was silent, once it answers', async () => {
  phoneStorage.reset();
  const first = await startApp();
  first.store.dispatch(actions.network.setLastPerson('ann'));
  first.store.dispatch(actions.workouts.setIsBatteryOptimised(true));
  first.store.dispatch(actions.workouts.setCurrentWorkout(workout));
  first.store.dispatch(actions.location.startTracking());
  first.store.dispatch(actions.run.leavePostRun());
  await vi.waitFor(() => expect(first.store.getState().workouts.currentWorkout).toBeNull());
  await vi.waitFor(() => expect(first.store.getState().run.isRunClearing).toBe(false));
  await first.whenStored();

  phoneStorage.refusesReads = () => true;
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const starting = startApp();
  await vi.advanceTimersByTimeAsync(10_000);
  vi.useRealTimers();
  const second = await starting;
  second.store.dispatch(actions.workouts.setCurrentWorkout(workout));
  second.store.dispatch(actions.location.startTracking());
  await second.whenStored();
  phoneStorage.refusesReads = () => false;
  second.store.dispatch(actions.location.updateActivePace());
  await second.whenStored();

  const { workouts, location } = (await startApp()).store.getState();
  expect(workouts.currentWorkout).toMatchObject(workout);
  expect(location.trackableRun).toBeDefined();
});

it('brings back what an earlier version had set aside to start at all, and keeps what came since', async () => {
  const row = (entry: string, number: number, content: object = {}) => ({
    entry: `@Strido:state${entry}`,
    number,
    text: JSON.stringify(content),
  });
  const owner = markPerson('ann');
  const waiting = (uuid: string, name = 'ann') => ({
    action: { type: 'later' },
    uuid,
    owner: markPerson(name),
  });
  const queue = (...entries: object[]) => ({ state: { cachedNetworkActions: entries, lastPerson: owner } });
  phoneSafe.clear();
  phoneStorage.reset([
    row('', 1, { version: '0.9', step: 'withoutRun', setAside: ['user', 'run', 'network'] }),
    row('/user/set aside', 0, { state: { userInfo: { code: 'ann' } } }),
    row('/run/set aside', 4, { state: { processedRuns: {} } }),
    row('/run/set aside', 5, { changes: [[['currentRunResults'], { totalTime: 3600 }]] }),
    row('/network/set aside', 0, queue(waiting('1'), waiting('2', 'bob'))),
    row('/network', 1, queue(waiting('3'), waiting('2'))),
    row('/run', 6, { state: { processedRuns: {} } }),
  ]);
  const { store, whenStored } = await startApp();
  const { run, network, user } = store.getState();
  expect(run.currentRunResults).toEqual({ totalTime: 3600 });
  expect(user.userInfo.code).toBe('ann');
  expect(network.cachedNetworkActions).toMatchObject([
    { uuid: '1', owner },
    { uuid: '3', owner },
    { uuid: '2', owner },
  ]);
  await whenStored();
  expect(phoneStorage.rows.filter(({ entry }) => entry.endsWith('set aside'))).toEqual([]);
});

/** Storage confirms so many writes, and then the phone is off. */
function goOffAfter(writes: number) {
  let left = writes;
  const never = new Promise<void>(() => {});
  const writeRows = storage.write;
  const writeSecret = secureStorage.write;
  vi.spyOn(storage, 'write').mockImplementation((batch) => (left-- > 0 ? writeRows(batch) : never));
  vi.spyOn(secureStorage, 'write').mockImplementation((...secret) =>
    left-- > 0 ? writeSecret(...secret) : never,
  );
}

it('signs out completely or not at all, whenever the phone goes off', async () => {
  const { idToken, code } = await signUp(backend.url, 'eve@example.org');
  const outcomes: string[] = [];
  for (let writes = 0; writes < 6; writes++) {
    phoneStorage.reset();
    phoneSafe.clear();
    const first = await startApp();
    first.store.dispatch(actions.session.loginFakeUser(idToken));
    await vi.waitFor(() => expect(first.store.getState().session.token).toBe(idToken));
    first.store.dispatch(actions.workouts.setCurrentWorkout(workout));
    await first.whenStored();

    goOffAfter(writes);
    first.store.dispatch(actions.session.logOut());
    await new Promise((resolve) => setTimeout(resolve, 30));
    vi.restoreAllMocks();
    const second = await startApp();
    await second.whenStored();
    const { session, user, workouts } = second.store.getState();
    const isSignedIn = session.token === idToken;
    expect(user.userInfo?.code === code, `after ${writes} writes`).toBe(isSignedIn);
    expect(workouts.currentWorkout !== null).toBe(isSignedIn);
    const held = JSON.stringify([phoneStorage.rows, ...phoneSafe.values()]);
    expect(held.includes('Long run') || held.includes(idToken)).toBe(isSignedIn);
    outcomes.push(isSignedIn ? 'in' : 'out');
  }
  expect(outcomes).toEqual(['in', 'out', 'out', 'out', 'out', 'out']);
});

it('starts its workflows on a phone that can’t tell its language', async () => {
  phoneStorage.reset();
  vi.spyOn(deviceLocale, 'getLanguageTags').mockImplementationOnce(() => {
    throw new Error('No languages');
  });
  const { store } = await startApp();
  await vi.waitFor(() => expect(store.getState().app.bundleVersion).toBe(config.BUNDLE_VERSION));
});
