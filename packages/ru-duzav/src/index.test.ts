import { afterEach, describe, expect, it, vi } from 'vitest';
import { errorTexts } from './errorTexts';
import { errors, formatters, linking, permissions } from './index';

describe('error texts', () => {
  afterEach(() => {
    globalThis.localeId = undefined;
  });

  it.each([
    [undefined, 'wrongPassword', /^Your password is either invalid/],
    ['de', 'wrongPassword', /^Dein Passwort/],
    ['tlh', 'wrongPassword', /^Your password/],
    ['constructor', 'wrongPassword', /^Your password/],
  ])('in the language %s, for %s: %s', (language, key, expected) => {
    globalThis.localeId = language;
    expect(errors.getLocalizedError(key)).toMatch(expected);
  });

  it('are missing for an unknown error', () => {
    expect(errors.getLocalizedError('toString')).toBeUndefined();
  });

  it('differ for every error, in each of thirteen languages', () => {
    const texts = Object.values(errorTexts).flatMap((language) => Object.values(language.errors));
    expect(Object.keys(errorTexts)).toHaveLength(13);
    expect(new Set(texts).size).toBe(130);
  });
});

it.each([
  ['see https://www.example.com/a/b?c=1', 'www.example.com/a/b'],
  ['example.com/a', 'example.com/a'],
  ['nothing to see', ''],
])('prettifies %j', (text, expected) => {
  expect(formatters.prettifyLink(text)).toBe(expected);
});

it.each([
  [0, 'am'],
  [24, 'am'],
  ['11', 'am'],
  [12, 'pm'],
  ['noon', 'pm'],
])('the hour %s is %s', (hour, expected) => {
  expect(formatters.amOrPm(hour)).toBe(expected);
});

it.each([
  ['https://example.com/path?q=1#a', true],
  ['//example.com', true],
  ['FTP://anna:secret@files.example.com:21/', true],
  ['https://8.8.8.8', true],
  ['https://bücher.example', true],
  ['example.com', false],
  ['http://localhost:4000', false],
  ['https://192.168.1.1', false],
  ['https://10.0.0.1/', false],
  ['https://172.20.0.1', false],
  ['https://example.com/a b', false],
  ['https://anna@', false],
  ['javascript://example.com', false],
])('%j is the address of a public host: %s', (text, expected) => {
  expect(linking.isUrl(text)).toBe(expected);
});

it('checks even a very long address quickly', () => {
  expect(linking.isUrl(`https://${'a@b.c'.repeat(50_000)} `)).toBe(false);
  expect(linking.isUrl(`https://${'a@b-'.repeat(50_000)}`)).toBe(false);
});

it('uses the separate calls that the library has for notifications', async () => {
  const service = {
    PERMISSIONS: { camera: 'camera' },
    RESULTS: { granted: 'granted' },
    check: vi.fn(async (_: 'camera') => 'denied'),
    request: vi.fn(async (_: 'camera') => 'granted'),
    checkNotifications: vi.fn(async () => ({ status: 'blocked' })),
    requestNotifications: vi.fn(async () => ({ status: 'granted' })),
  };
  const { checkPermissionStatus, requestPermission } = permissions.createPermissions(service);
  expect(await checkPermissionStatus('notifications')).toBe('blocked');
  expect(await checkPermissionStatus('camera')).toBe('denied');
  expect(await requestPermission('notifications')).toBe('granted');
  expect(service.check).toHaveBeenCalledExactlyOnceWith('camera');
  expect(service.requestNotifications).toHaveBeenCalledExactlyOnceWith(['alert', 'sound']);
  expect(service.request).not.toHaveBeenCalled();
});
