import { expect, it } from 'vitest';
import { effectElevationSubtle } from './elevations';
import {
  calculateTotalVerticalPadding,
  commonMarginProps,
  commonPaddingProps,
  cssify,
  getAlign,
  getJustify,
} from './layoutStyles';
import { typefaces } from './typefaces';

it('a margin or padding prop of 0 sets nothing, but a negative one counts', () => {
  expect(commonMarginProps({ m: 0, mt: 8, mb: -2, width: 40 })).toEqual({
    marginTop: 8,
    marginBottom: -2,
    width: 40,
  });
  expect(commonPaddingProps({ ph: 16, pv: 0 })).toEqual({ paddingHorizontal: 16 });
});

it('of several alignment flags, the one that is declared first counts', () => {
  expect(getJustify({ justifyFlexEnd: true, justifyCenter: true })).toBe('center');
  expect(getAlign({ alignFlexEnd: true, alignFlexStart: true })).toBe('flex-start');
  expect([getJustify({}), getAlign({})]).toEqual(['flex-start', 'stretch']);
});

it('a typeface or shadow becomes a style without its empty fields', () => {
  expect(cssify(typefaces.text_S)).toEqual({ fontSize: 15, lineHeight: 18, fontFamily: expect.any(String) });
  expect(cssify(typefaces.text_M_Em)).toMatchObject({ letterSpacing: -0.19 });
  expect(cssify(effectElevationSubtle)).toEqual(effectElevationSubtle);
  expect(cssify(undefined)).toEqual({});
});

it.each([
  [{ paddingTop: 24, paddingBottom: 32 }, 56],
  [{ paddingBottom: '10%' }, 0],
  [{ padding: 24 }, 48],
  [{ paddingVertical: 8, paddingTop: 20 }, 28],
  [undefined, 0],
] as const)('the vertical padding of %o is %d', (style, total) => {
  expect(calculateTotalVerticalPadding(style)).toBe(total);
});
