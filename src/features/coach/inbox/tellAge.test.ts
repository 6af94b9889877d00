import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { tellAge } from './tellAge';

beforeEach(() => void vi.useFakeTimers({ now: new Date('2026-03-04T10:00:00Z') }));
afterEach(() => void vi.useRealTimers());

it.each([
  [new Date('2026-03-02T10:00:00Z'), '2 days ago'],
  ['2026-03-04T09:00:00Z', 'about 1 hour ago'],
  ['yesterday', undefined],
  ['', undefined],
  [null, undefined],
  [undefined, undefined],
])('a message that was sent at %j has the age %j', (sentAt, age) => {
  expect(tellAge(sentAt)).toBe(age);
});
