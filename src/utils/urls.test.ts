import { beforeEach, describe, expect, it } from 'vitest';
import { phoneLinks } from '../../test/phone/links';
import { arrayToQueryString, isValidUrl, openUrlAsync, subLocale } from './urls';

describe('judging an address', () => {
  it.each([
    ['https://www.example.com/a/b-c/?q=1&r=a;b#top', true],
    ['example.com', true],
    ['HTTP://EXAMPLE.COM', true],
    ['a--b.example.com/%20~+', true],
    ['http://127.0.0.1:4000/', true],
    ['http://localhost:4000', false],
    ['http://-a.example.com', false],
    ['http://example.c', false],
    ['ftp://example.com', false],
    ['javascript:alert(1)//example.com', false],
    ['see https://example.com', false],
    ['https://example.com/a b', false],
    ['', false],
    [undefined, false],
  ])('%j: %s', (text, expected) => {
    expect(isValidUrl(text)).toBe(expected);
  });

  it.each(['a', 'a-', 'a.', 'a-a.', '1.', 'a.bc/', 'https://a.bc/?='])(
    'even a very long text of %j is judged at once',
    (piece) => {
      expect(isValidUrl(`${piece.repeat(100_000)}!`)).toBe(false);
    },
  );
});

describe('opening an address', () => {
  beforeEach(phoneLinks.reset);

  it('leaves it to the system', async () => {
    await openUrlAsync('https://example.com');
    expect(phoneLinks.opened).toEqual(['https://example.com']);
  });

  it.each([
    [undefined, 'Could not open this link'],
    ['No mail here', 'No mail here'],
  ])('throws an error with a message when nothing can open it', async (message, expected) => {
    phoneLinks.canOpen = () => false;
    await expect(openUrlAsync('mailto:a@example.com', message)).rejects.toMatchObject({
      isManualError: true,
      message: expected,
    });
    expect(phoneLinks.opened).toEqual([]);
  });
});

it('writes lists and languages into addresses', () => {
  expect(arrayToQueryString([1, 2], 'days')).toBe('days[]=1&days[]=2');
  expect(arrayToQueryString(null, 'days')).toBe('');
  expect(subLocale('https://example.com/%LOCALE%/a', 'de')).toBe('https://example.com/de/a');
  expect(subLocale('https://example.com/%LOCALE%/a', '')).toBe('https://example.com/%LOCALE%/a');
});
