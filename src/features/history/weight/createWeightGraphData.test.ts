import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { WeightGraphTypes } from '@/constants/weight';
import { locale } from '@/locales';
import { createWeightGraphData } from './createWeightGraphData';
import { filterEntriesByType } from './weightPeriods';
import { getGraphTitle, getWeightEntryTitle } from './weightTexts';

const { WEEK, MONTH, YEAR, ALL } = WeightGraphTypes;

/** Newest first, as the server has it. */
const log = (...rows: [day: string, kilograms: number][]) =>
  rows.map(([day, value]) => ({ value, date: `${day}T00:00:00.000Z` }));

beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2026-03-04T12:00:00+01:00') });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
  vi.restoreAllMocks();
});

// Most of these days follow a night in which clocks were put forward.
it.each([
  ['America/New_York', '2026-03-08T09:00:00-04:00', '2026-03-08', 'sunday', 1],
  ['America/New_York', '2026-03-09T23:59:00-04:00', '2026-03-09', 'monday', 1],
  ['Europe/Berlin', '2026-03-29T23:30:00+02:00', '2026-03-29', 'monday', 7],
  ['America/Santiago', '2026-09-06T12:00:00-03:00', '2026-09-06', 'sunday', 1],
  ['Pacific/Auckland', '2026-06-01T00:01:00+12:00', '2026-06-01', 'monday', 1],
])('in %s at %s, the weight of that day is today’s', (zone, now, day, weekStart, x) => {
  vi.stubEnv('TZ', zone);
  vi.setSystemTime(new Date(now));
  const weights = log([day, 72]);
  expect(createWeightGraphData(weights, WEEK, weekStart).points).toEqual([{ x, y: 72 }]);
  for (const type of [WEEK, MONTH]) expect(filterEntriesByType(weights, type, weekStart)).toEqual(weights);
  expect(weights.map((entry) => getWeightEntryTitle(day, entry))).toEqual(['Today']);
});

describe('the chart', () => {
  const weights = log(
    ['2026-03-20', 70],
    ['2026-03-05', 71],
    ['2026-03-02', 72],
    ['2026-02-27', 73],
    ['2026-01-10', 75],
    ['2025-12-31', 76],
  );

  it.each([
    [
      WEEK,
      ['Mon', 'Sun'],
      [
        [4, 71],
        [1, 72],
      ],
      [
        [0, 73],
        [1, 72],
      ],
    ],
    [
      MONTH,
      ['1-7', '29-4'],
      [
        [1, 71.5],
        [3, 70],
      ],
      [
        [0, 73],
        [1, 71.5],
      ],
    ],
    [
      YEAR,
      ['Ja', 'De'],
      [
        [1, 75],
        [2, 73],
        [3, 71],
      ],
      [
        [0, 76],
        [1, 75],
      ],
    ],
  ])('has the points and labels of a %s', (type, labels, points, trace) => {
    const data = createWeightGraphData(weights, type, 'monday');
    const toPairs = (line: typeof data.points) => line.map(({ x, y }) => [x, y]);
    expect([data.xDomain[0], data.xDomain.at(-1)]).toEqual(labels);
    expect(toPairs(data.points)).toEqual(points);
    expect(toPairs(data.trace)).toEqual(trace);
  });

  it.each([
    ['a small loss', [72.1, 70.3], [65, 70, 75, 80, 85]],
    ['a big loss', [100, 60], [55, 65, 75, 85, 95, 105, 115]],
    ['a weight near zero', [4], [0, 5, 10, 15]],
  ])('has marks around %s', (_, kilograms, marks) => {
    const days = ['2026-03-03', '2026-03-02'];
    const weights = log(...kilograms.map((value, index): [string, number] => [days[index] ?? '', value]));
    expect(createWeightGraphData(weights, WEEK, 'monday').yDomain).toEqual(marks);
  });

  it('is empty if there is no weight in its period', () => {
    const { points, trace, yDomain } = createWeightGraphData(log(['2025-03-02', 72]), YEAR, 'monday');
    expect([points, trace, yDomain]).toEqual([[], [], [0, 5, 10, 15]]);
  });
});

it.each([
  ['en', 'March 2 - 8', 'March 1 - 31', 'January - December 2026'],
  ['es', '2 - 8 de marzo', '1 - 31 de marzo', 'Enero - diciembre de 2026'],
  ['fr', '2 - 8 mars', '1er - 31 mars', 'Janvier - décembre 2026'],
  ['de', '2. - 8. März', '1. - 31. März', 'Januar - Dezember 2026'],
])('writes the period above the chart in %s', (language, ...titles) => {
  vi.spyOn(locale, 'language', 'get').mockReturnValue(language);
  expect([WEEK, MONTH, YEAR].map((type) => getGraphTitle(type, 'monday'))).toEqual(titles);
});

it('writes a week that lies in two months', () => {
  vi.setSystemTime(new Date('2026-04-01T12:00:00Z'));
  const title = () => getGraphTitle(WEEK, 'monday');
  expect(title()).toBe('March 30 - 5');
  vi.spyOn(locale, 'language', 'get').mockReturnValue('es');
  expect(title()).toBe('30 de marzo - 5 de abril');
});

it('writes the days of the log, with the year if it is another one', () => {
  const weights = log(['2026-03-03', 72], ['2025-03-03', 73]);
  const titles = weights.map((entry) => getWeightEntryTitle('2026-03-04', entry));
  expect(titles).toEqual(['Tue, Mar 3', '2025 Mar 3']);
  expect(filterEntriesByType(weights, ALL, 'monday')).toEqual(weights);
});
