import type { Fix, Tracker, TrackerNotice } from '../../src/platform/tracker.types';
import { appState } from './appState';

export type { Fix } from '../../src/platform/tracker.types';

const listeners = new Set<(fix: Fix) => void>();

/** Whether the tracker was switched on, and has delivered nothing yet. */
let isNew = false;
/** Points that were measured while the app was in the background, and that it hasn't got yet. */
let waiting: Fix[] = [];
/** The time of the last point that the app got. */
let handedOut = 0;

export const phoneTracker = {
  isOn: false,
  /** How many of the next calls fail. */
  failures: 0,
  /** The names of all calls so far, including those that failed. */
  calls: [] as string[],
  notice: undefined as TrackerNotice | undefined,
  /** The answer when the app asks for a single position. If undefined, the phone goes on looking for one. */
  position: undefined as Fix | undefined,

  /** Gives the app these points at once, if the tracker is on. */
  measure(...fixes: Fix[]) {
    if (!phoneTracker.isOn) return;
    for (const fix of fixes) for (const listener of [...listeners]) listener(fix);
  },

  /**
   * Gives the app a point in the way that phones do. In the background, the points of three seconds come together. And
   * the first point after each start is an old one that the phone remembers: three kilometres away, an hour ago.
   */
  deliver(fix: Fix) {
    if (!phoneTracker.isOn) return;
    if (isNew) {
      waiting = [{ ...fix, latitude: fix.latitude - 0.027, timestamp: fix.timestamp - 3_600_000 }];
      isNew = false;
    }
    waiting.push(fix);
    if (appState.current() !== 'active' && Math.abs(fix.timestamp - handedOut) < 2900) return;
    handedOut = fix.timestamp;
    phoneTracker.measure(...waiting.splice(0));
  },

  /** For tests that kill the app: nobody listens any more. */
  reset() {
    listeners.clear();
    isNew = false;
    waiting = [];
    handedOut = 0;
    Object.assign(phoneTracker, {
      isOn: false,
      failures: 0,
      calls: [],
      notice: undefined,
      position: undefined,
    });
  },
};

async function answer(call: string) {
  phoneTracker.calls.push(call);
  if (phoneTracker.failures === 0) return;
  phoneTracker.failures -= 1;
  throw new Error('The phone does not answer');
}

export const tracker: Tracker = {
  ready: () => answer('ready'),
  isOn: () => phoneTracker.isOn,
  async start(notice) {
    await answer('start');
    isNew = true;
    Object.assign(phoneTracker, { isOn: true, notice });
  },
  async stop() {
    await answer('stop');
    phoneTracker.isOn = false;
  },
  onLocation(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  getCurrentPosition: () =>
    new Promise((resolve) => {
      if (phoneTracker.position) resolve(phoneTracker.position);
    }),
};
