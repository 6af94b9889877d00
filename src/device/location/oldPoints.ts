import { now } from '@zuroruride/ru-duzav/time';
import type { Fix } from '@/platform/tracker';
import type { TrackableRun } from '@/records/run';
import { getElapsed } from '@/utils/run/getElapsed';
import { isCoordsEqual } from '@/utils/run/locations';

/**
 * Milliseconds. A position can arrive up to ten minutes after a newer one, because phones hold some back. If it seems
 * even older, the clock was set back.
 */
const longestDelay = 10 * 60_000;
/** Most positions arrive within so many milliseconds. */
const usualDelay = 500;
/** Milliseconds. When it arrives, a remembered position is at least so much older than the next one. */
const shortestMemory = 5000;

/**
 * Whether this position has come before, or comes after a newer one. If it was taken just now, it can't be late: the
 * last one only seems newer because the clock was set back in between.
 */
export function isOvertaken({ timestamp }: Fix, { lastLocation }: TrackableRun) {
  if (!lastLocation) return false;
  const delay = Date.parse(lastLocation.day_time) - timestamp;
  const isNew = Math.abs(now().getTime() - timestamp) < usualDelay;
  return delay === 0 || (delay > 0 && delay < longestDelay && !isNew);
}

/**
 * Whether the phone has lost its place and repeats the last one, to the centimetre. If that counted as a new point, the
 * way to the next true one would look like a leap.
 */
export const isFrozen = (fix: Fix, { lastAccurateLocation: last }: TrackableRun) =>
  last !== undefined && isCoordsEqual(last, fix);

/**
 * Whether the last point is a place that the phone only remembered: iPhones begin with the place where they were last.
 * When it came, it was much older than this position is now. So is a point that the phone has held back in a pocket,
 * but that one comes together with this position, and is no older than the run.
 */
export function isRemembered(
  { activePace, delays, lastAccurateLocation: last, lastStartDate }: TrackableRun,
  fix: Fix,
) {
  if (activePace.from || !delays || !last) return false;
  const moment = now();
  const age = delays.last - (moment.getTime() - fix.timestamp);
  const lastCame = Date.parse(last.day_time) + delays.last;
  const cameTogether = moment.getTime() - lastCame < usualDelay;
  const longestWait = cameTogether ? getElapsed(lastStartDate, moment.toISOString()) : 0;
  return age > shortestMemory + longestWait;
}
