import type { Split } from '@/records/run';

/** The split under way: what the finished ones leave of the run's distance and time. */
export function getCurrentSplitMetrics(
  splits: readonly Split[],
  metrics: { distance: number },
  time: number,
): Split {
  let distance = metrics.distance;
  let duration = time;
  for (const split of splits) {
    distance -= split.distance;
    duration -= split.duration;
  }
  distance = Math.max(distance, 0);
  duration = Math.max(duration, 1);
  return { distance, speedMS: distance / duration, duration };
}
