import type { StyleSpecification } from '@maplibre/maplibre-react-native';
import type { MapDrawing } from './map.types';

/** By their addresses. */
export type KeptStyles = Map<string, StyleSpecification>;

/** Loads the map's style unless it is in `kept`, and adds the lines and dots that we draw on it. */
export async function loadStyle(
  { styleUrl, hidesNames, shapes }: Omit<MapDrawing, 'camera'>,
  kept?: KeptStyles,
): Promise<StyleSpecification> {
  const style = kept?.get(styleUrl) ?? (await fetchStyle(styleUrl));
  kept?.set(styleUrl, style);

  const sources = shapes.map(({ id, data }) => [id, { type: 'geojson', data, lineMetrics: true }]);
  const layers = shapes.flatMap((shape) => shape.layers.map((layer) => ({ ...layer, source: shape.id })));
  return {
    ...style,
    sources: { ...style.sources, ...Object.fromEntries(sources) },
    // Names are drawn by the layers of the type "symbol".
    layers: [...style.layers.filter(({ type }) => !(hidesNames && type === 'symbol')), ...layers],
  };
}

async function fetchStyle(styleUrl: string): Promise<StyleSpecification> {
  const response = await fetch(styleUrl);
  if (!response.ok) throw new Error(`The style of the map was answered with ${response.status}`);
  return response.json();
}
