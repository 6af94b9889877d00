import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import * as dates from './dates';
import { getDayWeekFromDate, getDayWeekFromTotalDistance, getTodaysWeekIndex } from './plan/planPosition';

function setZone(zone: string) {
  process.env.TZ = zone;
}

beforeEach(() => {
  // Tuesday, 5 March.
  vi.useFakeTimers({ now: new Date('2024-03-05T09:30:00Z') });
});
afterEach(() => {
  vi.useRealTimers();
  setZone('Europe/Berlin');
});

describe.each(['Europe/Berlin', 'America/Los_Angeles', 'Asia/Tokyo', 'Pacific/Auckland'])('in %s', (zone) => {
  beforeEach(() => setZone(zone));

  it('a stored day keeps its day when it is edited', () => {
    const stored = dates.tarvoUTCToDate('2024-03-31').toISOString();
    expect(stored).toBe('2024-03-31T00:00:00.000Z');
    expect(dates.toTarvoUTCDate(dates.parseDateOrISO(stored))).toBe('2024-03-31');
  });

  it('days are counted over a change of summer time', () => {
    expect(dates.addDaysToTarvoDate('2024-03-08', 30)).toBe('2024-04-07');
    expect(dates.addDaysToTarvoDate('2024-10-01', 60)).toBe('2024-11-30');
  });
});

it.each([
  ['Asia/Tokyo', '2024-03-05T16:00:00Z', '2024-03-06'],
  ['America/Los_Angeles', '2024-03-05T07:00:00Z', '2024-03-04'],
])('today is the local day in %s', (zone, moment, day) => {
  setZone(zone);
  vi.setSystemTime(new Date(moment));
  expect(dates.createDayTag()).toBe(day);
  expect(dates.dayDifferenceFromNowInFormatNotAbsolute(day)).toBe(0);
});

it.each([
  ['2024-03-04', 1],
  ['2024-03-06', -1],
  ['', 0],
])('from %j to today: %i days', (day, expected) => {
  expect(dates.dayDifferenceFromNowInFormatNotAbsolute(day)).toBe(expected);
  expect(dates.dayDifferenceFromNowInFormat(day)).toBe(Math.abs(expected));
});

it('reads and writes days', () => {
  expect(dates.toTarvoDate(dates.parseTarvoDate('2024-03-31'))).toBe('2024-03-31');
  expect(dates.parseTarvoDate('2024-03-31').getHours()).toBe(0);
  expect(dates.toTarvoDateString('2024-03-31T23:00:00Z')).toBe('2024-03-31');
  expect(() => dates.toTarvoDate(dates.parseTarvoDate('soon'))).toThrow();
  expect(dates.addDaysToFormated('', 5)).toEqual(new Date());
  expect(dates.toTimestamp('1970-01-01T00:00:01.500Z')).toBe(2);
});

it('numbers the weekdays from Monday', () => {
  const sunday = new Date(2024, 2, 10);
  expect(dates.getDayFromDate(sunday)).toBe(6);
  expect(dates.getDayFromDate(sunday, 1)).toBe(0);
});

it.each([
  ['monday', '2024-03-04', '2024-03-10'],
  ['sunday', '2024-03-10', '2024-03-16'],
  [undefined, '2024-03-10', '2024-03-16'],
])('a week that begins on %s', (weekStart, first, last) => {
  const start = dates.getStartOfWeekWithStartsOn('2024-03-10T12:00:00', weekStart);
  const end = dates.getEndOfWeekWithStartsOn('2024-03-10T12:00:00', weekStart);
  expect([dates.toTarvoDate(start), dates.toTarvoDate(end)]).toEqual([first, last]);
  expect(end.getMilliseconds()).toBe(999);
});

it.each([
  ['2024-03-05', { start: '2024-03-05', end: '2024-03-06' }, true],
  ['2024-03-07', { start: '2024-03-05', end: '2024-03-06' }, false],
  ['2024-03-05', { start: '2024-03-06', end: '2024-03-04' }, false],
  ['soon', { start: '2024-03-05', end: '2024-03-06' }, false],
])('%s lies in %j: %s', (date, interval, expected) => {
  expect(dates.safeIsWithinInterval(date, interval)).toBe(expected);
});

it('finds positions in a plan', () => {
  expect(getTodaysWeekIndex('2024-02-24')).toEqual({ day: 3, week: 1 });
  expect(getTodaysWeekIndex('2024-03-09')).toEqual({ day: 0, week: 0 });
  expect(getTodaysWeekIndex(undefined)).toEqual({ day: 0, week: 0 });
  expect(getDayWeekFromTotalDistance(28)).toEqual({ day: 0, week: 4 });
  expect(getDayWeekFromDate('2024-03-05T01:00:00', '2024-02-24T23:00:00')).toEqual({ day: 3, week: 1 });
  expect(getDayWeekFromDate('2024-03-05', undefined)).toEqual({});
});
