import { expect, it } from 'vitest';
import { getSectionsItemTotalIndex } from './sections';
import { clearFractions } from './texts';

it('writes the first ½ of a text as 1/2, and so on', () => {
  expect(clearFractions('1½ cups, ½ spoon and ⅓')).toBe('11/2 cups, ½ spoon and 1/3');
});

it.each([
  [1, 2, 6],
  [0, undefined, 9],
  [undefined, 0, 4],
])('counts item %s of section %s over all sections', (item, section, expected) => {
  const sections = [2, 3, 4].map((length) => ({ data: Array(length).fill('item') }));
  expect(getSectionsItemTotalIndex(sections, item, section)).toBe(expected);
});
