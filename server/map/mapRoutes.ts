import { fromGeojsonVt } from '@maplibre/vt-pbf';
import { z } from 'zod';
import type { Topic } from '../frame/context';
import { readValue } from '../frame/readInput';
import { drawTown, FULL_ZOOM, TILE_SIDE, type Town } from './drawTown';
import { townStyle } from './townStyle';

const tileAddress = z.object({
  zoom: z.coerce.number().int().min(0).max(FULL_ZOOM),
  column: z.coerce.number().int().min(0),
  row: z.coerce.number().int().min(0),
});

/** The map that runs are drawn on: a made-up town, wherever one runs. */
export const mapRoutes: Topic = (app) => {
  app.get('/map/style.json', (c) => c.json(townStyle(`${new URL(c.req.url).origin}/map/`)));
  app.get('/map/:zoom/:column/:row', (c) => {
    const { zoom, column, row } = readValue(c.req.param(), tileAddress);
    return c.body(packTile(drawTown(zoom, column, row)), 200, { 'Content-Type': 'application/x-protobuf' });
  });
};

/** A vector tile with one layer for each kind of thing. */
function packTile(town: Town) {
  const layers = Object.entries(town).map(([kind, lines]) => {
    const type: 2 | 3 = kind === 'park' || kind === 'house' ? 3 : 2;
    const geometry = lines.map((line) => line.map(([x, y]): [number, number] => [x, y]));
    return [kind, { features: lines.length > 0 ? [{ type, geometry, tags: null }] : [] }];
  });
  return Uint8Array.from(fromGeojsonVt(Object.fromEntries(layers), { version: 2, extent: TILE_SIDE }));
}
