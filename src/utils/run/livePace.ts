import type { ActivePace, TarvoLocation, TrackableRun } from '@/records/run';
import { getElapsed } from './getElapsed';

/**
 * Milliseconds. The live pace is measured over at least 1.5 seconds of running. After 7 seconds, measuring begins
 * again.
 */
const shortestWindow = 1500;
const longestWindow = 7000;
/** Milliseconds. If no accurate point comes for so long, the live pace falls: the runner may be standing. */
const longestSilence = 3000;

/** The live pace before anything is measured. */
export const getDefaultActivePace = (): ActivePace => ({ distance: 0, paceMS: 0 });

export function forgetPace(run: TrackableRun) {
  run.activePace = getDefaultActivePace();
  if (run.delays) run.delays.shortest = undefined;
}

/**
 * Measures the live pace with an accurate point, which lies so many metres beyond the last one and has just arrived,
 * and notes how long it took to arrive. What counts for the pace is when points were taken: they arrive some
 * milliseconds early or late, and in a pocket several at once.
 */
export function measurePace(run: TrackableRun, { day_time }: TarvoLocation, metres: number, arrival: string) {
  const { activePace: pace, lastAccurateLocation: last } = run;
  // The last point doesn't count after a pause, nor if it seems newer than this one: then the clock that dates the
  // points was set back.
  const before = !run.offsetLastLocation && last && last.day_time < day_time ? last.day_time : undefined;

  const delay = Date.parse(arrival) - Date.parse(day_time);
  const shortest = before ? run.delays?.shortest : undefined;
  run.delays = { last: delay, shortest: Math.min(shortest ?? delay, delay) };

  if (!before || metres <= 0) {
    pace.from = undefined;
    pace.distance = 0;
    return;
  }
  pace.from ??= before;
  pace.distance += metres;
  const elapsed = getElapsed(pace.from, day_time);
  if (elapsed >= shortestWindow) pace.paceMS = (pace.distance / elapsed) * 1000;
  if (elapsed < longestWindow) return;
  // Measuring begins again with the last step, so that there is always a pace to show.
  pace.from = before;
  pace.distance = metres;
}

export function letPaceFall({ activePace, delays, lastAccurateLocation: last }: TrackableRun, stamp: string) {
  if (!last) return;
  const silence = Date.parse(stamp) - Date.parse(last.day_time) - (delays?.last ?? 0);
  if (silence >= longestSilence) activePace.paceMS /= 2;
}
