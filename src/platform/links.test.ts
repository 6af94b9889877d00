// @vitest-environment happy-dom
import { afterEach, expect, it, vi } from 'vitest';
import { links } from './links.web';

afterEach(() => {
  vi.restoreAllMocks();
});

it.each([
  ['https://example.com', true],
  ['mailto:jo@example.com', true],
  ['javascript:alert(1)', false],
  [' JavaScript:alert(1)', false],
  ['data:text/html,hello', false],
  ['market://details?id=a', false],
  ['example.com', false],
])('a browser opens %j: %s', async (url, expected) => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  const assign = vi.spyOn(window.location, 'assign').mockReturnValue(undefined);
  expect(await links.canOpen(url)).toBe(expected);
  await links.open(url).catch(() => {});
  expect(open.mock.calls.length + assign.mock.calls.length).toBe(expected ? 1 : 0);
});
