import simplify from 'simplify-js';
import { PATH_PROCESSING_THRESHOLD, speedColors } from '@/constants/run';
import type { ProcessedPoint, TarvoLocation } from '@/records/run';
import { colors } from '@/theme/colors';
import { blend3Colors } from '@/utils/colors';
import { getElapsed } from '@/utils/run/getElapsed';
import { getSeparation, isCoordAccurate } from '@/utils/run/locations';
import { withoutLeaps } from './withoutLeaps';

const palette = speedColors.map((key) => colors[key]);

/** The points that a map needs to draw a section, each in the colour of its speed there. */
export function colorPath(path: readonly TarvoLocation[]): ProcessedPoint[] {
  const points = simplifyPath(withoutLeaps(path.filter(isDrawn)));
  const speeds = findSpeeds(points);
  // All speeds within 5 % of the slowest one get the colour of the slowest, and those within 5 % of the fastest one
  // that of the fastest.
  const slow = speeds.reduce((lowest, speed) => Math.min(lowest, speed), Number.POSITIVE_INFINITY) * 1.05;
  const fast = (speeds.reduce((highest, speed) => Math.max(highest, speed), 0) || 1) * 0.95;
  const isEven = fast <= slow;
  return points.map((point, index) => ({
    ...point,
    speedColor: blend3Colors(isEven ? 0.5 : ((speeds[index] ?? 0) - slow) / (fast - slow), palette),
  }));
}

/** Watches and old versions have saved runs without any accuracy. */
const isDrawn = (point: TarvoLocation) => point.accuracy === undefined || isCoordAccurate(point);

/** Browsers report no speed. For their runs, it is worked out from the way between two points. */
function findSpeeds(points: readonly TarvoLocation[]) {
  if (points.some(({ speed }) => speed > 0)) return points.map(({ speed }) => speed);
  const speeds = points.slice(1).map((point, index) => {
    const before = points[index] ?? point;
    const seconds = getElapsed(before.day_time, point.day_time) / 1000;
    return getSeparation(before, point) / Math.max(seconds, 1);
  });
  return [speeds[0] ?? 0, ...speeds];
}

function simplifyPath(path: readonly TarvoLocation[]) {
  const points = new Map(path.map((point) => [{ x: point.latitude, y: point.longitude }, point]));
  const kept = simplify([...points.keys()], PATH_PROCESSING_THRESHOLD, true);
  return kept.flatMap((place) => points.get(place) ?? []);
}
