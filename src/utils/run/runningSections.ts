import { ELEVATION_GAIN_COEF } from '@/constants/run';
import type { RawMetrics, RunningSection, Split, TarvoLocation, TrackableRun } from '@/records/run';
import type { WorkoutResult } from '@/records/workout';
import { calculatePaceFromMetrics } from './calculatePaceFromMetrics';
import { getTotalCaloriesBurned } from './calories';

/** A run as it is saved: its sections, and for each of them the points that lie in it. */
export interface SectionsWithPoints {
  sections: RunningSection[];
  points: TarvoLocation[][];
}

export const DEFAULT_RAW_METRICS: Readonly<RawMetrics> = Object.freeze({
  trackingTime: 0,
  pace: 0,
  elevation_gain: 0,
  distance: 0,
  splits: [],
  calories: 0,
});

export const DEFAULT_RUNNING_SECTION: Readonly<RunningSection> = Object.freeze({
  pace: '0',
  elevation_gain: 0,
  distance: 0,
  total_time: 0,
  calories: 0,
});

/** A workout has a section for each measured exercise. */
export function makeRunningSectionsFromResults(
  results: readonly WorkoutResult[],
  run?: Pick<TrackableRun, 'path'>,
  weight?: number,
): SectionsWithPoints {
  if (results.length === 0) return { sections: [{ ...DEFAULT_RUNNING_SECTION }], points: [] };
  const sections = results.map(({ trackingTime, distance, avgSpeed, elevationGain }) => {
    const speed = calculatePaceFromMetrics(trackingTime, distance, avgSpeed);
    return {
      pace: String(speed),
      elevation_gain: elevationGain * ELEVATION_GAIN_COEF,
      distance,
      total_time: trackingTime,
      calories: getTotalCaloriesBurned(trackingTime, speed, weight),
    };
  });
  return { sections, points: splitPath(run?.path ?? [], results) };
}

/** A free run is one section with the whole path. Without splits it was run on a treadmill. */
export function makeRunningSectionsAndRawMetricsFromFreeRun(
  metrics: { distance: number; elevationGain: number },
  run: Pick<TrackableRun, 'path'> | undefined,
  trackingTime: number,
  weight?: number,
  splits?: Split[] | null,
): SectionsWithPoints & { raw: RawMetrics } {
  if (!trackingTime) {
    return { raw: { ...DEFAULT_RAW_METRICS }, sections: [{ ...DEFAULT_RUNNING_SECTION }], points: [] };
  }
  const pace = calculatePaceFromMetrics(trackingTime, metrics.distance);
  const figures = {
    elevation_gain: metrics.elevationGain * ELEVATION_GAIN_COEF,
    distance: metrics.distance,
    calories: getTotalCaloriesBurned(trackingTime, pace, weight),
  };
  return {
    raw: { ...figures, pace, trackingTime, splits },
    sections: [{ ...figures, pace: String(pace), total_time: trackingTime }],
    points: [run?.path ?? []],
  };
}

/** The one section of a run whose figures were typed in. */
export function makeRunningSectionFromRawMetrics(
  raw?: Partial<RawMetrics>,
  totalTime?: number,
): { sections: RunningSection; points: TarvoLocation[][] } {
  if (!raw) return { sections: { ...DEFAULT_RUNNING_SECTION }, points: [] };
  const { pace, elevation_gain, distance, calories, trackingTime } = { ...DEFAULT_RAW_METRICS, ...raw };
  const total_time = totalTime || trackingTime;
  return { sections: { pace: String(pace), elevation_gain, distance, total_time, calories }, points: [] };
}

/** Hours of points are read once, not once for each exercise. */
function splitPath(path: readonly TarvoLocation[], results: readonly WorkoutResult[]) {
  const moments = path.map(({ day_time }) => Date.parse(day_time));
  return results.map(({ times }) => {
    const start = Date.parse(times.start);
    const end = Date.parse(times.end);
    const isInside = (moment = Number.NaN) => start <= moment && moment <= end;
    return path.filter((_, index) => isInside(moments[index]));
  });
}
