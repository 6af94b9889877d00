import { now } from '@zuroruride/ru-duzav/time';
import type { Split, TarvoLocation, TrackableRun } from '@/records/run';
import { getElapsed } from '@/utils/run/getElapsed';

/**
 * The split that this point ends, if any. A point ends at most one: after a long step over two marks, the next point
 * ends the second split.
 */
export function getFinishedSplit(
  run: TrackableRun,
  distance: number,
  { day_time }: TarvoLocation,
): Split | undefined {
  const { splits, lastStartDate, lastAccurateLocation: last, delays } = run;
  const { currentSplit, currentDuration, threshold } = splits;
  const beyond = distance - currentSplit * threshold;
  if (beyond < 0) return undefined;
  const moment = now();
  const delay = moment.getTime() - Date.parse(day_time);
  // How long the point was held back, in a pocket for example: its delay, less the shortest one of this run.
  const wait = Math.max(delay - (delays?.shortest ?? delay), 0);
  const elapsed = currentDuration + (getElapsed(lastStartDate, moment.toISOString()) - wait) / 1000;
  // The runner has passed the mark somewhere within the last step. The pace in that step is taken for even.
  const step = distance - run.distance;
  const sinceMark =
    beyond < step
      ? (getElapsed(last?.day_time, day_time) / 1000) * (beyond / step)
      : elapsed * (beyond / (threshold + beyond));
  const duration = Math.max(Math.floor(elapsed - sinceMark), 1);
  return { distance: threshold, speedMS: threshold / duration, duration };
}
