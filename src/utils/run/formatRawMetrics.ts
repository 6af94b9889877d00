import type { UnitSystems } from '@/constants/units';
import type { FormattedRunMetrics, RawMetrics } from '@/records/run';
import { getTimeFromSeconds } from '@/utils/durations';
import { formatMetersDistanceToSmall, metersDistanceFromBig } from './distances';
import { calculatePace } from './pace';

const noValue = '--';

/** The totals of a run as they are shown. */
export function formatRawMetrics(
  { trackingTime = 0, pace, elevation_gain, distance, calories = 0 }: Partial<RawMetrics> = {},
  unitSystem: UnitSystems | undefined,
): FormattedRunMetrics {
  return {
    trackingTime: getTimeFromSeconds(trackingTime),
    pace: pace ? calculatePace(pace, unitSystem) : noValue,
    elevation: elevation_gain ? formatMetersDistanceToSmall(elevation_gain, unitSystem) : noValue,
    distance: metersDistanceFromBig(distance, unitSystem),
    calories: String(Math.round(calories * 10) / 10),
  };
}
