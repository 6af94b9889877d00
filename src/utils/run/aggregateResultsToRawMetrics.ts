import { ELEVATION_GAIN_COEF } from '@/constants/run';
import type { RawMetrics } from '@/records/run';
import type { WorkoutResult } from '@/records/workout';
import { roundTo } from '@/utils/numbers';
import { calculatePaceFromMetrics } from './calculatePaceFromMetrics';
import { getTotalCaloriesBurned } from './calories';
import { DEFAULT_RAW_METRICS } from './runningSections';

/** The totals of a workout, from what was measured of its exercises. */
export function aggregateResultsToRawMetrics(
  results: readonly WorkoutResult[] = [],
  weight?: number,
): RawMetrics {
  if (results.length === 0) return { ...DEFAULT_RAW_METRICS };
  const sum = (figure: 'trackingTime' | 'distance' | 'avgSpeed' | 'elevationGain') =>
    results.reduce((total, result) => total + (result[figure] || 0), 0);
  const trackingTime = sum('trackingTime');
  const distance = roundTo(sum('distance'), 2);
  const pace = calculatePaceFromMetrics(trackingTime, distance, sum('avgSpeed') / results.length);
  return {
    trackingTime,
    distance,
    pace,
    calories: getTotalCaloriesBurned(trackingTime, pace, weight),
    elevation_gain: roundTo(sum('elevationGain') * ELEVATION_GAIN_COEF),
  };
}
