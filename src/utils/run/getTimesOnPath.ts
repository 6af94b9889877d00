import { now } from '@zuroruride/ru-duzav/time';
import type { TarvoLocation, Trackable } from '@/records/run';

/**
 * From when to when a part of the run went on, by the clock that has dated its points. That of the phone can be set
 * wrong, or anew in mid-run, while satellites keep their own.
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
