import { expect, it } from 'vitest';
import { append, isGrownFrom } from './growingList';

it('knows which list begins with which, and is not misled by one that was followed twice', () => {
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
