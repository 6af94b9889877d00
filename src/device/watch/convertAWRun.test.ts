import { expect, it } from 'vitest';
import { watchPlanRun, watchRun } from '../../../test/watchRuns';
import {
  convertAWPlanRunToRunningSections,
  convertAWPlanRunToSingleRunningSection,
  convertAWRunToRunningSection,
} from './convertAWRun';

const kilometre = {
  elevation_gain: 4,
  distance: 1000,
  pace: '2.75',
  total_time: 360,
  hr_average: 141,
  calories: 71,
};

it('keeps what was measured, in the units and names of saved runs', () => {
  const { sections, points } = convertAWRunToRunningSection(watchRun());
  expect(sections).toEqual(kilometre);
  expect(points[0]).toEqual({
    latitude: 52.5,
    longitude: 13.4,
    speed: 2.8,
    elevation: 34,
    day_time: '2026-03-04T07:00:00.000Z',
    accuracy: 5,
    altitude_accuracy: 3,
  });
});

it('makes a section for each exercise, or a single one for all', () => {
  const run = watchPlanRun();
  const { sections, points } = convertAWPlanRunToRunningSections(run);
  expect(sections).toEqual([kilometre, kilometre]);
  expect(points.map(({ length }) => length)).toEqual([2, 2]);
  const whole = convertAWPlanRunToSingleRunningSection(run);
  expect(whole.sections).toEqual({ ...kilometre, distance: 2000, total_time: 719, calories: 141 });
  expect(whole.points).toHaveLength(4);
});

it('converts a run even if the watch could not measure everything', () => {
  const missing = { duration: undefined, avgHeartRate: undefined, calories: undefined };
  const [fix] = watchRun().locations;
  const run = { ...watchPlanRun(), ...missing, avgSpeed: 3, locations: [null, { ...fix, speed: -1 }] };
  const asSent = (section: object) => JSON.parse(JSON.stringify(section));

  const free = convertAWRunToRunningSection(run as never);
  const section = { elevation_gain: 4, distance: 2000, pace: '3', total_time: null };
  expect(asSent(free.sections)).toEqual({ ...section, calories: 0 });
  expect(free.points).toMatchObject([{ speed: -1 }]);
  expect(asSent(convertAWPlanRunToSingleRunningSection(run as never).sections)).toEqual({
    ...section,
    calories: null,
  });
});
