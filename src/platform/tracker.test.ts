import type { LocationTaskOptions } from 'expo-location';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { Fix } from './tracker.types';

/** What the system keeps when it kills the app: the registered task. */
const system = vi.hoisted(() => ({
  isTaskOn: false,
  refuses: false,
  /** Whether the phone tells any app where it is. */
  isLocationOn: true,
  /** What happens when the system asks whether to switch the location on. */
  ask: async () => {},
  deliver: async (_body: { data?: object }) => {},
}));

vi.mock('expo-task-manager', () => ({
  defineTask: (_name: string, task: typeof system.deliver) => {
    system.deliver = task;
  },
}));
vi.mock('expo-location', () => ({
  Accuracy: {},
  ActivityType: {},
  hasStartedLocationUpdatesAsync: async () => system.isTaskOn,
  hasServicesEnabledAsync: async () => system.isLocationOn,
  enableNetworkProviderAsync: () => system.ask(),
  /** Android only lets an app go on behind a locked screen while it shows a notice. */
  async startLocationUpdatesAsync(_task: string, { foregroundService }: LocationTaskOptions) {
    if (system.refuses) throw new Error('Not while the app is in the background');
    if (!foregroundService) throw new Error('Not without a notice');
    system.isTaskOn = true;
  },
  async stopLocationUpdatesAsync() {
    system.isTaskOn = false;
  },
}));

const notice = { title: 'Run', body: 'Goes on' };
const unknown = { altitude: null, accuracy: 0, altitudeAccuracy: -1, heading: null, speed: -1 };
const positions = (...times: number[]) => ({
  data: {
    locations: times.map((timestamp) => ({
      coords: { latitude: 52.5, longitude: 13.4, ...unknown },
      timestamp,
    })),
  },
});

/** A start of the app, over a task that an earlier one may have left. */
async function open() {
  vi.resetModules();
  // Without the ".js", the test phone's module would be loaded in its place.
  const { tracker } = await import('./tracker.js');
  const heard: Fix[] = [];
  tracker.onLocation((fix) => heard.push(fix));
  return { tracker, heard };
}

beforeEach(() => {
  Object.assign(system, { isTaskOn: false, refuses: false, isLocationOn: true });
});

it('reports each position of a list, without the figures that the phone doesn’t know', async () => {
  const { tracker, heard } = await open();
  await tracker.start(notice);
  await system.deliver(positions(1, 2));
  await system.deliver({});
  expect(heard.map(({ timestamp }) => timestamp)).toEqual([1, 2]);
  expect(heard[0]).toEqual({ latitude: 52.5, longitude: 13.4, speed: -1, timestamp: 1 });
});

it('ends the tracking of a run that was killed, at the next start by a person or by the system', async () => {
  system.isTaskOn = true;
  const opened = await open();
  await opened.tracker.ready();
  expect(system.isTaskOn).toBe(false);

  system.isTaskOn = true;
  const { heard } = await open();
  await system.deliver(positions(1));
  expect([heard, system.isTaskOn]).toEqual([[], false]);
});

it('goes on if a new run begins while the last one is still being ended', async () => {
  const { tracker } = await open();
  await tracker.start(notice);
  const isEnding = tracker.stop();
  await tracker.start(notice);
  await isEnding;
  await tracker.ready();
  expect([tracker.isOn(), system.isTaskOn]).toEqual([true, true]);
});

it('can be tried again after Android has refused it', async () => {
  const { tracker } = await open();
  system.refuses = true;
  await expect(tracker.start(notice)).rejects.toThrow();
  expect(tracker.isOn()).toBe(false);
  system.refuses = false;
  await tracker.start(notice);
  expect(system.isTaskOn).toBe(true);
});

describe('on a phone whose location is switched off', () => {
  beforeEach(() => {
    system.isLocationOn = false;
  });

  it('starts once its owner has switched it on', async () => {
    const { tracker } = await open();
    system.ask = vi.fn(async () => {
      system.isLocationOn = true;
    });
    await tracker.start(notice);
    expect([tracker.isOn(), system.isTaskOn]).toEqual([true, true]);
  });

  it('asks once in a run, and stays off until the location is on', async () => {
    const { tracker } = await open();
    system.ask = vi.fn(() => Promise.reject(new Error('Refused')));
    await tracker.start(notice);
    await tracker.start(notice);
    expect([tracker.isOn(), system.isTaskOn]).toEqual([false, false]);
    expect(system.ask).toHaveBeenCalledOnce();
    system.isLocationOn = true;
    await tracker.start(notice);
    expect([tracker.isOn(), system.isTaskOn]).toEqual([true, true]);
    await tracker.stop();
    system.isLocationOn = false;
    await tracker.start(notice);
    expect(system.ask).toHaveBeenCalledTimes(2);
  });

  it('doesn’t start if the run has ended before the person answers', async () => {
    const { tracker } = await open();
    system.ask = () => tracker.stop();
    await tracker.start(notice);
    expect([tracker.isOn(), system.isTaskOn]).toEqual([false, false]);
  });
});
