import {
  type GeoJSONSource,
  Map as MapLibre,
  type MapOptions,
  prewarm,
  type StyleSpecification,
  setWorkerUrl,
  type Tile,
} from 'maplibre-gl';
import { type CSSProperties, useEffect, useRef, useState } from 'react';
import type { MapModule, MapShape, MapViewProps } from './map.types';
import { type KeptStyles, loadStyle } from './mapStyle';
import { withTimeLimit } from './withTimeLimit';

/** Without internet, a map then still shows the way of a run. */
const keptStyles: KeptStyles = new Map();

export function MapView(props: MapViewProps) {
  const { shapes, camera, onReady } = props;
  const frame = useRef<HTMLDivElement>(null);
  const [first] = useState(props);
  const [map, setMap] = useState<MapLibre>();

  useEffect(() => {
    const leaving = new AbortController();
    const { signal } = leaving;
    const open = async () => {
      try {
        const style = await loadStyle(first, keptStyles);
        if (signal.aborted || !frame.current) return;
        const opened = openMap(frame.current, style, { ...first.camera, interactive: !!first.isMovable });
        if (first.topInset) opened.setPadding({ top: first.topInset });
        signal.addEventListener('abort', () => opened.remove());
        opened.once('style.load', () => setMap(opened));
        opened.on('error', (failure) =>
          addEventListener('online', () => retry(opened, Object(failure)), { once: true, signal }),
        );
      } catch {
        // There is no internet, so it is tried again later. A browser that can't draw maps ends up here, too.
        addEventListener('online', open, { once: true, signal });
      }
    };
    open();
    return () => leaving.abort();
  }, [first]);

  useEffect(() => {
    if (map) onReady();
  }, [map, onReady]);

  useEffect(() => {
    map?.easeTo({ center: camera.center, zoom: camera.zoom, animate: !camera.isSmallStep });
  }, [map, camera]);

  return (
    <>
      <div ref={frame} style={wholeFrame} />
      {map && shapes.map((shape) => <Shape key={shape.id} map={map} shape={shape} />)}
    </>
  );
}

/** A map doesn't ask again for what it couldn't load. This does, and leaves alone the streets that are there. */
function retry(map: MapLibre, { sourceId = '', tile }: { sourceId?: string; tile?: Tile }) {
  if (tile) {
    if (map.getSource(sourceId)) map.refreshTiles(sourceId, [tile.tileID.canonical]);
    return;
  }
  // What all streets need is missing. There is no style while the map is being drawn anew.
  const style = map.getStyle();
  if (style) map.setStyle(style, { diff: false });
}

/** The map was opened with the shapes as they were at first. This passes on what has changed since. */
function Shape({ map, shape }: { map: MapLibre; shape: MapShape }) {
  useEffect(() => {
    const draw = () => {
      const source = map.getSource<GeoJSONSource>(shape.id);
      // While the map is drawn anew, it takes no changes. It gets them afterwards.
      if (!source) return;
      source.setData(shape.data);
      for (const { type, id, paint } of shape.layers) {
        const colors = type === 'line' ? paint?.['line-gradient'] : undefined;
        if (colors) map.setPaintProperty(id, 'line-gradient', colors);
      }
    };
    draw();
    map.on('style.load', draw);
    return () => void map.off('style.load', draw);
  }, [map, shape]);
  return null;
}

export const drawMapPicture: MapModule['drawMapPicture'] = async ({ width, height, camera, ...drawing }) => {
  const style = await withTimeLimit(loadStyle(drawing));
  const frame = document.createElement('div');
  Object.assign(frame.style, {
    position: 'fixed',
    right: '100vw',
    width: `${width}px`,
    height: `${height}px`,
  });
  document.body.append(frame);
  let map: MapLibre | undefined;
  try {
    map = openMap(frame, style, {
      ...camera,
      interactive: false,
      attributionControl: false,
      // As sharp as on a phone.
      pixelRatio: 3,
      canvasContextAttributes: { preserveDrawingBuffer: true },
    });
    await withTimeLimit(untilDrawn(map));
    return map.getCanvas().toDataURL();
  } finally {
    map?.remove();
    frame.remove();
  }
};

function untilDrawn(map: MapLibre) {
  return new Promise((resolve, reject) => {
    map.once('idle', resolve);
    // Without internet, for example, a part of the map can't be loaded.
    map.once('error', ({ error }) => reject(error));
  });
}

let isPrepared = false;

/** When the app is built, metro.config.js copies both files there. */
function prepare() {
  if (isPrepared) return;
  isPrepared = true;
  setWorkerUrl('/maplibre-gl-worker.mjs');
  const styles = { rel: 'stylesheet', href: '/maplibre-gl.css' };
  document.head.append(Object.assign(document.createElement('link'), styles));
}

function openMap(container: HTMLElement, style: StyleSpecification, options: Partial<MapOptions>) {
  prepare();
  const map = new MapLibre({
    container,
    style,
    attributionControl: { compact: true },
    dragRotate: false,
    touchPitch: false,
    ...options,
  });
  map.touchZoomRotate.disableRotation();
  // Keeps the worker when the last map is closed. Without internet, the next one couldn't load it again.
  map.once('idle', prewarm);
  // A canvas can be reached with the Tab key by default. There is nothing to do on it with a keyboard, and nothing for
  // a screen reader.
  const canvas = map.getCanvas();
  canvas.tabIndex = -1;
  canvas.ariaHidden = 'true';
  return map;
}

const wholeFrame: CSSProperties = { position: 'absolute', inset: 0 };
