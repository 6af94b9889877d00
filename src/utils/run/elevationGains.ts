import type { RunningSection, TarvoLocation } from '@/records/run';
import { getElapsed } from './getElapsed';

export interface ElevationSample {
  elevation: number;
}

type Moment = Pick<TarvoLocation, 'day_time'>;

/** Metres that count as a rise. A second of running brings less, so rises are added up until they count. */
const leastRise = 0.5;
/**
 * Milliseconds. After so long without a point, the climb begins anew: the runner has most likely paused, and may have
 * taken a cable car. In a tunnel, a few metres are lost.
 */
const longestGap = 60_000;

/**
 * The climb along samples in whole metres, and the first and the last of them. The points say when each sample was
 * reached.
 */
export function prepareElevationGainResults(
  samples: readonly ElevationSample[],
  points: readonly Moment[] = [],
) {
  let gain = 0;
  let from = Number.POSITIVE_INFINITY;
  for (const [index, { elevation }] of samples.entries()) {
    const { day_time = '' } = points[index] ?? {};
    if (getElapsed(points[index - 1]?.day_time, day_time) > longestGap) from = Number.POSITIVE_INFINITY;
    // 0 stands for a height that nobody knows.
    if (elevation <= 0) continue;
    const rise = elevation - from;
    if (rise >= leastRise) gain += rise;
    if (rise >= leastRise || rise < 0) from = elevation;
  }
  return { gain: Math.round(gain), bounds: [samples[0], samples.at(-1)] as const };
}

/**
 * The climb of each section, from one sample for each point of the run. A section that lacks points or samples has
 * none, and keeps what the phone has measured.
 */
export function findSectionGains(
  points: readonly (readonly Moment[])[],
  samples: readonly (ElevationSample | undefined)[],
): (number | undefined)[] {
  let next = 0;
  return points.map((path) => {
    const { length } = path;
    const own = samples.slice(next, next + length).filter((sample) => sample !== undefined);
    next += length;
    return length > 0 && own.length === length ? prepareElevationGainResults(own, path).gain : undefined;
  });
}

export const withGains = (sections: readonly RunningSection[], gains: readonly (number | undefined)[]) =>
  sections.map((section, index) => ({
    ...section,
    elevation_gain: gains[index] ?? section.elevation_gain,
  }));
