import { expect, it } from 'vitest';
import type { UnitSystems } from '@/constants/units';
import type { RawMetrics } from '@/records/run';
import { formatRawMetrics } from './formatRawMetrics';

it.each<[string, Partial<RawMetrics> | undefined, UnitSystems, string[]]>([
  ['nothing', undefined, 'metric', ['00:00', '--', '--', '0.0 km', '0']],
  [
    'a run that went nowhere',
    { distance: 0, pace: 0, elevation_gain: 0 },
    'imperial',
    ['00:00', '--', '--', '0 mi', '0'],
  ],
  [
    'a run in kilometres',
    { trackingTime: 3725, pace: 2.5, elevation_gain: 38.5, distance: 10005, calories: 12.34 },
    'metric',
    ['01:02:05', '6:40', '39 m', '10.01 km', '12.3'],
  ],
  [
    'a run in miles',
    { pace: 2.5, elevation_gain: 10, distance: 1500 },
    'imperial',
    ['00:00', '10:44', '33 ft', '0.93 mi', '0'],
  ],
  ['a pace of more than an hour', { pace: 1000 / 3900 }, 'metric', ['00:00', '65:00', '--', '0.0 km', '0']],
  ['a standstill', { pace: 0.1111 }, 'metric', ['00:00', '--', '--', '0.0 km', '0']],
  ['hardly a walk', { pace: 0.1112 }, 'metric', ['00:00', '149:53', '--', '0.0 km', '0']],
])('shows %s', (_what, raw, unitSystem, expected) => {
  const { trackingTime, pace, elevation, distance, calories } = formatRawMetrics(raw, unitSystem);
  expect([trackingTime, pace, elevation, distance, calories]).toEqual(expected);
});
