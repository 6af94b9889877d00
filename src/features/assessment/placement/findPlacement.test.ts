import { expect, it } from 'vitest';
import { findPlacement } from './findPlacement';

it.each([
  [0, 'below'],
  [1.12, 'below'],
  [1.15, 'valid'],
  [1.18, 'above'],
  [1.57, 'above'],
])('a pitch of %s is %s', (pitch, placement) => {
  expect(findPlacement(pitch)).toBe(placement);
});
