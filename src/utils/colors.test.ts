import { expect, it } from 'vitest';
import { addAlpha, blend, blend3Colors } from './colors';

const speedScale = ['#D85243', '#FFB858', '#11ab51'];

it.each([
  [-3, '#D85243'],
  [0, '#D85243'],
  [0.25, '#ec854e'],
  [0.5, '#FFB858'],
  [0.75, '#88b255'],
  [1, '#11ab51'],
  [7, '#11ab51'],
])('the speed scale at %d is %s', (weight, color) => {
  expect(blend3Colors(weight, speedScale)).toBe(color);
});

it('a scale with a colour missing is transparent', () => {
  expect(blend3Colors(0.5, speedScale.slice(1))).toBe('transparent');
});

it('a mix rounds each channel up, and the weight is the share of the first colour', () => {
  expect(blend(0.5, ['#434343', '#585858'])).toBe('#4e4e4e');
  expect([blend(1, ['#01020a', '#ffffff']), blend(0, ['01020a', 'ffffff'])]).toEqual(['#01020a', '#ffffff']);
});

it.each([
  [1.2, '#0F1219'],
  [0.5, '#0F121980'],
  [0.25, '#0F121940'],
  [0, '#0F121900'],
  [-1, '#0F121900'],
])('adds an opacity of %d to a colour', (alpha, color) => {
  expect(addAlpha('#0F1219', alpha)).toBe(color);
});
