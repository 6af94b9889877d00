import { expect, it } from 'vitest';
import { type BadgeColors, type BadgeTypes, getBadgeBackgroundColor } from './badgeColors';

it.each([
  ['red', 'default', 'red100'],
  ['red', 'outlined', 'red20'],
  ['violet', 'default', 'grey100'],
  ['violet', 'outlined', 'grey10'],
])('a badge that is %s and %s is filled with %s', (color, type, fill) => {
  expect(getBadgeBackgroundColor(color as BadgeColors, type as BadgeTypes)).toBe(fill);
});
