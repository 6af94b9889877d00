import { vi } from 'vitest';
import type { TarvoLocation } from '../../src/records/run';
import { type Fix, phoneTracker } from './tracker';

const metre = 180 / (Math.PI * 6_371_000);

/** No phone keeps to the second: its points come up to 20 ms before or after the moment that is 20 ms before it. */
const earliness = [40, 7, 23, 0, 31, 12, 38, 3, 26];
let count = 0;

const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);

/** Lets so many milliseconds pass, near the end of which the phone delivers the point found then. */
async function measureWithin(milliseconds: number, find: (passed: number) => Omit<Fix, 'timestamp'>) {
  const early = earliness[count++ % earliness.length] ?? 0;
  await pass(milliseconds - early);
  phoneTracker.deliver({ ...find(milliseconds - early), timestamp: Date.now() });
  await pass(early);
}

/**
 * Somebody who runs with the phone while the test's fake clock goes on, and whose points come as phones deliver them:
 *
 *     phoneRunner.reset();            // before each test, beside phoneTracker.reset()
 *     await phoneRunner.run(60);      // a minute to the north at 3 m/s, with a point a second
 *     await phoneRunner.run(20, 1.4); // slower; at 0 they stand
 *     phoneRunner.place += 4000;      // brought somewhere else in no time
 *     await phoneRunner.follow(recordTrack(new Date())); // a real way, at its own speed
 *
 * The clock then stands on the same millisecond as before, so many seconds later. Who goes to the background
 * (`phoneApp.goTo`) gets three points at once. `phoneTracker.measure` stays for single points that a test makes up.
 */
export const phoneRunner = {
  /** In metres north of the start. */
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

  /** The first point comes a second from now. */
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
