import { describe, expect, it } from 'vitest';
import type { HistoryRun, HistoryWorkoutItem } from '@/records/history';
import {
  formatHistoryElevation,
  formatHistoryPace,
  formatHistoryRunMetrics,
  formatHistoryWorkoutMetrics,
  isUsingOldElevation,
} from './historyFigures';

it.each([
  [2.5, '6:40'],
  ['2.5', '6:40'],
  ['6:40', '6:40'],
  ['abc', '--'],
  [undefined, '--'],
  ['0', '--'],
])('shows a pace of %s as %s', (pace, text) => {
  expect(formatHistoryPace(pace, 'metric')).toBe(text);
});

it.each([
  [120, 'metric', true, '+12 m'],
  [0, 'metric', false, '0 m'],
  [1500, 'metric', false, '+1500 m'],
  [2500, 'imperial', false, '+8202 ft'],
  [undefined, 'metric', false, '--'],
] as const)('shows a climb of %s (%s, old: %s) as %s', (climb, units, isOld, text) => {
  expect(formatHistoryElevation(climb, units, isOld)).toBe(text);
});

it.each([
  ['Tarvo 1.10.0', true],
  ['Tarvo 1.9.7', true],
  ['Tarvo 1.10.1', false],
  ['Tarvo 1.10', true],
  [undefined, true],
])('corrects the climb of a run that %s has saved: %s', (source, isOld) => {
  expect(isUsingOldElevation(source)).toBe(isOld);
});

describe('a past workout', () => {
  const item: HistoryWorkoutItem = {
    id: 1,
    type: 'trainingPlan',
    completion_date: '2026-03-02T10:00:00.000Z',
    time_spent: 1200,
    pace: 2.5,
    elevation_gain: 100,
    source: 'Tarvo 1.9.0',
  };
  const run: HistoryRun = { id: 2, distance: 1500, total_time: 600, pace: '2.5', elevation_gain: 50 };

  it('adds up its runs', () => {
    const runs = [run, { ...run, pace: '0', mode: 'outdoor', hr_average: 141 } as const];
    const detail = { time_spent: 1300, calories: 210.4, runs };
    const { formatted, totalTime, totals } = formatHistoryWorkoutMetrics(item, detail, 'metric');
    expect(totalTime).toBe(1300);
    expect(totals).toMatchObject({ distance: 3000, pace: 2.5, individualPace: 2.5 });
    expect(formatted).toEqual({
      trackingTime: '00:21:40',
      distance: '3 km',
      pace: '6:40',
      calories: '210',
      avgHeartRate: '141',
      elevation: '+10 m',
    });
  });

  it('on a treadmill shows the figures of the run, which may have been corrected', () => {
    const corrected: HistoryRun = {
      ...run,
      distance: 4000,
      total_time: 1200,
      pace: '3.4',
      mode: 'treadmill',
    };
    const { formatted } = formatHistoryWorkoutMetrics(item, { runs: [corrected] }, 'metric');
    expect(formatted).toMatchObject({ distance: '4 km', pace: '4:54', elevation: '+50 m' });
  });

  it('shows the figures of the list until its runs have come', () => {
    const { formatted } = formatHistoryWorkoutMetrics({ ...item, distance: 3000 }, undefined, 'metric');
    const known = { trackingTime: '00:20:00', distance: '3 km', pace: '6:40', elevation: '+10 m' };
    expect(formatted).toMatchObject({ ...known, calories: undefined });
  });

  it('corrects the climb of a single run only if an old version has measured it outdoors', () => {
    const write = (changes: Partial<HistoryRun>) =>
      formatHistoryRunMetrics({ ...run, source: 'Tarvo 1.9.0', ...changes }, 'imperial');
    const others = { trackingTime: '00:10:00', distance: '0.93 mi', pace: '10:44' };
    expect(write({ mode: 'outdoor' })).toEqual({ ...others, elevation: '+16 ft' });
    expect(write({})).toEqual({ ...others, elevation: '+164 ft' });
  });
});
