import type { MapCamera } from '@/platform/map.types';
import type { Coordinate } from './runShapes';

/** Distances to the edges, in layout points. */
export interface MapPadding {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

/** At zoom 0 the world is this many layout points wide, at each next zoom twice as many. */
const worldSide = 512;
/** Somebody who ran on the spot sees the streets around. */
const nearestZoom = 16.5;

/**
 * Where a map of that size has to look to show all points. The maps' own libraries could do it, too, but those that
 * draw pictures know no padding, and a picture should show what the screen did.
 */
export function fitCamera(
  points: readonly Coordinate[],
  { width, height }: { width: number; height: number },
  { top, right, bottom, left }: MapPadding,
): MapCamera | undefined {
  const [first] = points;
  if (!first) return undefined;
  let [west, north] = toWorld(first);
  let [east, south] = [west, north];
  for (const point of points) {
    const [x, y] = toWorld(point);
    west = Math.min(west, x);
    east = Math.max(east, x);
    north = Math.min(north, y);
    south = Math.max(south, y);
  }
  const room = { x: Math.max(width - left - right, 1), y: Math.max(height - top - bottom, 1) };
  const scale = Math.min(room.x / (east - west), room.y / (south - north), worldSide * 2 ** nearestZoom);
  const x = (west + east) / 2 + (right - left) / 2 / scale;
  const y = (north + south) / 2 + (bottom - top) / 2 / scale;
  return { center: fromWorld(x, y), zoom: Math.log2(scale / worldSide) };
}

/** Places on the flat map: 0 to 1 from west to east and from north to south. */
function toWorld({ latitude, longitude }: Coordinate): [x: number, y: number] {
  const slope = Math.tan(Math.PI / 4 + (latitude * Math.PI) / 360);
  return [(longitude + 180) / 360, (1 - Math.log(slope) / Math.PI) / 2];
}

function fromWorld(x: number, y: number): MapCamera['center'] {
  return [x * 360 - 180, (Math.atan(Math.sinh(Math.PI * (1 - 2 * y))) * 180) / Math.PI];
}
