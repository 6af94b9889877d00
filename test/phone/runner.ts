import { vi } from 'vitest';
import type { TarvoLocation } from '../../src/records/run';
import { type Fix, phoneTracker } from './tracker';

const metre = 180 / (Math.PI * 6_371_000);

/**
 * Phones don't measure exactly once a second. Here, each point comes so many milliseconds before its second is over.
 */
const earliness = [40, 7, 23, 0, 31, 12, 38, 3, 26];
let count = 0;

const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);

/** Lets so many milliseconds pass. Shortly before they are over, the phone delivers the point that `find` returns. */
async function measureWithin(milliseconds: number, find: (passed: number) => Omit<Fix, 'timestamp'>) {
  const early = earliness[count++ % earliness.length] ?? 0;
  await pass(milliseconds - early);
  phoneTracker.deliver({ ...find(milliseconds - early), timestamp: Date.now() });
  await pass(early);
}

/**
 * Somebody who runs with the phone, and moves the test's fake clock on. The points come as on a real phone:
 *
 *     phoneRunner.reset();            // before each test, beside phoneTracker.reset()
 *     await phoneRunner.run(60);      // a minute to the north at 3 m/s, with a point a second
 *     await phoneRunner.run(20, 1.4); // slower; at 0 they stand
 *     await phoneRunner.runUntil(() => app.getResult());
 *     phoneRunner.place += 4000;      // brought somewhere else in no time
 *     await phoneRunner.follow(recordTrack(new Date())); // a real way, at its own speed
 *
 * Afterwards the clock has moved by whole seconds. While the app is in the background (`phoneApp.goTo`), three points
 * come at once. For single points that a test makes up, there is `phoneTracker.measure`.
 */
export const phoneRunner = {
  /** Metres north of the start. */
  place: 0,

  async run(seconds: number, speed = 3) {
    for (let second = 0; second < seconds; second++) {
      await measureWithin(1000, (passed) => ({
        latitude: 52.5 + (phoneRunner.place + (speed * passed) / 1000) * metre,
        longitude: 13.4,
        accuracy: 5,
      }));
      phoneRunner.place += speed;
    }
  },

  /**
   * Runs on until that is so. `goOn` can replace what happens in each second. If it isn't so after half an hour, the test
   * fails, and doesn't wait for ever.
   */
  async runUntil(isSo: () => unknown, goOn: (second: number) => Promise<void> = () => phoneRunner.run(1)) {
    for (let second = 1; !isSo(); second++) {
      if (second > 1800) throw new Error(`After half an hour, this is still not so: ${isSo}`);
      await goOn(second);
    }
  },

  /** Runs along a recorded track. Its first point comes in a second. */
  async follow(track: readonly TarvoLocation[]) {
    let before = Date.parse(track[0]?.day_time ?? '') - 1000;
    for (const { day_time, latitude, longitude, speed, elevation, accuracy, altitude_accuracy } of track) {
      const moment = Date.parse(day_time);
      await measureWithin(moment - before, () => ({
        ...{ latitude, longitude, speed, accuracy },
        altitude: elevation,
        altitudeAccuracy: altitude_accuracy,
      }));
      before = moment;
    }
  },

  reset() {
    phoneRunner.place = 0;
    count = 0;
  },
};
