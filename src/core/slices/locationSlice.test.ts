import { configureStore } from '@reduxjs/toolkit';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { TarvoLocation } from '@/records/run';
import { calculateTrackableTimeRemaining, calculateTrackableTimeRun } from '@/utils/run/trackableTime';
import { LocationSlice, locationSelectors } from './locationSlice';

const actions = LocationSlice.actions;
const createStore = () => configureStore({ reducer: { location: LocationSlice.reducer } });
let store: ReturnType<typeof createStore>;

const getRun = () => locationSelectors.getTrackableRun(store.getState())!;
const getTrackable = () => locationSelectors.getCurrentTrackable(store.getState())!;
const pass = (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000);
const stamp = () => new Date().toISOString();

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2024-05-01T10:00:00Z') });
  store = createStore();
});
afterEach(() => {
  vi.useRealTimers();
});

/** Does what the tracking workflow does when a run is resumed. */
function resume() {
  store.dispatch(actions.resumeTracking());
  store.dispatch(actions.updateTrackableRun({ paused: false, lastStartDate: stamp() }));
  store.dispatch(actions.updateTrackable({ lastStartDate: stamp() }));
}

it('counts the seconds that were run, but not the pauses, nor the hours in which the app was closed', () => {
  store.dispatch(actions.startTracking());
  store.dispatch(actions.updateTrackableRun({ started: true, paused: false }));
  store.dispatch(actions.createTrackable({ id: 'a', coachable: true, durationLimit: 300 }));
  resume();
  pass(40);
  store.dispatch(actions.pauseTracking());
  pass(600);
  store.dispatch(actions.pauseTracking());
  pass(60);
  resume();
  pass(20);
  resume();
  pass(5);
  store.dispatch(actions.updateActivePace());

  // The app is killed, and opened again in the afternoon.
  pass(5 * 3600);
  store.dispatch(actions.updateTrackableRun({ started: false, offsetLastLocation: true }));
  store.dispatch(actions.updateTrackableRun({ started: true, paused: false }));
  pass(60);
  expect(getRun().splits.currentDuration).toBe(65);
  resume();
  pass(10);

  expect(calculateTrackableTimeRun(getTrackable())).toBe(75);
  expect(calculateTrackableTimeRemaining(getTrackable())).toBe(225);
  store.dispatch(actions.completeTrackable());
  pass(3600);
  expect(calculateTrackableTimeRun(getTrackable())).toBe(75);
});

it.each([
  ['keeps running', () => store.dispatch(actions.updateActivePace())],
  ['resumes the run', resume],
])('goes on counting when the phone’s clock is set back by an hour, and its owner then %s', (_, goOn) => {
  store.dispatch(actions.startTracking());
  store.dispatch(actions.createTrackable({ id: 'a', coachable: true, durationLimit: 300 }));
  resume();
  pass(60);
  store.dispatch(actions.updateActivePace());
  pass(-3600);
  goOn();
  pass(40);
  store.dispatch(actions.updateActivePace());
  expect(calculateTrackableTimeRun(getTrackable())).toBe(100);
  store.dispatch(actions.pauseTracking());
  expect([getRun().splits.currentDuration, getTrackable().durationLimit]).toEqual([100, 200]);
});

it('counts whole seconds for a split, and gives the rest to the next one', () => {
  store.dispatch(actions.startTracking());
  pass(3);
  store.dispatch(actions.updateTrackableRun({ lastStartDate: stamp() }));
  pass(300.6);
  store.dispatch(actions.registerSplit({ distance: 1000, duration: 300, speedMS: 1000 / 300 }));
  pass(19.9);
  store.dispatch(actions.pauseTracking());
  const { currentSplit, currentDuration } = getRun().splits;
  expect([currentSplit, Math.round(currentDuration * 10)]).toEqual([2, 205]);
});

it('ends the pause of a run after a restart of the app, but not of a run that is still tracked', () => {
  store.dispatch(actions.startTracking());
  store.dispatch(actions.updateTrackableRun({ started: true }));
  store.dispatch(actions.createTrackable({ id: 'a', coachable: true, durationLimit: 300 }));
  const { lastUpdateDate } = getRun();
  pass(60);
  store.dispatch(actions.pauseTracking());
  expect(getRun()).toMatchObject({ paused: true, lastUpdateDate, splits: { currentDuration: 0 } });
  expect(getTrackable()).toEqual({ id: 'a', coachable: true, durationLimit: 300 });
  resume();
  store.dispatch(actions.pauseTracking());
  store.dispatch(actions.startTracking());
  expect(getRun().paused).toBe(true);
  store.dispatch(actions.updateTrackableRun({ started: false }));
  store.dispatch(actions.startTracking());
  expect(getRun().paused).toBe(false);
});

it('leaves 0 seconds of an exercise that was run for too long, not fewer than 0', () => {
  store.dispatch(actions.startTracking());
  store.dispatch(actions.createTrackable({ id: 'a', coachable: true, durationLimit: 300 }));
  resume();
  pass(400);
  store.dispatch(actions.pauseTracking());
  expect(getTrackable().durationLimit).toBe(0);
});

it('keeps the run, with splits in miles, when tracking starts again in kilometres', () => {
  store.dispatch(actions.startTracking('imperial'));
  expect(getRun().splits.threshold).toBe(1609);
  store.dispatch(actions.updateTrackableRun({ distance: 500 }));
  store.dispatch(actions.startTracking('metric'));
  expect(getRun()).toMatchObject({ distance: 500, splits: { threshold: 1609 } });
});

const point: TarvoLocation = {
  latitude: 52.5,
  longitude: 13.4,
  speed: 3,
  day_time: '2024-05-01T10:00:00.000Z',
  elevation: 34,
};

describe('a point', () => {
  it('is added to the path, and leaves the rest of the run as it was', () => {
    store.dispatch(actions.startTracking());
    store.dispatch(actions.updateTrackableRunLocation({ location: point, distance: 0 }));
    const before = getRun();
    pass(1);
    const accurate = { ...point, accuracy: 5 };
    store.dispatch(
      actions.updateTrackableRunLocation({
        location: accurate,
        distance: 3,
        lastAccurateLocation: accurate,
        elevationGain: 2,
      }),
    );
    const after = getRun();
    expect(after).toEqual({
      ...before,
      path: [point, accurate],
      distance: 3,
      delays: { last: 1000, shortest: 1000 },
      elevationGain: 2,
      lastLocation: accurate,
      lastAccurateLocation: accurate,
      lastUpdateDate: stamp(),
    });
    expect(after.path[0]).toBe(before.path[0]);
    expect(after.splits).toBe(before.splits);
  });

  it.each([
    ['without a position', { distance: 9, elevationGain: 5 }],
    ['with a climb that is no number', { location: point, distance: 0, elevationGain: Number.NaN }],
  ])('%s adds no climb', (_kind, update) => {
    store.dispatch(actions.startTracking());
    store.dispatch(actions.updateTrackableRunLocation(update));
    expect(getRun()).toMatchObject({ distance: 0, elevationGain: 0 });
  });
});

describe('the live pace', () => {
  /** Adds points: each pair is the second of a point, and the metres run by then. Returns the pace after each point. */
  const run = (...points: [second: number, metres: number][]) =>
    points.map(([second, distance]) => {
      const day_time = new Date(Date.parse(point.day_time) + second * 1000).toISOString();
      const location = { ...point, accuracy: 5, day_time };
      store.dispatch(
        actions.updateTrackableRunLocation({ location, distance, lastAccurateLocation: location }),
      );
      return Math.round(getRun().activePace.paceMS * 100) / 100;
    });
  const steady = (from: number, to: number, offsets = [0]) =>
    Array.from({ length: to - from + 1 }, (_, index): [number, number] => {
      const second = from + index + (offsets[index % offsets.length] ?? 0);
      return [second, second * 3];
    });

  beforeEach(() => void store.dispatch(actions.startTracking()));

  it.each([
    ['once a second', [0]],
    ['up to 0.02 seconds too early or too late', [0, -0.02, 0.013, 0.02, -0.017]],
  ])('stays the same when points come %s', (_when, offsets) => {
    const [first, second, ...later] = run(...steady(0, 40, offsets));
    expect([first, second]).toEqual([0, 0]);
    expect(new Set(later)).toEqual(new Set([3]));
  });

  it('follows the runner within some seconds', () => {
    run(...steady(0, 20));
    const slower = Array.from({ length: 9 }, (_, index): [number, number] => [21 + index, 61 + index]);
    expect(run(...slower).at(-1)).toBe(1);
  });

  it.each<[string, [number, number][]]>([
    [
      'a position that jumped, for which no metres were counted',
      [
        [21, 60],
        [22, 63],
      ],
    ],
    [
      'a clock that was set back',
      [
        [-3600, 63],
        [-3599, 66],
      ],
    ],
  ])('is not changed by %s', (_what, points) => {
    run(...steady(0, 20));
    expect(run(...points)).toEqual([3, 3]);
  });

  it('falls only if no point has come for three seconds, and is right again with the next one', () => {
    const tick = (seconds: number) => {
      pass(seconds);
      store.dispatch(actions.updateActivePace());
      return getRun().activePace.paceMS;
    };
    pass(20);
    run(...steady(0, 20));
    expect([tick(1), tick(1.9), tick(0.2), tick(1), tick(20)]).toEqual([3, 3, 1.5, 0.75, 0.375]);
    expect(run(...steady(21, 22))).toEqual([3, 3]);
    pass(5);
    store.dispatch(
      actions.updateTrackableRunLocation({ location: { ...point, accuracy: 50 }, distance: 66 }),
    );
    expect(getRun().activePace.paceMS).toBe(1.5);
  });

  it('is forgotten in a pause', () => {
    run(...steady(0, 20));
    store.dispatch(actions.pauseTracking());
    expect(getRun().activePace.paceMS).toBe(0);
    store.dispatch(actions.resumeTracking());
    expect(run([100, 60], [101, 62], [102, 64])).toEqual([0, 0, 2]);
  });
});

it('measures an exercise from where it began, and returns the same object until its figures change', () => {
  store.dispatch(actions.startTracking());
  store.dispatch(actions.updateTrackableRun({ distance: 1600, elevationGain: 12 }));
  const getMetrics = () => locationSelectors.getCurrentTrackablesMetrics(store.getState());
  expect(getMetrics()).toEqual({ distance: 0, activePaceMS: 0, elevationGain: 0 });

  store.dispatch(
    actions.createTrackable({ id: 'a', coachable: true, startDistance: 1200, startElevationGain: 10 }),
  );
  const metrics = getMetrics();
  expect(metrics).toEqual({ distance: 400, activePaceMS: 0, elevationGain: 2 });
  store.dispatch(actions.updateTrackableRun({ offsetLastLocation: true }));
  expect(getMetrics()).toBe(metrics);
});
