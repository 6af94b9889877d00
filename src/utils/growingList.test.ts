import { expect, it } from 'vitest';
import { append, isGrownFrom } from './growingList';

it('knows which list has grown from which, even if two different ones have grown from the same', () => {
  const first = ['a'];
  const second = append(first, 'b');
  const third = append(second, 'c');
  const other = append(second, 'd');
  const last = append(other, 'e');
  expect([isGrownFrom(first, third), isGrownFrom(other, last)]).toEqual([true, true]);
  expect([isGrownFrom(third, last), isGrownFrom(third, other), isGrownFrom(third, first)]).toEqual([
    false,
    false,
    false,
  ]);
  expect(isGrownFrom(['a'], ['a', 'b'])).toBe(false);
  expect(last).toEqual(['a', 'b', 'd', 'e']);
});
