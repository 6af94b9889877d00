import { now } from '@zuroruride/ru-duzav/time';
import type { TarvoLocation, Trackable } from '@/records/run';

/**
 * When a part of the run began and ended, by the clock that has dated its points. The phone's own clock may differ from
 * that: it can be wrong, or be set anew in mid-run.
 */
export function getTimesOnPath(
  { startDate, startPoint, endDate }: Trackable,
  path: readonly TarvoLocation[] = [],
) {
  const moments = path.slice(startPoint ?? path.length).map(({ day_time }) => day_time);
  moments.sort();
  const end = endDate ?? now().toISOString();
  return { start: moments[0] ?? startDate ?? end, end: moments.at(-1) ?? end };
}
