import { expect, it } from 'vitest';
import type { RunningMetricsTypes } from '@/constants/runningMetrics';
import { calculateSteps } from './calculateSteps';
import { getRunningMetricsMetrics } from './runningMetrics';

it.each<[RunningMetricsTypes, string[]]>([
  ['pace_distance_duration', ['Pace', 'Distance', 'Time']],
  ['benchmark', ['Distance', 'Current pace min/mi', 'Time']],
  ['treadmill', ['Time']],
])('shows the figures of "%s"', (layout, labels) => {
  const { primary, secondaries = [] } = getRunningMetricsMetrics(layout, 'imperial');
  expect([primary, ...secondaries].map(({ label }) => label)).toEqual(labels);
});

it.each([
  [3, 175, '257'],
  [-1, 175, '0'],
  [3, undefined, '0'],
])('counts the steps a minute at %s m/s and %s cm: %s', (speed, height, steps) => {
  expect(calculateSteps(speed, height)).toBe(steps);
});
