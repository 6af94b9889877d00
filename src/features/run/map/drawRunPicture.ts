import { config } from '@/config/config';
import { type ColoredPoint, drawColoredPath } from './drawColoredPath';
import { fitCamera, type MapPadding } from './fitCamera';
import type { Sections } from './runShapes';

/**
 * Draws the map of a finished run for sharing, without names, and without showing it anywhere. Resolves to a data
 * address; fails when a part of the map can't be had or it takes too long.
 */
export async function drawRunPicture(
  sections: Sections<ColoredPoint>,
  size: { width: number; height: number },
  padding: MapPadding,
) {
  const camera = fitCamera(sections.flat(), size, padding);
  if (!camera) throw new Error('There is no path to draw');
  const { drawMapPicture } = await import('@/platform/map');
  const shapes = drawColoredPath(sections);
  return drawMapPicture({ styleUrl: config.MAP_STYLE_URL, hidesNames: true, shapes, camera, ...size });
}
