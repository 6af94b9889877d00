import { afterEach, expect, it, vi } from 'vitest';
import type { MapLayer } from './map.types';
import { loadStyle } from './mapStyle';

interface Drawing {
  mapStyle: { layers?: { id: string }[] };
}

/** The phone draws what the style names. */
vi.mock('@maplibre/maplibre-react-native', () => ({
  StaticMapImageManager: {
    createImage: async ({ mapStyle }: Drawing) => mapStyle.layers?.map(({ id }) => id).join(),
  },
}));

afterEach(() => void vi.unstubAllGlobals());

it('a run that is shared from a phone shows its way, but no street names', async () => {
  const layers = [
    { id: 'streets', type: 'line' },
    { id: 'names', type: 'symbol' },
  ];
  vi.stubGlobal('fetch', async () => Response.json({ version: 8, sources: {}, layers }));
  // Without the ".js", the module for browsers would be loaded in its place.
  const { drawMapPicture } = await import('./map.js');
  const way: MapLayer = { id: 'way', type: 'line', paint: {} };
  const data = { type: 'FeatureCollection' as const, features: [] };
  const picture = await drawMapPicture({
    styleUrl: 'https://maps.example/style.json',
    hidesNames: true,
    shapes: [{ id: 'run', data, layers: [way] }],
    camera: { center: [13.4, 52.5], zoom: 14 },
    width: 360,
    height: 360,
  });
  expect(picture).toBe('streets,way');
});

it('a map that is opened without internet has the style of an earlier one, but never a failed reply', async () => {
  const style = { version: 8, sources: {}, layers: [{ id: 'streets', type: 'line' }] };
  const replies = [new Response('', { status: 503 }), Response.json(style)];
  vi.stubGlobal('fetch', async () => replies.shift() ?? Promise.reject(new TypeError('Failed to fetch')));
  const kept = new Map();
  const load = () => loadStyle({ styleUrl: 'https://maps.example/other.json', shapes: [] }, kept);
  await expect(load()).rejects.toThrow('503');
  expect(await load()).toEqual(style);
  expect(await load()).toEqual(style);
});
