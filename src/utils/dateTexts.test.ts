import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { locale } from '@/locales';
import * as texts from './dateTexts';
import * as durations from './durations';

beforeEach(() => {
  // Tuesday, 5 March, 10:30 in Berlin.
  vi.useFakeTimers({ now: new Date('2024-03-05T09:30:00Z') });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const speak = (language: string) => vi.spyOn(locale, 'language', 'get').mockReturnValue(language);

describe('in the language of the app', () => {
  it.each([
    ['en', 'EEEE, d', 'Tuesday, 5'],
    ['de', 'EEEE, d', 'Dienstag, 5'],
    ['es', 'MMMM dd', 'marzo 05'],
    ['fr', 'EEEE d', 'mardi 5'],
    ['fr', 'dd MMMM • HH:mm', '05 Mars • 10:30'],
    ['fr', 'MMMM yyyy', 'mars 2024'],
    ['fr', 'MMMM', 'mars'],
  ])('%s writes %s as %s', (language, pattern, expected) => {
    speak(language);
    expect(texts.formatWithLocale(new Date(), pattern)).toBe(expected);
  });

  it('capitalises where asked to', () => {
    speak('es');
    expect(texts.formatWithLocale(new Date(), 'MMMM dd', true)).toBe('Marzo 05');
    expect(texts.getDayLabelFromFetchAndIndex('2024-03-05', 1, 'EEEE')).toBe('Miércoles');
  });

  it('names the next seven days', () => {
    speak('de');
    expect(texts.getNext7Days().slice(0, 2)).toEqual([
      { label: 'Die', day: '5' },
      { label: 'Mit', day: '6' },
    ]);
    expect(texts.getNext7Days()).toHaveLength(7);
  });
});

it.each([
  ['en', '2024-02-07', 'Feb 5-11, 2024'],
  ['en', '2024-02-01', 'Jan 29 - Feb 4, 2024'],
  ['fr', '2024-02-07', '5-11 Feb 2024'],
  ['fr', '2024-02-01', '29 Jan - 4 Feb 2024'],
])('%s: the week of %s is %s', (language, date, expected) => {
  speak(language);
  expect(texts.getFullWeekFormattedRange(date, 'monday')).toBe(expected);
});

it.each([
  [0, 'Previous week'],
  [1, 'This week'],
  [2, 'Next week'],
  [3, 'Two weeks ahead'],
  [4, 'Three weeks ahead'],
  [5, 'Week of:'],
  [-1, 'Week of:'],
])('week %i of a plan that began last week is headed %s', (offset, label) => {
  expect(texts.getWeekHeaderContent(offset, '2024-02-28', 'monday').label).toBe(label);
});

it('heads no week without its settings', () => {
  expect(texts.getWeekHeaderContent(0, '2024-02-28', undefined)).toEqual({ label: '', sublabel: '' });
});

it.each([
  ['2024-01-05T14:30:00', 'metric', 'Jan 5, 2024, 14:30'],
  ['2024-01-05T14:30:00', 'imperial', 'Jan 5, 2024, 02:30 PM'],
  ['2024-01-05T00:15:00', 'imperial', 'Jan 5, 2024, 00:15 AM'],
  ['2024-01-05T12:15:00', 'imperial', 'Jan 5, 2024, 12:15 PM'],
  // Twelve hours earlier no clock showed this time.
  ['2024-03-31T14:30:00', 'imperial', 'Mar 31, 2024, 02:30 PM'],
  ['2024-01-05T13:30:00Z', 'metric', 'Jan 5, 2024, 14:30'],
] as const)('tags a run at %s (%s): %s', (date, unitSystem, expected) => {
  expect(texts.getLocalizedTag(date, unitSystem)).toBe(expected);
});

it.each([
  ['2024-03-07T12:35:00Z', '2 days 3 hours 5 minutes'],
  ['2024-03-06T10:30:30Z', '1 day 1 hour'],
  ['2024-03-05T09:30:59Z', ''],
  ['2024-03-04T09:30:00Z', ''],
])('until %s: %j', (date, expected) => {
  expect(texts.formatFullDistanceToNow(date)).toBe(expected);
});

it('names months ahead', () => {
  expect(texts.getNowAndThenLabels(11)).toEqual({ full: 'February 2025', labels: ['Mar 2024', 'Feb 2025'] });
  expect(texts.getNowAndThenLabels(Number.NaN).full).toBe('April 2024');
});

it('joins dates', () => {
  const parts = [
    { date: '2024-03-05', formatStr: 'd MMM', prefix: 'from' },
    { date: new Date(2024, 2, 6), formatStr: 'd MMM' },
  ];
  expect(texts.formatStringfromDates(parts)).toBe('from 5 Mar - 6 Mar');
});

describe('durations', () => {
  it.each([
    [65, '01:05', '1 min 5 sec', '1 minute'],
    [59.6, '01:00', '1 min', '1 minute'],
    [150, '02:30', '2 min 30 sec', '3 minutes'],
    [3600, '01:00:00', '1 h', '60 minutes'],
    [3725, '01:02:05', '1 h 2 min 5 sec', '62 minutes'],
    [360_000, '100:00:00', '100 h', '6000 minutes'],
    [0, '00:00', '', '0 minute'],
  ])('%s seconds read %s, "%s" and %s', (seconds, clock, parts, minutes) => {
    expect(durations.getTimeFromSeconds(seconds)).toBe(clock);
    expect(durations.formatDurationFromSeconds(seconds)).toBe(parts);
    expect(durations.formatMinutesFromSeconds(seconds)).toBe(minutes);
  });

  it('shows the hours when they are wanted', () => {
    expect(durations.getTimeFromSeconds(65, true)).toBe('00:01:05');
  });
});
