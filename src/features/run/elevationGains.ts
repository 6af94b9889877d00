import type { RunningSection } from '@/records/run';

export interface ElevationSample {
  elevation: number;
}

/** Metres that count as a rise. A second of running brings less, so rises are added up until they count. */
const leastRise = 0.5;

/** The climb along samples in whole metres, and the first and the last of them. */
export function prepareElevationGainResults(samples: readonly ElevationSample[]) {
  let gain = 0;
  let from = Number.POSITIVE_INFINITY;
  for (const { elevation } of samples) {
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
  points: readonly (readonly unknown[])[],
  samples: readonly (ElevationSample | undefined)[],
): (number | undefined)[] {
  let next = 0;
  return points.map(({ length }) => {
    const own = samples.slice(next, next + length).filter((sample) => sample !== undefined);
    next += length;
    return length > 0 && own.length === length ? prepareElevationGainResults(own).gain : undefined;
  });
}

export const withGains = (sections: readonly RunningSection[], gains: readonly (number | undefined)[]) =>
  sections.map((section, index) => ({
    ...section,
    elevation_gain: gains[index] ?? section.elevation_gain,
  }));
