import { expect, it, vi } from 'vitest';
import { ensureNumber, extractRemainder, roundTo, toNum, toPlainDigits } from './numbers';

it.each([
  ['', 0, true],
  [' 12.5 ', 12.5, true],
  [true, 1, true],
  [null, 0, true],
  ['1,5', 0, false],
  ['abc', 0, false],
  [Symbol('12'), 0, false],
  [undefined, 0, false],
])('reads %o as %s', (value, expected, isNumber) => {
  const onFail = vi.fn();
  expect(toNum(value, onFail)).toBe(expected);
  expect(onFail).toHaveBeenCalledTimes(isNumber ? 0 : 1);
});

it.each([
  ['Arabic', '٠١٢٣٤٥٦٧٨٩', '0123456789'],
  ['Persian', '۰۱۲۳۴۵۶۷۸۹', '0123456789'],
  ['Hindi', '०१२३४५६७८९', '0123456789'],
  ['Bengali', '০১২৩৪৫৬৭৮৯', '0123456789'],
  ['Arabic, with a decimal point', '٧٢٫٥', '72.5'],
  ['plain', '72,5', '72,5'],
])('reads %s digits', (_, typed, expected) => {
  expect(toPlainDigits(typed)).toBe(expected);
});

it('takes infinity for a number', () => {
  expect(ensureNumber(Number.POSITIVE_INFINITY)).toBe(Number.POSITIVE_INFINITY);
  expect(ensureNumber('12')).toBe(0);
});

it.each([
  [15, 7, 2],
  [5, 7, 0],
  [7, 0, 0],
])('%i holds %i completely: %i times', (a, b, expected) => {
  expect(extractRemainder(a, b)).toBe(expected);
});

it.each([
  [1.005, 2, 1.01],
  [2.5, 0, 3],
  [-2.5, 0, -2],
  [69.8532, 1, 69.9],
])('rounds %s to %i decimals', (value, decimals, expected) => {
  expect(roundTo(value, decimals)).toBe(expected);
});
