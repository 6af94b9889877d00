import type { Fix, Tracker, TrackerNotice } from '../../src/platform/tracker.types';
import { appState } from './appState';

export type { Fix } from '../../src/platform/tracker.types';

const listeners = new Set<(fix: Fix) => void>();

/** Nothing has come since it was switched on. */
let isNew = false;
/** Measured behind a locked screen, and not yet handed out. */
let waiting: Fix[] = [];
/** The time of the last one that was handed out. */
let handedOut = 0;

export const phoneTracker = {
  isOn: false,
  /** How many of the next calls fail. */
  failures: 0,
  /** What it was asked for, failures included. */
  calls: [] as string[],
  notice: undefined as TrackerNotice | undefined,
  /** The position that is found when it is asked for by itself. Without one the phone goes on looking. */
  position: undefined as Fix | undefined,

  /** Hands out what a running phone measures. */
  measure(...fixes: Fix[]) {
    if (!phoneTracker.isOn) return;
    for (const fix of fixes) for (const listener of [...listeners]) listener(fix);
  },

  /**
   * The same as phones do it: in a pocket three seconds of them at once, and first of all after each start a place that
   * the phone remembers: three kilometres away, an hour ago.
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

  /** For an app that was killed: nobody listens any more. */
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
