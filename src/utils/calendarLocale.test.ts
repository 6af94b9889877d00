import { readdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { Locale } from 'date-fns';
import { afterEach, expect, it } from 'vitest';
import { phoneLocale } from '../../test/phone/deviceLocale';
import { getFetchDate, getNormalizedLanguageTag, getWeekStartOfCalendar } from './calendarLocale';

afterEach(() => {
  phoneLocale.languageTags = ['de-DE'];
});

it.each([
  ['fr-FR', undefined, 'fr'],
  ['en-US', undefined, 'enUS'],
  ['en-US', 'gb', 'enGB'],
  ['pt-BR', undefined, 'ptBR'],
  ['en-DE', undefined, 'de'],
  ['de-LU', undefined, 'de'],
  ['fr', 'CA', 'fr'],
  ['xx-QQ', undefined, 'enUS'],
])('a phone in %s with a SIM card of %s uses the calendar %s', (tag, country, expected) => {
  phoneLocale.languageTags = [tag];
  expect(getNormalizedLanguageTag(country)).toBe(expected);
});

it('begins the week on the day that is usual in the country', () => {
  phoneLocale.languageTags = ['en-US'];
  expect(getFetchDate('2024-03-06')).toBe('2024-03-03');
  expect(getFetchDate('2024-03-06', 'GB')).toBe('2024-03-04');
});

it("knows the date library's calendars, all of them", async () => {
  const folder = fileURLToPath(new URL('locale', import.meta.resolve('date-fns')));
  const files = readdirSync(folder).filter(
    (file) => /^[a-z]{2,3}(-\w+)?\.js$/i.test(file) && file !== 'cdn.js',
  );
  const calendars: Record<string, Locale>[] = await Promise.all(
    files.map((file) => import(`${folder}/${file}`)),
  );
  const named = calendars.flatMap((file) => Object.entries(file)).filter(([name]) => name !== 'default');
  expect(named.length).toBeGreaterThan(90);
  for (const [name, calendar] of named) {
    expect([name, getWeekStartOfCalendar(name)]).toEqual([name, calendar.options?.weekStartsOn]);
  }
});
