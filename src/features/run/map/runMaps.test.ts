import { expect, it } from 'vitest';
import type { MapShape } from '@/platform/map.types';
import { loadStyle } from '@/platform/mapStyle';
import { drawColoredPath } from './drawColoredPath';
import { fitCamera } from './fitCamera';
import { createGrowingLine } from './growLine';
import { toPosition } from './runShapes';

/** A run to the north-west, from one second to another. */
const run = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => ({
    latitude: 48 + (from + index) / 1e5,
    longitude: 11 - (from + index) / 1e5,
  }));

function linesOf({ data }: MapShape) {
  const features = data.type === 'FeatureCollection' ? data.features : [data];
  return features.flatMap(({ geometry }) => (geometry.type === 'LineString' ? [geometry.coordinates] : []));
}

it('draws a growing run without gaps, and mostly no more than its latest points', () => {
  const growLine = createGrowingLine();
  const settledShapes = new Set<MapShape>();
  for (let second = 0; second <= 400; second++) {
    const sections = second < 150 ? [run(0, second)] : [run(0, 149), run(149, second)];
    const [settled, rest] = growLine(sections);
    if (!settled || !rest) throw new Error('Both shapes are always there');
    settledShapes.add(settled);

    const lines = linesOf(settled);
    const [latest] = linesOf(rest);
    expect(latest?.length ?? 0).toBeLessThan(110);
    const before = lines.at(-1);
    const isJoined =
      latest && String(before?.at(-1)) === String(latest[0]) && lines.length === sections.length;
    if (isJoined) lines.splice(-1, 1, [...(before ?? []), ...latest.slice(1)]);
    else if (latest) lines.push(latest);
    expect(lines).toEqual(
      sections.filter(({ length }) => length > 1).map((points) => points.map(toPosition)),
    );
  }
  expect(settledShapes.size).toBeLessThan(8);

  const [settled] = growLine([run(500, 640)]);
  expect(settled && linesOf(settled)).toEqual([run(500, 640).map(toPosition)]);
});

it.each([
  {
    path: 'with a rest on the way',
    places: [0, 1, 1, 4],
    stops: [0, 'a', 0.25, 'b', 1, 'd'],
  },
  { path: 'that ends where it began', places: [0, 2, 0], stops: [0, 'a', 0.5, 'b', 1, 'c'] },
  { path: 'on the spot', places: [3, 3], stops: [0, 'a'] },
])('gives a path $path the colour of each point at its share of the way', ({ places, stops }) => {
  const points = places.map((place, index) => ({
    latitude: 0,
    longitude: place,
    speedColor: 'abcd'.charAt(index),
  }));
  const section = drawColoredPath([points]).find(({ id }) => id === 'section0');
  const [layer] = section?.layers ?? [];
  expect(layer?.type === 'line' && layer.paint?.['line-gradient']).toEqual([
    'interpolate',
    ['linear'],
    ['line-progress'],
    ...stops,
  ]);
});

it('marks the ends of a workout on top, and larger than those of its exercises', () => {
  const point = (latitude: number) => ({ latitude, longitude: 0, speedColor: '#000000' });
  // Stretching comes first and last, and has no path.
  const sections = [[], [point(1), point(2)], [point(2), point(3)], [point(4), point(5)], []];
  const markers = drawColoredPath(sections).flatMap(({ data, layers: [layer] }) =>
    layer?.type === 'circle' && data.type === 'FeatureCollection'
      ? [{ radius: layer.paint?.['circle-radius'], places: data.features.map(latitudeOf) }]
      : [],
  );
  expect(markers).toEqual([
    { radius: 2.5, places: [1, 2, 2, 3, 4, 5] },
    { radius: 6, places: [1, 5] },
  ]);
});

const latitudeOf = ({ geometry }: GeoJSON.Feature) =>
  geometry.type === 'Point' ? geometry.coordinates[1] : undefined;

it('shows the whole path, as near as its padding allows', () => {
  const size = { width: 390, height: 264 };
  const padding = { top: 5, right: 58, bottom: 29, left: 40 };
  const path = [
    { latitude: 48.2, longitude: 10.5 },
    { latitude: 48.21, longitude: 10.49 },
    { latitude: 48.18, longitude: 10.53 },
  ];
  const camera = fitCamera(path, size, padding);
  if (!camera) throw new Error('There is a path');

  const scale = (512 * 2 ** camera.zoom) / 360;
  const flatten = (latitude: number) => Math.asinh(Math.tan((latitude * Math.PI) / 180)) * (180 / Math.PI);
  const places = path.map(({ latitude, longitude }) => ({
    x: size.width / 2 + (longitude - camera.center[0]) * scale,
    y: size.height / 2 - (flatten(latitude) - flatten(camera.center[1])) * scale,
  }));
  const [xs, ys] = [places.map(({ x }) => x), places.map(({ y }) => y)];
  expect(Math.min(...ys)).toBeCloseTo(padding.top);
  expect(Math.max(...ys)).toBeCloseTo(size.height - padding.bottom);
  expect(Math.min(...xs)).toBeGreaterThan(padding.left);
  expect((Math.min(...xs) + Math.max(...xs)) / 2).toBeCloseTo(
    (padding.left + size.width - padding.right) / 2,
  );
});

it('leaves out the names where nobody wants them', async () => {
  const style = {
    version: 8,
    sources: {},
    layers: [
      { id: 'street', type: 'line' },
      { id: 'name of the street', type: 'symbol' },
    ],
  };
  const styleUrl = `data:application/json,${JSON.stringify(style)}`;
  const load = async (hidesNames: boolean) =>
    (await loadStyle({ styleUrl, hidesNames, shapes: [] })).layers.map(({ id }) => id);
  expect(await load(false)).toEqual(['street', 'name of the street']);
  expect(await load(true)).toEqual(['street']);
});
