import { fork, take } from 'typed-redux-saga';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { configStore } from '@/app/store';
import { FREE_RUN_SPRINT_ID } from '@/constants/run';
import { actions } from '@/core/actions';
import { dispatchService } from '@/core/dispatchService';
import { selectors } from '@/core/selectors';
import type { Fix } from '@/platform/tracker';
import type { Trackable } from '@/records/run';
import { getSeparation } from '@/utils/run/locations';
import { calculateTrackableTimeRun } from '@/utils/run/trackableTime';
import { phoneApp } from '../../../test/phone/appState';
import { phoneNotices } from '../../../test/phone/notifications';
import { phoneRunner } from '../../../test/phone/runner';
import { phoneRunService } from '../../../test/phone/runService';
import { phoneStorage } from '../../../test/phone/storage';
import { phoneTracker } from '../../../test/phone/tracker';
import { recordTrack } from '../../../test/recordedTrack';
import { startStore } from '../../../test/startStore';
import { isPaceDue } from './isPaceDue';
import { locationSaga } from './locationSaga';

/** Of the app's workflows, the ones under test. */
vi.mock('@/app/rootSaga', () => ({
  *rootSaga() {
    yield* take(actions.app.rehydrate);
    yield* fork(locationSaga);
  },
}));

const freeRun: Trackable = { id: FREE_RUN_SPRINT_ID, coachable: false, startDistance: 0 };
const {
  clearTrackable,
  completeTrackable,
  createTrackable,
  pauseTracking,
  resumeTracking,
  startTrackable,
  startTracking,
  stopTracking,
  tryCreateTrackable,
  updateTrackableRun,
} = actions.location;

/** The runner goes north from here. */
const start = 52.5;
const metre = 180 / (Math.PI * 6_371_000);

const fixAt = (metres: number, more?: Partial<Fix>): Fix => ({
  latitude: start + metres * metre,
  longitude: 13.4,
  accuracy: 5,
  timestamp: Date.now(),
  ...more,
});

const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);

const { run } = phoneRunner;

beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2024-05-01T10:00:00Z') });
  phoneRunner.reset();
  phoneTracker.reset();
  phoneStorage.reset();
  phoneNotices.reset();
  phoneApp.goTo('active');
});
afterEach(() => {
  for (const store of opened.splice(0)) store.kill();
  vi.useRealTimers();
});

type Store = ReturnType<typeof startStore>;
const opened: Store[] = [];

function openApp(left?: Parameters<typeof startStore>[1]) {
  const store = startStore(locationSaga, left);
  opened.push(store);
  return store;
}

const getRun = (store: Pick<Store, 'getState'>) => selectors.location.getTrackableRun(store.getState());
const getTrackable = (store: Pick<Store, 'getState'>) =>
  selectors.location.getCurrentTrackable(store.getState());

const allowed = { permissions: { statuses: { location: 'granted' as const } } };

/** Starts a run and its first part, with the app in front. */
async function startRun(trackable = freeRun, left: Parameters<typeof startStore>[1] = {}) {
  const store = openApp({ ...allowed, ...left });
  store.dispatch(startTracking('metric'));
  store.dispatch(tryCreateTrackable(trackable));
  await pass(3);
  store.dispatch(startTrackable());
  return store;
}

it('loses no second and no metre of a run with a pause and a kill, and doesn’t count the way home', async () => {
  const open = async () => {
    const { store, whenRestored, whenStored } = configStore();
    dispatchService.register(store);
    await whenRestored;
    return { ...store, whenStored };
  };
  const first = await open();
  first.dispatch(actions.permissions.setPermissionStatus('location', 'granted'));
  first.dispatch(startTracking('metric'));
  first.dispatch(tryCreateTrackable(freeRun));
  await pass(3);
  first.dispatch(startTrackable());
  await run(100);
  first.dispatch(pauseTracking());
  await run(60);
  first.dispatch(pauseTracking());
  await pass(60);
  first.dispatch(resumeTracking());
  await run(100);
  await first.whenStored();

  // Killed, and opened again at home, two hours later.
  phoneTracker.reset();
  await pass(7200);
  phoneRunner.place += 4000;
  const second = await open();
  phoneTracker.measure(fixAt(phoneRunner.place));
  second.dispatch(updateTrackableRun({ started: false, offsetLastLocation: true }));
  second.dispatch(startTracking('metric'));
  second.dispatch(resumeTracking());
  await pass(0);
  await run(100);

  const { distance, path } = getRun(second) ?? {};
  // Three stretches of 100 points, three metres apart. The way is measured from the first point of each.
  expect(distance).toBeCloseTo(3 * 99 * 3, 0);
  expect(path).toHaveLength(300);
  second.dispatch(pauseTracking());
  // Nobody knows when the app was killed, so the second stretch ends with its last point.
  expect(getRun(second)?.splits.currentDuration).toBeCloseTo(300, 0);
  expect(calculateTrackableTimeRun(getTrackable(second) ?? freeRun)).toBeGreaterThanOrEqual(299);
  second.dispatch(stopTracking());
});

describe('the way', () => {
  const at = (metres: number, second: number, more?: Partial<Fix>) => ({ metres, second, more });
  const far = 300_000;
  /** Ten minutes at 108 km/h, there and back. */
  const drive = Array.from({ length: 600 }, (_, second) =>
    at(17 + 30 * Math.min(second, 600 - second), 2 + second, { speed: 30 }),
  );

  it.each([
    ['grows with each step', [at(0, 0), at(3, 1), at(6, 2)], 6, 3],
    [
      'is measured past a point that the phone isn’t sure of',
      [at(0, 0), at(9, 1, { accuracy: 45 }), at(6, 2)],
      6,
      3,
    ],
    ['includes a tunnel', [at(0, 0), at(135, 45)], 135, 2],
    ['includes a tunnel where the last place is repeated', [at(0, 0), at(0, 44), at(135, 45)], 135, 2],
    [
      'leaves out a trip to a place that the phone only remembers',
      [at(0, 0), at(3, 1), at(far, 2), at(9, 3), at(12, 4)],
      6,
      5,
    ],
    ['begins with the first true point', [at(far, 0), at(0, 1), at(3, 2)], 3, 3],
    [
      'takes each point once, and none that comes after a newer one',
      [at(0, 0), at(6, 2), at(3, 1), at(6, 2), at(9, 3)],
      9,
      3,
    ],
    ['goes on when the phone’s clock is set back', [at(0, 0), at(3, 1), at(6, -3600), at(9, -3599)], 9, 4],
    ['leaves out a point without a place', [at(0, 0), at(3, 1, { latitude: 0 }), at(6, 2)], 6, 2],
    [
      'leaves out a drive home, and goes on with the steps after it',
      [at(0, 0), at(3, 1), ...drive, at(18_400, 640), at(18_403, 641)],
      20,
      5,
    ],
    ['goes on when the phone is wrong about one speed', [at(0, 0), at(3, 1, { speed: 14 }), at(6, 2)], 6, 3],
    [
      'goes on when the phone is wrong about all speeds, and about one place',
      [at(0, 0), at(3, 1), at(30, 2), at(9, 3), at(12, 4)].map((point) => ({
        ...point,
        more: { speed: 14 },
      })),
      12,
      4,
    ],
  ])('%s', async (_what, points, distance, length) => {
    const store = await startRun(freeRun, { audioCoaching: { enabled: true } });
    const start = Date.now();
    await pass(50);
    phoneTracker.measure(
      ...points.map(({ metres, second, more }) =>
        fixAt(metres, { timestamp: start + second * 1000, ...more }),
      ),
    );
    expect(getRun(store)?.distance).toBeCloseTo(distance, 1);
    expect(getRun(store)?.path).toHaveLength(length);
    expect(store.dispatchedOf(actions.audioCoaching.onTick)).toHaveLength(length);
  });

  it.each([
    ['a moment ago', 0, 0],
    ['a minute ago', 60, 0],
    ['an hour ago', 3600, 0],
    ['an hour ago by another clock than the phone’s', 3600, 7200],
  ])('leaves out a remembered place where the phone was %s', async (_when, age, ahead) => {
    const store = await startRun();
    const measure = (metres: number, old = 0) =>
      phoneTracker.measure(fixAt(metres, { timestamp: Date.now() + (ahead - old) * 1000 }));
    measure(2000, age);
    // The phone needs 30 seconds to find its true place.
    await pass(30);
    measure(0);
    await pass(1);
    measure(3);
    expect(getRun(store)?.distance).toBeCloseTo(3, 1);
    expect(getRun(store)?.path).toHaveLength(2);
  });

  it.each([
    ['includes a tunnel', [at(0, 0), at(135, 45), at(138, 46)], 138],
    ['leaves out a remembered place', [at(2000, -3600), at(0, 0), at(3, 1)], 3],
  ])('%s, even if all points come minutes late from a pocket', async (_what, points, distance) => {
    const store = await startRun();
    const start = Date.now();
    await pass(180);
    phoneTracker.measure(
      ...points.map(({ metres, second }) => fixAt(metres, { timestamp: start + second * 1000 })),
    );
    expect(getRun(store)?.distance).toBeCloseTo(distance, 1);
  });

  it.each(['active', 'background'] as const)('and the pace are right while the app is %s', async (state) => {
    const store = await startRun();
    phoneApp.goTo(state);
    const track = recordTrack(new Date());
    await phoneRunner.follow(track);
    phoneApp.goTo('active');
    await run(1, 0);
    const way = track.reduce((sum, point, index) => sum + getSeparation(track[index - 1] ?? point, point), 0);
    expect((getRun(store)?.distance ?? 0) / way).toBeCloseTo(1, 2);

    const speed = 1000 / 360;
    phoneApp.goTo(state);
    store.dispatch(pauseTracking());
    store.dispatch(resumeTracking());
    await run(10, speed);
    let misses = 0;
    for (let second = 0; second < 300; second++) {
      await run(1, speed);
      if (isPaceDue(store.getState())) store.dispatch(actions.location.updateActivePace());
      const { paceMS = 0 } = getRun(store)?.activePace ?? {};
      if (Math.abs(paceMS / speed - 1) > 0.1) misses += 1;
    }
    expect(misses / 300).toBeLessThan(0.05);
  });

  it('has no gap when the phone corrects its clock by some minutes', async () => {
    const store = await startRun();
    await run(10);
    vi.setSystemTime(Date.now() - 180_000);
    await run(10);
    expect(getRun(store)?.distance).toBeCloseTo(57, 0);
  });

  it('leaves out the way during a restart, even if the first point after it is inaccurate', async () => {
    const store = await startRun();
    await run(10);
    store.dispatch(updateTrackableRun({ started: false, offsetLastLocation: true }));
    store.dispatch(startTracking());
    await pass(600);
    phoneTracker.measure(fixAt(500, { accuracy: 50 }));
    await pass(1);
    phoneTracker.measure(fixAt(503));
    expect(getRun(store)?.distance).toBeCloseTo(27, 1);
  });

  it('is divided into splits, at most one with each point, and no time is lost between them', async () => {
    const store = await startRun();
    await run(400);
    await pass(200);
    phoneRunner.place += 1890;
    phoneTracker.measure(fixAt(phoneRunner.place));
    await run(1);
    expect(store.dispatchedOf(actions.location.registerSplit)).toMatchObject([
      { payload: { distance: 1000, duration: 334 } },
      { payload: { distance: 1000, duration: 150 } },
      { payload: { distance: 1000, duration: 107 } },
    ]);
  });

  it('has splits of the right duration, even if the points at their ends come minutes late', async () => {
    const store = await startRun();
    await run(300);
    const start = Date.now();
    await pass(200);
    const held = Array.from({ length: 200 }, (_, second) =>
      fixAt(phoneRunner.place + 3 * second, { timestamp: start + second * 1000 }),
    );
    phoneTracker.measure(...held);
    expect(store.dispatchedOf(actions.location.registerSplit)).toMatchObject([
      { payload: { distance: 1000, duration: 334 } },
    ]);
  });

  it('has splits of the right duration, even if the phone’s clock is set back before a late point comes', async () => {
    const store = await startRun();
    await run(300);
    const late = fixAt(phoneRunner.place);
    vi.setSystemTime(Date.now() - 3_600_000);
    phoneTracker.measure(late);
    await run(100);
    const [split] = store.dispatchedOf(actions.location.registerSplit);
    expect(split).toMatchObject({ payload: { duration: expect.closeTo(334, -1) } });
  });
});

describe('the tracker', () => {
  it('is on from the start to the end, in short pauses too', async () => {
    const store = await startRun();
    expect(phoneTracker).toMatchObject({ isOn: true, notice: { title: 'Run in progress' } });
    store.dispatch(pauseTracking());
    await pass(1700);
    expect(phoneTracker.isOn).toBe(true);
    store.dispatch(resumeTracking());
    await pass(1700);
    store.dispatch(stopTracking());
    await pass(0);
    expect(phoneTracker.calls).toEqual(['ready', 'start', 'stop']);
  });

  it('is switched off in a pause of an hour, and on again when the runner goes on', async () => {
    const store = await startRun();
    store.dispatch(pauseTracking());
    await pass(3600);
    expect(phoneTracker.isOn).toBe(false);
    store.dispatch(resumeTracking());
    await pass(0);
    expect(phoneTracker.isOn).toBe(true);
  });

  it.each([
    ['that fails once', 1, true, 0],
    ['that fails twice', 2, true, 0],
    ['that never starts', 3, false, 1],
  ])('%s does not stop the run’s clock', async (_what, failures, isOn, reports) => {
    phoneTracker.failures = failures;
    const store = await startRun();
    expect(phoneTracker.isOn).toBe(isOn);
    expect(getTrackable(store)?.startDate).toBeDefined();
    expect(store.dispatchedOf(actions.app.tryLogHandledCriticalError)).toHaveLength(reports);
  });

  it.each([
    ['on a treadmill', { user: { settings: { useTreadmill: true } } }],
    ['without the permission', { permissions: { statuses: { location: 'blocked' as const } } }],
  ])('stays off %s, where only the time counts', async (_where, left) => {
    const onDone = vi.fn();
    const store = await startRun(freeRun, left);
    store.dispatch(startTracking('metric', onDone));
    expect(onDone).toHaveBeenCalledOnce();
    expect(phoneTracker.isOn).toBe(false);
    expect(getRun(store)?.started).toBe(true);
  });

  it.each([
    ['starts when the location is allowed in mid-run', { suspendInterruptions: true }, true],
    [
      'stays off when the location is allowed on the summary of the run',
      { suspendInterruptions: true, currentRunResults: { totalTime: 60 } },
      false,
    ],
    ['stays off when the location is allowed after a run that was killed in its count-in', {}, false],
  ])('%s', async (_what, run, isOn) => {
    const store = await startRun(freeRun, { permissions: { statuses: { location: 'blocked' } }, run });
    store.dispatch(actions.permissions.setPermissionStatus('location', 'granted'));
    store.dispatch(actions.permissions.onPermissionChanged('location', 'granted'));
    await pass(0);
    expect(phoneTracker.isOn).toBe(isOn);
  });

  it('finds a place for the map, or gives up', async () => {
    const store = openApp();
    const getPlace = () => selectors.location.getLastFetchedLocation(store.getState());
    store.dispatch(actions.location.fetchLocation());
    await pass(20);
    phoneTracker.position = fixAt(0, { speed: -1, altitude: 100, altitudeAccuracy: 20 });
    expect(getPlace()).toBeUndefined();
    store.dispatch(actions.location.fetchLocation());
    await pass(0);
    expect(getPlace()).toMatchObject({ latitude: start, speed: 0, elevation: 90 });
  });
});

it('keeps the phone awake from the press on start to the end of the run', () => {
  const store = openApp();
  store.dispatch(actions.run.prepareForARun());
  expect(phoneRunService.isOn).toBe(true);
  store.dispatch(stopTracking());
  expect(phoneRunService.isOn).toBe(false);
});

describe('a part of a run', () => {
  const interval: Trackable = { id: 'distance:400 id:1-0', coachable: true, distanceLimit: 400 };
  const walk: Trackable = { id: 'distance:300 id:1-1', coachable: true, durationLimit: 300 };
  const getResults = (store: Store) => store.dispatchedOf(actions.workouts.saveTrackableResult);
  const countMoves = (store: Store) => store.dispatchedOf(actions.workouts.goToNextExercise).length;

  it('ends once, at the first point beyond its distance', async () => {
    const store = await startRun(interval);
    await run(134);
    expect(getResults(store)).toHaveLength(0);
    await run(3);
    expect(getResults(store)).toMatchObject([
      { payload: { startDistance: 0, endDistance: expect.closeTo(402, 1) } },
    ]);
    expect(countMoves(store)).toBe(1);
    expect(getTrackable(store)).toBeUndefined();
  });

  it('ends after its time, which stands still in a pause', async () => {
    const store = await startRun(walk);
    await pass(120);
    store.dispatch(pauseTracking());
    await pass(600);
    store.dispatch(resumeTracking());
    await pass(179);
    expect(countMoves(store)).toBe(0);
    await pass(1);
    expect(countMoves(store)).toBe(1);
  });

  it('ends on time, even if it is resumed without a pause', async () => {
    const store = await startRun(walk);
    await pass(120);
    store.dispatch(resumeTracking());
    await pass(179);
    expect(countMoves(store)).toBe(0);
    await pass(1);
    expect(countMoves(store)).toBe(1);
  });

  it('begins when the run has started, unless that was paused or ended before', async () => {
    const store = openApp(allowed);
    store.dispatch(createTrackable(walk));
    store.dispatch(startTrackable());
    await pass(10);
    store.dispatch(startTracking());
    expect(getTrackable(store)?.startDate).toBe('2024-05-01T10:00:10.000Z');

    for (const callOff of [pauseTracking(), clearTrackable(true)]) {
      store.dispatch(clearTrackable(true));
      store.dispatch(startTrackable());
      store.dispatch(callOff);
      store.dispatch(createTrackable(walk));
      store.dispatch(startTracking());
      expect(getTrackable(store)?.startDate).toBeUndefined();
    }
  });

  it('is saved when another one replaces it, but the workout doesn’t move on by itself', async () => {
    const store = await startRun(interval);
    store.dispatch(tryCreateTrackable(walk));
    expect(getResults(store)).toMatchObject([{ payload: { id: interval.id } }]);
    expect(countMoves(store)).toBe(0);
    expect(getTrackable(store)).toEqual(walk);
  });

  it('goes on after a restart with what was measured before', async () => {
    const store = await startRun(interval);
    const current = getTrackable(store);
    store.dispatch(tryCreateTrackable(interval, true));
    expect(getTrackable(store)).toBe(current);
  });

  it('starts by itself in a locked pocket, unless the run is paused, and shows a notice at its end', async () => {
    const store = await startRun({
      ...interval,
      notification: { title: 'Sprint', body: 'Up next: walking' },
    });
    store.dispatch(createTrackable(walk));
    expect(getTrackable(store)?.startDate).toBeUndefined();
    store.dispatch(
      createTrackable({ ...interval, notification: { title: 'Sprint', body: 'Up next: walking' } }),
    );

    phoneApp.goTo('background');
    store.dispatch(completeTrackable(createTrackable(walk)));
    expect(phoneNotices.shown).toMatchObject([{ id: '100', title: 'Sprint' }]);
    expect(getTrackable(store)?.startDate).toBeDefined();
    store.dispatch(pauseTracking());
    store.dispatch(createTrackable(interval));
    expect(getTrackable(store)?.startDate).toBeUndefined();
  });

  it('is not saved as an exercise if it is a whole free run', async () => {
    const store = await startRun();
    store.dispatch(completeTrackable());
    expect([getResults(store).length, countMoves(store)]).toEqual([0, 0]);
  });
});
