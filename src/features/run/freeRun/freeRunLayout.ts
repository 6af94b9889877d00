import { screenHeight } from '@/theme/screen';

/** The sizes of the large figure. The largest one with which the map keeps its room is used. */
export const freeRunMainMetricFonts = [
  { size: 98, height: 112 },
  { size: 94, height: 102 },
  { size: 90, height: 94 },
  { size: 84, height: 92 },
  { size: 72, height: 80 },
] as const;
/** Above and below each row of figures. */
export const freeRunMainMetricPaddings = [16, 8] as const;

export const freeRunMetricMetricHeight = 32;
export const freeRunMetricLabelHeight = 20;
export const freeRunControlsHeight = 88;
export const freeRunSplitsButtonHeight = 48;
export const freeRunMinimalMapHeight = 200;

export interface FreeRunDimensions {
  mainPadding: number;
  mainFont: (typeof freeRunMainMetricFonts)[number];
  /** The height of the sheet under the map. */
  sheetSize: number;
  /** The same in a pause, when the large figure has become a small one. */
  shrunkSheetSize: number;
}

/**
 * Looks for the largest figure that leaves the map enough room. Only if even the smallest one doesn't, the rows move
 * closer together. On very low screens, the map gets what is left.
 */
export function calculateFreeRunDimensions(
  footer: number,
  withSplits = true,
  height = screenHeight,
): FreeRunDimensions {
  const layouts = freeRunMainMetricPaddings.flatMap((mainPadding) =>
    freeRunMainMetricFonts.map((mainFont) => {
      const mainBlock = mainFont.height + freeRunMetricLabelHeight + 2 * mainPadding;
      const others = measureOthers(footer, mainPadding, withSplits);
      // In a pause, the large figure is hidden, and so is the line above it, which is 1 point high.
      return { mainPadding, mainFont, sheetSize: others + mainBlock, shrunkSheetSize: others - 1 };
    }),
  );
  const fitting = layouts.filter(({ sheetSize }) => height - sheetSize > freeRunMinimalMapHeight);
  const [layout] = fitting.length > 0 ? fitting : layouts.slice(-1);
  if (!layout) throw new Error('There are sizes to choose from');
  return layout;
}

/** Everything but the large figure: two rows, the button to the splits, the controls, and the lines between. */
function measureOthers(footer: number, padding: number, withSplits: boolean) {
  const row = freeRunMetricMetricHeight + freeRunMetricLabelHeight + 2 * padding;
  const splits = withSplits ? freeRunSplitsButtonHeight + 2 * padding + 1 : 0;
  return footer + 2 * row + freeRunControlsHeight + splits + 3;
}
