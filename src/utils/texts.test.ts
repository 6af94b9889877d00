import { expect, it } from 'vitest';
import { clearFractions } from './texts';

it('writes the first ½ of a text as 1/2, and so on', () => {
  expect(clearFractions('1½ cups, ½ spoon and ⅓')).toBe('11/2 cups, ½ spoon and 1/3');
});
