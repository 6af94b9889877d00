import { toFix } from './toFix';
import type { WatchPosition } from './watchPosition.types';

export const watchPosition: WatchPosition = (listener) => {
  const { geolocation } = navigator;
  const watch = geolocation.watchPosition((position) => listener(toFix(position)), null, {
    enableHighAccuracy: true,
    // Milliseconds. If another part of the app already watches, the browser would otherwise report nothing here until
    // the person moves.
    maximumAge: 60_000,
  });
  return () => geolocation.clearWatch(watch);
};
