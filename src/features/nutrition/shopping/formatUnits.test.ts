import { expect, it } from 'vitest';
import { formatUnits } from './formatUnits';

it.each([
  [{ quantity: undefined }, '300 g'],
  [{ quantity: 2, amount: undefined, units: undefined }, '2 pcs.'],
  [{ quantity: 1 }, '1 piece (300 g)'],
  [{ quantity: 2, size: 'piece' }, '2 pcs. (300 g)'],
  [{ quantity: 2, size: 'large' }, '2 large pcs. (300 g)'],
])('%j is bought as "%s"', (pieces, expected) => {
  expect(formatUnits({ amount: 300, units: 'g', ...pieces })).toBe(expected);
});
