import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageMapPlaceholder, Picture } from '@/components/images';
import { config } from '@/config/config';
import type { MapCamera, MapModule, MapViewProps } from '@/platform/map.types';

interface RunMapProps extends Pick<MapViewProps, 'shapes' | 'hidesNames' | 'topInset' | 'isMovable'> {
  /** Where to look. As long as nobody knows, no map is drawn. */
  camera?: MapCamera;
}

/**
 * A map that fills its parent. A pale picture of one stands there until it is drawn, or for good if it can't be loaded.
 */
export function RunMap({ camera, ...drawing }: RunMapProps) {
  const styleUrl = config.MAP_STYLE_URL;
  const map = useMap(styleUrl !== '');
  const [isReady, setIsReady] = useState(false);
  const showMap = useCallback(() => setIsReady(true), []);
  return (
    <View style={StyleSheet.absoluteFill}>
      {map && camera && <map.MapView {...drawing} styleUrl={styleUrl} camera={camera} onReady={showMap} />}
      {!isReady && <Picture image={ImageMapPlaceholder} fit="cover" style={StyleSheet.absoluteFill} />}
    </View>
  );
}

let loadedMap: MapModule | undefined;

/** The map is a megabyte, so it comes when the first one is shown. */
function useMap(isWanted: boolean) {
  const [map, setMap] = useState(loadedMap);
  useEffect(() => {
    if (loadedMap || !isWanted) return;
    import('@/platform/map').then(
      (module) => {
        loadedMap = module;
        setMap(module);
      },
      // In a browser without a connection. The next map tries again.
      () => {},
    );
  }, [isWanted]);
  return map;
}
