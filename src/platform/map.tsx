import {
  Camera,
  type CameraRef,
  GeoJSONSource,
  Layer,
  Map as MapLibre,
  StaticMapImageManager,
  type StyleSpecification,
} from '@maplibre/maplibre-react-native';
import { memo, useEffect, useRef, useState } from 'react';
import type { MapModule, MapShape, MapViewProps } from './map.types';
import { loadStyle } from './mapStyle';
import { withTimeLimit } from './withTimeLimit';

export function MapView({
  styleUrl,
  hidesNames = false,
  shapes,
  camera,
  topInset = 0,
  isMovable = false,
  onReady,
}: MapViewProps) {
  const style = useStyle(styleUrl, hidesNames);
  const lens = useRef<CameraRef>(null);
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    if (!isReady) return;
    const { center, zoom, isSmallStep } = camera;
    const movement = isSmallStep ? { duration: 0 } : { duration: 500, easing: 'ease' as const };
    // The call fails if the map has just been closed.
    lens.current?.setStop({ center, zoom, padding: { top: topInset }, ...movement }).catch(() => {});
  }, [isReady, camera, topInset]);

  const showMap = () => {
    setIsReady(true);
    onReady();
  };

  if (!style) return null;
  return (
    <MapLibre
      mapStyle={style}
      // With "surface", the map on Android lags behind when the screen around it moves.
      androidView="texture"
      dragPan={isMovable}
      touchZoom={isMovable}
      doubleTapZoom={isMovable}
      doubleTapHoldZoom={isMovable}
      touchRotate={false}
      touchPitch={false}
      logo={false}
      compass={false}
      scaleBar={false}
      onDidFinishLoadingStyle={showMap}
    >
      <Camera
        ref={lens}
        initialViewState={{ center: camera.center, zoom: camera.zoom, padding: { top: topInset } }}
      />
      {shapes.map((shape) => (
        <Shape key={shape.id} shape={shape} />
      ))}
    </MapLibre>
  );
}

/** Memoised: each drawing would otherwise send the whole path to the phone's map again. */
const Shape = memo(({ shape: { id, data, layers } }: { shape: MapShape }) => (
  <GeoJSONSource id={id} data={data} lineMetrics>
    {layers.map((layer) => (
      <Layer key={layer.id} {...layer} />
    ))}
  </GeoJSONSource>
));

/**
 * Given the address of a style, phones keep the parts of the map that they have shown, so it is there on a run without
 * internet. A style without names has to be loaded and changed first, and then they don't.
 */
function useStyle(styleUrl: string, hidesNames: boolean) {
  const [style, setStyle] = useState<string | StyleSpecification | undefined>(
    hidesNames ? undefined : styleUrl,
  );
  useEffect(() => {
    if (!hidesNames) return;
    loadStyle({ styleUrl, hidesNames, shapes: [] }).then(setStyle, () => setStyle(styleUrl));
  }, [styleUrl, hidesNames]);
  return style;
}

export const drawMapPicture: MapModule['drawMapPicture'] = async ({ width, height, camera, ...drawing }) => {
  const picture = StaticMapImageManager.createImage({
    center: camera.center,
    zoom: camera.zoom,
    mapStyle: await withTimeLimit(loadStyle(drawing)),
    width,
    height,
    // As text, because an iPhone would never delete the file.
    output: 'base64',
  });
  // On Android the call never ends if the drawing fails.
  return withTimeLimit(picture);
};
