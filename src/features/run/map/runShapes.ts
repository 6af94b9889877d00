import type { MapLayer, MapPosition, MapShape } from '@/platform/map.types';
import type { TarvoLocation } from '@/records/run';
import { type ColorKey, theme } from '@/theme/theme';

export type Coordinate = Pick<TarvoLocation, 'latitude' | 'longitude'>;
/** The points of a run, a list for each of its parts. */
export type Sections<Point extends Coordinate = Coordinate> = readonly (readonly Point[])[];

const { colors } = theme;

/** A line for each section. One point alone makes none. */
export function toLines(sections: Sections): MapShape['data'] {
  return {
    type: 'FeatureCollection',
    features: sections.filter((points) => points.length > 1).map(toLine),
  };
}

export const toLine = (points: readonly Coordinate[]): GeoJSON.Feature => ({
  type: 'Feature',
  properties: {},
  geometry: { type: 'LineString', coordinates: points.map(toPosition) },
});

export const toPosition = ({ latitude, longitude }: Coordinate): MapPosition => [longitude, latitude];

export const plainLine = (id: string, color: string, width: number): MapLayer => ({
  id,
  type: 'line',
  layout: { 'line-cap': 'round', 'line-join': 'round' },
  paint: { 'line-color': color, 'line-width': width },
});

interface EndMarker {
  coordinate?: Coordinate;
  color?: ColorKey;
}

/** Where the run begins and ends. */
export const endMarkers = (markers: readonly EndMarker[]): MapShape => ({
  id: 'ends',
  data: toDots(markers),
  layers: [dot('ends', 16, 2)],
});

/** Where its sections begin and end. These are small, because a run of many intervals would be all markers. */
export const sectionMarkers = (markers: readonly EndMarker[]): MapShape => ({
  id: 'sectionEnds',
  data: toDots(markers),
  layers: [dot('sectionEnds', 7, 1)],
});

/** Where the runner is. */
export const userMarker = (coordinate?: Coordinate): MapShape => ({
  id: 'user',
  data: toDots([{ coordinate }]),
  layers: [
    {
      id: 'userShadow',
      type: 'circle',
      paint: {
        'circle-radius': 14,
        'circle-color': colors.grey100,
        'circle-opacity': 0.25,
        'circle-blur': 0.7,
        'circle-translate': [0, 2],
      },
    },
    dot('user', 22, 3),
  ],
});

function toDots(markers: readonly EndMarker[]): MapShape['data'] {
  const features = markers.flatMap(({ coordinate, color = 'primary75' }): GeoJSON.Feature[] =>
    coordinate
      ? [
          {
            type: 'Feature',
            properties: { color: colors[color] },
            geometry: { type: 'Point', coordinates: toPosition(coordinate) },
          },
        ]
      : [],
  );
  return { type: 'FeatureCollection', features };
}

/** The map itself draws the markers. Views that lie over the map would be missing in pictures of it. */
const dot = (id: string, size: number, border: number): MapLayer => ({
  id,
  type: 'circle',
  paint: {
    'circle-color': ['get', 'color'],
    'circle-radius': size / 2 - border,
    'circle-stroke-color': colors.grey0,
    'circle-stroke-width': border,
  },
});
