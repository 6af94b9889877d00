import { describe, expect, it } from 'vitest';
import type { TarvoLocation } from '@/records/run';
import {
  calculateDistance,
  calculateElevationGain,
  calculateLocationElevationGain,
  createTarvoLocation,
  getElevation,
  isCoordAccurate,
  isLeap,
} from './locations';

const at = (latitude: number, more?: Partial<TarvoLocation>): TarvoLocation => ({
  latitude,
  longitude: 0,
  speed: 0,
  day_time: '2024-05-01T10:00:00.000Z',
  elevation: 0,
  accuracy: 5,
  ...more,
});

describe('a step of a thousandth of a degree', () => {
  it.each([
    [5, 5, 111.19],
    [10, 15, 111.19],
    [20, 20, 69.5],
    [20, 30, 55.6],
    [61, 5, 0],
    [0, 5, 0],
    [undefined, 5, 0],
  ])('between points that are accurate to %s and %s metres counts as %s metres', (before, after, metres) => {
    const from = at(0, { accuracy: before });
    const to = at(0.001, { accuracy: after });
    expect(calculateDistance(from, to)).toBeCloseTo(metres, 2);
  });
});

it.each([
  [1023, 5, 39, 979],
  [1023, 5, 5, 1023],
  [221, 5, 39, 177],
  [219, 5, 39, 124.4],
])('counts a tunnel of %s m, with ends accurate to %s and %s m, as %s m', (way, before, after, metres) => {
  const end = at(way / 111_194.93, { accuracy: after });
  expect(calculateDistance(at(0, { accuracy: before }), end)).toBeCloseTo(metres, 1);
});

it('measures the steps of a walk as exactly as a long way', () => {
  const steps = Array.from({ length: 1000 }, (_, step) => at(48 + step * 0.000009));
  const sum = steps.reduce((metres, point, index) => metres + calculateDistance(steps[index - 1], point), 0);
  expect(sum).toBeCloseTo(calculateDistance(steps[0], steps.at(-1)), 3);
});

it.each([
  ['a sprint', 12, 1, false],
  ['a way without signal', 3000, 900, false],
  ['two points in the same moment', 90, 0, false],
  ['a train', 200, 1, true],
  ['a flight', 2_000_000, 7200, true],
])('%s is a leap (%s m in %s s): %s', (_what, metres, seconds, expected) => {
  const end = new Date(Date.parse('2024-05-01T10:00:00Z') + seconds * 1000).toISOString();
  expect(isLeap(at(10), at(10 + metres / 111_195, { day_time: end }))).toBe(expected);
});

it.each([
  [100, 20, 90],
  [100, 20.5, 0],
  [100, -1, 0],
  [100, -0.5, 100.25],
  [5, 12, 0],
  [100, undefined, 0],
  [undefined, 5, 0],
])('takes an altitude of %s m, accurate to %s m, for %s m', (altitude, accuracy, elevation) => {
  expect(getElevation(altitude, accuracy)).toBe(elevation);
});

it.each([
  [100, 100.4, 0],
  [100, 100.5, 1],
  [0, 50, 0],
  [50, 40, 0],
])('counts the way up from %s m to %s m as %s m', (before, after, gain) => {
  expect(calculateElevationGain(before, after)).toBe(gain);
});

it('counts no climb without a step', () => {
  expect(calculateLocationElevationGain(at(1, { elevation: 10 }), at(1, { elevation: 90 }))).toBe(0);
});

it('makes a point from a position, in the form that the backend takes', () => {
  const fix = {
    latitude: 48.2,
    longitude: 10.5,
    speed: -1,
    timestamp: 1000,
    altitude: 50,
    altitudeAccuracy: 4,
  };
  const location = createTarvoLocation(fix);
  expect(location).toEqual({
    latitude: 48.2,
    longitude: 10.5,
    speed: 0,
    day_time: '1970-01-01T00:00:01.000Z',
    elevation: 48,
    altitude_accuracy: 4,
  });
  expect(isCoordAccurate(location)).toBe(false);
});
