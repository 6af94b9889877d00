import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import * as time from './time';

function setZone(zone: string) {
  process.env.TZ = zone;
}

beforeEach(() => {
  // A Tuesday at 10:30 in Berlin.
  vi.useFakeTimers({ now: new Date('2024-03-05T09:30:00Z') });
});
afterEach(() => {
  vi.useRealTimers();
  setZone('Europe/Berlin');
});

describe('reading dates', () => {
  it.each([
    ['2024-03-05 08:00:00', '2024-03-05 08:00:00'],
    ['2024-03-05', '2024-03-05 00:00:00'],
    ['20240305', '2024-03-05 00:00:00'],
    ['2024-03-05T08:00:00Z', '2024-03-05 09:00:00'],
    ['2024-03-05T08:00:00-05:00', '2024-03-05 14:00:00'],
    [0, '2024-03-05 10:30:00'],
    [undefined, '2024-03-05 10:30:00'],
  ])('%s is %s', (input, expected) => {
    expect(time.formatDate(input)).toBe(expected);
  });

  it.each(['2024-03-05 8:00:00', '2024-02-30', '2024-03-05 08:60', 'soon', ''])('%j is no date', (text) => {
    expect(time.convertStringToDate(text).getTime()).toBeNaN();
    expect(() => time.formatDate(text)).toThrow();
  });
});

describe('UTC and local time', () => {
  it.each([
    ['Europe/Helsinki', '2024-03-05 08:00:00', '2024-03-05 10:00:00'],
    ['Europe/Helsinki', '2024-03-05 23:30:00', '2024-03-06 01:30:00'],
    ['America/New_York', '2024-03-05 08:00:00', '2024-03-05 03:00:00'],
    ['UTC', '2024-03-05 08:00:00', '2024-03-05 08:00:00'],
    // Days on which summer time begins or ends. On the first, clocks in Berlin jump from 02:00 to 03:00: 02:30 never
    // comes.
    ['Europe/Berlin', '2024-03-31 00:30:00', '2024-03-31 01:30:00'],
    ['Europe/Berlin', '2024-03-31 01:30:00', '2024-03-31 03:30:00'],
    ['Europe/Berlin', '2024-03-31 02:30:00', '2024-03-31 04:30:00'],
    ['Europe/Berlin', '2024-10-27 02:30:00', '2024-10-27 03:30:00'],
    ['America/New_York', '2024-03-10 02:30:00', '2024-03-09 21:30:00'],
  ])('in %s, %s UTC is %s', (zone, utc, local) => {
    setZone(zone);
    expect(time.formatDate(time.getLocalDate(utc))).toBe(local);
    expect(time.getLocalDate(utc)).toEqual(new Date(`${utc.replace(' ', 'T')}Z`));
  });

  it('turns local time back into UTC, also right after summer time has begun', () => {
    expect(time.dateToUTC('2024-03-05 10:00:00')).toBe('2024-03-05 09:00:00');
    expect(time.dateToUTC(new Date('2024-03-31T01:30:00Z'))).toBe('2024-03-31 01:30:00');
  });
});

describe('weeks and days', () => {
  it.each([
    ['2024-03-10 22:00:00', { start: '2024-03-04 00:00:00', end: '2024-03-10 23:59:59' }],
    ['2024-03-04 00:00:00', { start: '2024-03-04 00:00:00', end: '2024-03-10 23:59:59' }],
    // Summer time begins on the Sunday of this week, so its two ends have different offsets from UTC.
    ['2024-03-28', { start: '2024-03-25 00:00:00', end: '2024-03-31 23:59:59' }],
  ])('finds the first and last moment of the week of %s', (input, expected) => {
    expect(time.getDateWeekExtremums(input)).toEqual(expected);
  });

  it('converts each end of the week to UTC with its own offset', () => {
    expect(time.getDateWeekExtremums('2024-03-28', true)).toEqual({
      start: '2024-03-24 23:00:00',
      end: '2024-03-31 21:59:59',
    });
  });

  it('keeps the time of day when summer time begins, and ignores fractions of a day', () => {
    expect(time.getFutureDate(1, '2024-03-30 12:00:00')).toBe('2024-03-31 12:00:00');
    expect(time.getFutureDate(1.9, '2024-03-05 12:00:00')).toBe('2024-03-06 12:00:00');
    expect(time.getFutureDate(-1.9, '2024-03-05 12:00:00')).toBe('2024-03-04 12:00:00');
    expect(time.formatDate(time.addMinutesToDate('2024-03-31 01:55:00', 10))).toBe('2024-03-31 03:05:00');
  });

  it('lists the days of a week', () => {
    expect(time.getThisWeekDates('d')).toEqual(['4', '5', '6', '7', '8', '9', '10']);
    expect(time.getThisWeekDates('d', false)).toEqual(['5', '6', '7', '8', '9', '10']);
    expect(time.getFutureWeekDates('yyyy-MM-dd HH:mm', 4)[6]).toBe('2024-04-07 00:00');
  });

  it('writes a week with its month, or with both months', () => {
    expect(time.formatWeek('2024-01-29', '2024-02-04')).toBe('29 Jan - 4 Feb');
    expect(time.formatWeek('2024-01-05', '2024-01-11')).toBe('5 - 11 Jan');
  });
});

it.each([
  ['2024-03-05 15:10', 'Today at 3PM'],
  ['2024-03-04 00:10', 'Yesterday at 12AM'],
  ['2024-03-01 15:00', 'Friday, 3PM'],
  ['2024-03-08 15:00', 'Friday, 3PM'],
  ['2024-02-22 10:00', '12 days ago'],
  ['2024-03-15 15:00', null],
  ['never', null],
])('on 5 March 2024, writes %s as %s', (input, expected) => {
  expect(time.formatPastDate(input)).toBe(expected);
});

it.each([
  ['7', '2024-03-05 07:00:00.000'],
  ['7:30:15', '2024-03-05 07:30:00.000'],
  ['25:10', '2024-03-06 01:10:00.000'],
  ['', '2024-03-05 10:30:00.000'],
])('sets the time %j', (text, expected) => {
  const date = time.getDateFromFormattedTime({ time: text, currentDate: time.now() });
  expect(time.formatDate(new Date(date), 'yyyy-MM-dd HH:mm:ss.SSS')).toBe(expected);
});
