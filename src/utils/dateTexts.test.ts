import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { lokalisedDateFormats } from '@/constants/user';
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
  vi.unstubAllEnvs();
});

const speak = (language: string) => vi.spyOn(locale, 'language', 'get').mockReturnValue(language);

const languages = ['en', 'es', 'fr', 'it', 'de'];
const inAllLanguages = (write: () => string) =>
  languages.map((language) => {
    speak(language);
    return write();
  });

describe('in the language of the app', () => {
  it.each([
    ['MMM d, yyyy', 'Mar 5, 2024', '5 mar 2024', '5 mars 2024', '5 mar 2024', '5. März 2024'],
    ['yyyy MMM d', '2024 Mar 5', '5 mar 2024', '5 mars 2024', '5 mar 2024', '5. März 2024'],
    ['MMMM dd, yyyy', 'March 05, 2024', '5 de marzo de 2024', '5 mars 2024', '5 marzo 2024', '5. März 2024'],
    ['MMMM yyyy', 'March 2024', 'marzo de 2024', 'mars 2024', 'marzo 2024', 'März 2024'],
    ['EEE, MMM d', 'Tue, Mar 5', 'mar, 5 mar', 'mar. 5 mars', 'mar 5 mar', 'Di., 5. März'],
    ['MM/d', '03/5', '5/3', '5/3', '5/3', '5.3.'],
    ['EEEE', 'Tuesday', 'martes', 'mardi', 'martedì', 'Dienstag'],
  ])('%s', (pattern, ...expected) => {
    expect(inAllLanguages(() => texts.formatWithLocale('2024-03-05', pattern))).toEqual(expected);
  });

  it('the first day of a month is "1er" in French', () => {
    const written = inAllLanguages(() => texts.formatWithLocale('2024-05-01', 'MMMM d'));
    expect(written).toEqual(['May 1', '1 de mayo', '1er mai', '1 maggio', '1. Mai']);
  });

  it.each([
    ['2024-02-07', 'Feb 5-11, 2024', '5-11 feb 2024', '5-11 févr. 2024', '5-11 feb 2024', '5.-11. Feb. 2024'],
    [
      '2024-02-01',
      'Jan 29 - Feb 4, 2024',
      '29 ene - 4 feb 2024',
      '29 janv. - 4 févr. 2024',
      '29 gen - 4 feb 2024',
      '29. Jan. - 4. Feb. 2024',
    ],
    ['2024-07-03', 'Jul 1-7, 2024', '1-7 jul 2024', '1er-7 juil. 2024', '1-7 lug 2024', '1.-7. Juli 2024'],
  ])('the week of %s', (date, ...expected) => {
    expect(inAllLanguages(() => texts.getFullWeekFormattedRange(date, 'monday'))).toEqual(expected);
  });

  it.each(Object.entries(lokalisedDateFormats))(
    '%s has its own way to write a time and a weekday',
    (language, { dateAndTime, weekDay }) => {
      speak(language);
      expect([dateAndTime, weekDay].map((pattern) => texts.formatWithLocale(new Date(), pattern))).toEqual(
        {
          en: ['March 05 • 10:30', 'Tuesday, 5'],
          es: ['5 de marzo • 10:30', 'martes 5'],
          fr: ['5 mars • 10:30', 'mardi 5'],
          it: ['5 marzo • 10:30', 'martedì 5'],
          de: ['5. März • 10:30', 'Dienstag, 5.'],
        }[language],
      );
    },
  );

  it('the first letter becomes a capital if that is asked for, and the others stay as they are', () => {
    const written = inAllLanguages(() => texts.formatWithLocale(new Date(), 'EEEE, MMMM d', true));
    expect(written).toEqual([
      'Tuesday, March 5',
      'Martes, 5 de marzo',
      'Mardi 5 mars',
      'Martedì 5 marzo',
      'Dienstag, 5. März',
    ]);
    expect(texts.getDayLabelFromFetchAndIndex('2024-03-05', 1, 'EEEE')).toBe('Mittwoch');
  });

  it('the next seven days have names', () => {
    speak('de');
    expect(texts.getNext7Days().slice(0, 2)).toEqual([
      { label: 'Di.', day: '5' },
      { label: 'Mi.', day: '6' },
    ]);
    expect(texts.getNext7Days()).toHaveLength(7);
  });

  it('a month far ahead has its name and its year', () => {
    const written = inAllLanguages(() => texts.getNowAndThenLabels(11).labels.join(' - '));
    expect(written).toEqual([
      'Mar 2024 - Feb 2025',
      'mar 2024 - feb 2025',
      'mars 2024 - févr. 2025',
      'mar 2024 - feb 2025',
      'März 2024 - Feb. 2025',
    ]);
    speak('en');
    expect(texts.getNowAndThenLabels(Number.NaN).full).toBe('April 2024');
  });

  it('the days of a shopping list are written', () => {
    const days = [
      { date: '2024-05-03', formatStr: 'MM/d', prefix: 'From:' },
      { date: new Date(2024, 4, 9), formatStr: 'MM/d', prefix: 'To:' },
    ];
    expect(inAllLanguages(() => texts.formatStringfromDates(days))).toEqual([
      'From: 05/3 - To: 05/9',
      'From: 3/5 - To: 9/5',
      'From: 3/5 - To: 9/5',
      'From: 3/5 - To: 9/5',
      'From: 3.5. - To: 9.5.',
    ]);
  });
});

it.each(['Pacific/Honolulu', 'Pacific/Kiritimati'])('a stored day is shown as the same day in %s', (zone) => {
  vi.stubEnv('TZ', zone);
  expect(texts.formatWithLocale('2024-03-01', 'EEE, MMM d')).toBe('Fri, Mar 1');
  expect(texts.getFullWeekFormattedRange('2024-03-04', 'monday')).toBe('Mar 4-10, 2024');
  expect(texts.formatStringfromDates([{ date: '2024-03-01', formatStr: 'MM/d' }])).toBe('03/1');
  expect(texts.getWeekHeaderContent(0, '2024-03-04', 'monday')).toEqual({
    label: 'This week',
    sublabel: 'Mar 4-10, 2024',
  });
});

it('a date that can’t be read is left out', () => {
  expect(['soon', undefined].map((date) => texts.formatWithLocale(date, 'MMM d'))).toEqual(['', '']);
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

it('a week has no heading while it is unknown on which day weeks begin', () => {
  expect(texts.getWeekHeaderContent(0, '2024-02-28', undefined)).toEqual({ label: '', sublabel: '' });
});

it.each([
  ['2024-01-05T14:30:00', 'metric', 'Jan 5, 2024, 14:30'],
  ['2024-01-05T14:30:00', 'imperial', 'Jan 5, 2024, 02:30 PM'],
  ['2024-01-05T00:15:00', 'imperial', 'Jan 5, 2024, 00:15 AM'],
  ['2024-01-05T12:15:00', 'imperial', 'Jan 5, 2024, 12:15 PM'],
  // The clocks went forward in that night, so there was no 02:30.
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
])('the time until %s is %j', (date, expected) => {
  expect(texts.formatFullDistanceToNow(date)).toBe(expected);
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
