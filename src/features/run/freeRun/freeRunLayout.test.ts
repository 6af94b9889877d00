import { expect, it } from 'vitest';
import { calculateFreeRunDimensions } from './freeRunLayout';

it.each([
  [720, true, { mainPadding: 16, mainFont: { size: 94 }, sheetSize: 510, shrunkSheetSize: 355 }],
  [667, true, { mainPadding: 8, mainFont: { size: 98 }, sheetSize: 456, shrunkSheetSize: 307 }],
  [667, false, { mainPadding: 16, mainFont: { size: 98 }, sheetSize: 439, shrunkSheetSize: 274 }],
  [624, true, { mainPadding: 8, mainFont: { size: 72 }, sheetSize: 424, shrunkSheetSize: 307 }],
])('leaves room for the map on a screen of %i, with splits: %s', (height, withSplits, dimensions) => {
  expect(calculateFreeRunDimensions(16, withSplits, height)).toMatchObject(dimensions);
});
