import { describe, expect, it } from 'vitest';
import type { WorkoutResult } from '@/records/workout';
import { recordTrack } from '../../../test/recordedTrack';
import { aggregateResultsToRawMetrics } from './aggregateResultsToRawMetrics';
import { calculateMET, getTotalCaloriesBurned } from './calories';
import { getActivityEffortDetails } from './getActivityEffortDetails';
import { getHeartRateZones } from './getHeartRateZones';
import { getRunNameFromTimestamp } from './runNames';
import {
  DEFAULT_RAW_METRICS,
  DEFAULT_RUNNING_SECTION,
  makeRunningSectionFromRawMetrics,
  makeRunningSectionsAndRawMetricsFromFreeRun,
  makeRunningSectionsFromResults,
} from './runningSections';

it.each([
  [0, 0],
  [2.2, 0],
  [5, 3.9875],
  [8, 8.7538],
  [10, 9.7],
  [18, 18.35],
  [19.3, 16.6],
  [20.9, 23],
  [30, 23],
])('takes %s km/h for %s times the energy of rest', (speed, met) => {
  expect(calculateMET(speed)).toBeCloseTo(met, 4);
});

it('estimates calories only for somebody who has a weight and moves', () => {
  const speed = 10 / 3.6;
  expect(getTotalCaloriesBurned(1800, speed, 70)).toBe(357);
  expect([getTotalCaloriesBurned(1800, speed, 0), getTotalCaloriesBurned(1800, 0, 70)]).toEqual([0, 0]);
});

describe('the figures of a workout', () => {
  const track = recordTrack(new Date('2026-03-02T10:00:00.000Z'));
  const result = (changes: Partial<WorkoutResult>): WorkoutResult => ({
    times: { start: '2026-03-02T10:00:00.000Z', end: '2026-03-02T10:01:00.000Z' },
    distance: 1000,
    trackingTime: 600,
    elevationGain: 120,
    avgSpeed: 1.5,
    ...changes,
  });

  it('are added up from its exercises, each of which has its points', () => {
    const second = { start: '2026-03-02T10:01:00.000Z', end: '2026-03-02T10:02:00.000Z' };
    const results = [result({}), result({ avgSpeed: 2, elevationGain: 35, times: second })];
    const totals = { trackingTime: 1200, distance: 2000, pace: 2000 / 1200, elevation_gain: 16 };
    expect(aggregateResultsToRawMetrics(results, 70)).toMatchObject(totals);
    const { sections, points } = makeRunningSectionsFromResults(results, { path: track }, 70);
    expect(sections).toMatchObject([
      { elevation_gain: 12, pace: String(1000 / 600), total_time: 600 },
      { elevation_gain: 3.5 },
    ]);
    // The point between two exercises belongs to both.
    expect(points).toEqual([track.slice(0, 30), track.slice(29)]);
  });

  it('are zero without results, and only a pace if there was no time', () => {
    expect(aggregateResultsToRawMetrics([])).toEqual(DEFAULT_RAW_METRICS);
    expect(makeRunningSectionsFromResults([])).toEqual({ sections: [DEFAULT_RUNNING_SECTION], points: [] });
    const results = [1.5, 2].map((avgSpeed) => result({ avgSpeed, trackingTime: 0 }));
    expect(aggregateResultsToRawMetrics(results, 70)).toMatchObject({ pace: 1.75, calories: 0 });
  });

  it('of a free run come from its clock, and those of a treadmill run from its form', () => {
    const metrics = { distance: 3000, elevationGain: 50 };
    const { raw, sections } = makeRunningSectionsAndRawMetricsFromFreeRun(metrics, { path: track }, 1200, 70);
    expect(raw).toMatchObject({ pace: 2.5, trackingTime: 1200, elevation_gain: 5 });
    expect(sections).toMatchObject([{ pace: '2.5', total_time: 1200, distance: 3000 }]);
    expect(makeRunningSectionFromRawMetrics(raw, 1300).sections).toMatchObject({
      pace: '2.5',
      total_time: 1300,
    });
    expect(makeRunningSectionFromRawMetrics(raw).sections).toMatchObject({ total_time: 1200 });
  });
});

it.each([
  ['2026-03-08T04:59:00', 'Sunday Night Run'],
  ['2026-03-09T05:00:00', 'Monday Morning run'],
  ['2026-03-11T17:59:00', 'Wednesday Afternoon Run'],
  ['2026-03-13T18:00:00', 'Friday Evening run'],
])('calls a run at %s "%s"', (moment, name) => {
  expect(getRunNameFromTimestamp(moment)).toBe(name);
});

it.each([
  [undefined, undefined],
  [3, 'postRun:easy'],
  [4, 'postRun:moderate'],
  [6, 'postRun:moderate'],
  [9, 'postRun:hard'],
  [10, 'postRun:maxEffort'],
])('calls an effort of %s "%s"', (effort, name) => {
  expect(getActivityEffortDetails(effort).name).toBe(name);
});

it.each([
  [19, 195],
  [20, 192],
  [65, 158],
  [0, 195],
  [250, 195],
])('gives an age of %i zones up to %i beats', (age, top) => {
  expect(getHeartRateZones(age).at(-1)).toBe(top);
});
