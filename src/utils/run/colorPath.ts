import simplify from 'simplify-js';
import { PATH_PROCESSING_THRESHOLD, speedColors } from '@/constants/run';
import type { ProcessedPoint, TarvoLocation } from '@/records/run';
import { colors } from '@/theme/colors';
import { blend3Colors } from '@/utils/colors';
import { isCoordAccurate } from './locations';

const palette = speedColors.map((key) => colors[key]);

/** The points that a map needs to draw a section, each in the colour of its speed there. */
export function colorPath(path: readonly TarvoLocation[]): ProcessedPoint[] {
  const points = simplifyPath(path.filter(isDrawn));
  const speeds = points.map(({ speed }) => speed);
  // Whoever is nearly as slow, or as fast, as at any time gets the full colour.
  const slow = speeds.reduce((lowest, speed) => Math.min(lowest, speed), Number.POSITIVE_INFINITY) * 1.05;
  const fast = (speeds.reduce((highest, speed) => Math.max(highest, speed), 0) || 1) * 0.95;
  const isEven = fast <= slow;
  return points.map((point) => ({
    ...point,
    speedColor: blend3Colors(isEven ? 0.5 : (point.speed - slow) / (fast - slow), palette),
  }));
}

/** Watches and old versions have saved runs without any accuracy. */
const isDrawn = (point: TarvoLocation) => point.accuracy === undefined || isCoordAccurate(point);

function simplifyPath(path: TarvoLocation[]) {
  const points = new Map(path.map((point) => [{ x: point.latitude, y: point.longitude }, point]));
  const kept = simplify([...points.keys()], PATH_PROCESSING_THRESHOLD, true);
  return kept.flatMap((place) => points.get(place) ?? []);
}
