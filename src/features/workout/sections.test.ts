import { expect, it } from 'vitest';
import { getSectionsItemTotalIndex } from './sections';

it.each([
  [1, 2, 6],
  [0, undefined, 9],
  [undefined, 0, 4],
])('counts item %s of section %s over all sections', (item, section, expected) => {
  const sections = [2, 3, 4].map((length) => ({ data: Array(length).fill('item') }));
  expect(getSectionsItemTotalIndex(sections, item, section)).toBe(expected);
});
