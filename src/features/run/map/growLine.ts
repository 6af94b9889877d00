import type { MapShape } from '@/platform/map.types';
import { theme } from '@/theme/theme';
import { type Coordinate, plainLine, type Sections, toLines } from './runShapes';

/** At most this many of the latest points are drawn anew with each point that comes. */
const longestRest = 100;

/**
 * Draws a run that grows by a point a second for hours. What has been run stays one unchanged shape for a while, and
 * only the short rest behind it is made anew.
 */
export function createGrowingLine() {
  let settled = { sections: [] as Sections, shape: drawLine('settled', []) };

  return function growLine(sections: Sections): MapShape[] {
    const points = sections.at(-1) ?? [];
    const length = settled.sections.at(-1)?.length ?? 0;
    if (!goesOn(settled.sections, sections) || points.length - length > longestRest) {
      settled = { sections, shape: drawLine('settled', sections) };
      return [settled.shape, drawLine('rest', [])];
    }
    // The rest begins where the settled line ends.
    return [settled.shape, drawLine('rest', [points.slice(Math.max(length - 1, 0))])];
  };
}

const drawLine = (id: string, sections: Sections): MapShape => ({
  id,
  data: toLines(sections),
  layers: [plainLine(id, theme.colors.primary75, 3)],
});

/** Whether points have only been added to the last section. Anything else is another section, or another run. */
function goesOn(before: Sections, now: Sections) {
  const end = (before.at(-1)?.length ?? 0) - 1;
  return (
    before.length === now.length &&
    isSamePlace(before[0]?.[0], now[0]?.[0]) &&
    isSamePlace(before.at(-1)?.[end], now.at(-1)?.[end])
  );
}

const isSamePlace = (one?: Coordinate, other?: Coordinate) =>
  one?.latitude === other?.latitude && one?.longitude === other?.longitude;
