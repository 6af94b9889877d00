import type { MapLineGradient, MapShape } from '@/platform/map.types';
import type { ProcessedPoint } from '@/records/run';
import { theme } from '@/theme/theme';
import { getSeparation } from '@/utils/run/locations';
import {
  type Coordinate,
  endMarkers,
  plainLine,
  type Sections,
  sectionMarkers,
  toLine,
  toLines,
} from './runShapes';

export type ColoredPoint = Coordinate & Pick<ProcessedPoint, 'speedColor'>;

/** The map blends the colours of a line in 256 steps, however long it is: more points wouldn't be seen. */
const shortestStep = 1 / 256;

/** A finished run in the colours of its speed. Its ends have large markers, those of its sections small ones. */
export function drawColoredPath(sections: Sections<ColoredPoint>): MapShape[] {
  const lines = sections.filter((points) => points.length > 1);
  return [
    // A white edge keeps the colours apart from those of the map.
    { id: 'edge', data: toLines(lines), layers: [plainLine('edge', theme.colors.grey0, 8)] },
    ...lines.map(
      (points, index): MapShape => ({
        id: `section${index}`,
        data: toLine(points),
        layers: [
          {
            id: `section${index}`,
            type: 'line',
            layout: { 'line-cap': 'round', 'line-join': 'round' },
            paint: { 'line-width': 5, 'line-gradient': blendAlong(points) },
          },
        ],
      }),
    ),
    sectionMarkers(sections.flatMap(markEnds)),
    endMarkers(markEnds(sections.flat())),
  ];
}

const markEnds = (points: readonly Coordinate[]) => [
  { coordinate: points[0] },
  { coordinate: points.at(-1), color: 'red100' as const },
];

/** A colour at each point's share of the whole length. The shares have to rise. */
function blendAlong(points: readonly ColoredPoint[]): MapLineGradient {
  const distances = measureWay(points);
  const whole = distances.at(-1) || 1;
  const stops: (number | string)[] = [];
  let latest = 0;
  points.forEach(({ speedColor }, index) => {
    const share = (distances[index] ?? 0) / whole;
    if (share - latest < shortestStep) return;
    stops.push(share, speedColor);
    latest = share;
  });
  return ['interpolate', ['linear'], ['line-progress'], 0, points[0]?.speedColor ?? '', ...stops];
}

/** How far each point lies from the start along the path. */
function measureWay(points: readonly Coordinate[]) {
  let distance = 0;
  return points.map((point, index) => {
    distance += getSeparation(points[index - 1] ?? point, point);
    return distance;
  });
}
