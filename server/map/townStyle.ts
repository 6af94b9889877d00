import type { FillLayerSpecification, LineLayerSpecification, StyleSpecification } from 'maplibre-gl';
import { colors } from '@/theme/colors';
import { blend } from '@/utils/colors';
import { FULL_ZOOM, type Town } from './drawTown';

const { grey0: white, grey10, grey25, primary75, orange100, blue20, blue100 } = colors;
const ground = blend(0.62, [grey10, white]);
const meadow = blend(0.17, [primary75, white]);
const kerb = blend(0.25, [grey25, grey10]);

/** Quiet colours, so that the run stands out. `folder` is the address below which the tiles are found. */
export function townStyle(folder: string): StyleSpecification {
  return {
    version: 8,
    sources: { town: { type: 'vector', tiles: [`${folder}{z}/{x}/{y}`], minzoom: 8, maxzoom: FULL_ZOOM } },
    layers: [
      { id: 'ground', type: 'background', paint: { 'background-color': ground } },
      fillAreas('park', meadow, 8),
      fillAreas('house', grey10, FULL_ZOOM),
      drawLines('river', meadow, 125),
      drawLines('footpath', white, 3, 13),
      drawLines('river', white, 104, 13),
      drawLines('river', meadow, 98, 13),
      drawLines('river', blend(0.08, [blue100, blue20]), 80),
      drawLines('street', kerb, 9, 13),
      drawLines('road', kerb, 13, 11),
      drawLines('avenue', kerb, 17),
      drawLines('street', white, 7.5, 12),
      drawLines('road', white, 11, 10),
      drawLines('avenue', blend(0.35, [orange100, white]), 15),
    ],
  };
}

function fillAreas(kind: keyof Town, color: string, minzoom: number): FillLayerSpecification {
  return {
    id: kind,
    type: 'fill',
    source: 'town',
    'source-layer': kind,
    minzoom,
    paint: {
      'fill-color': color,
      // Smooth edges would show the seams between the blocks of a park.
      'fill-antialias': false,
      'fill-opacity': ['interpolate', ['linear'], ['zoom'], minzoom, 0, minzoom + 1, 1],
    },
  };
}

/** `metres` is the width on the ground. From afar streets are drawn wider, or nobody would see them. */
function drawLines(kind: keyof Town, color: string, metres: number, minzoom = 8): LineLayerSpecification {
  const growth = kind === 'river' ? 2 : 1.75;
  const closeUp = metres * 5;
  return {
    id: `${kind} of ${metres} m`,
    type: 'line',
    source: 'town',
    'source-layer': kind,
    minzoom,
    layout: { 'line-cap': 'round', 'line-join': 'round' },
    paint: {
      'line-color': color,
      'line-width': [
        'interpolate',
        ['exponential', growth],
        ['zoom'],
        8,
        closeUp / growth ** 10,
        18,
        closeUp,
      ],
    },
  };
}
