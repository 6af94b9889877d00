import { expect, it, vi } from 'vitest';
import { followLink } from './links';

it.each([
  ['https://example.com/a?b=c', true],
  ['HTTP://example.com', true],
  ['mailto:coach@example.com', true],
  ['javascript:alert(1)', false],
  [' javascript:alert(1)//https://example.com', false],
  ['java\nscript:alert(1)', false],
  ['data:text/html,<script>alert(1)</script>', false],
  ['intent://example.com', false],
  ['/articles/7', false],
  ['mailto:', false],
  ['', false],
])('%j is opened: %s', (address, isOpened) => {
  const handlers = { onLink: vi.fn(), onBrokenLink: vi.fn() };
  followLink(address, handlers);
  expect(handlers.onLink.mock.calls).toEqual(isOpened ? [[address]] : []);
  expect(handlers.onBrokenLink).toHaveBeenCalledTimes(isOpened ? 0 : 1);
});
