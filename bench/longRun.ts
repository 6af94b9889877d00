import type { TarvoLocation } from '../src/records/run';

/**
 * Where the runner is after so many seconds. The path winds, so that the numbers have as many digits as those of a
 * phone.
 */
export const pointAt = (second: number) =>
  ({
    latitude: 52.5163 + second * 0.000021 + Math.sin(second / 40) * 0.00013,
    longitude: 13.3777 + Math.sin(second / 300) * 0.004,
    speed: 2.8 + Math.sin(second / 9) / 3,
    day_time: new Date(Date.UTC(2026, 4, 1, 8, 0, second)).toISOString(),
    elevation: 34 + Math.sin(second / 500) * 12,
    accuracy: 4 + (second % 5),
    altitude_accuracy: 3,
  }) satisfies TarvoLocation;
