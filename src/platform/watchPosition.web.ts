import { toFix } from './toFix';
import type { WatchPosition } from './watchPosition.types';

export const watchPosition: WatchPosition = (listener) => {
  const { geolocation } = navigator;
  const watch = geolocation.watchPosition((position) => listener(toFix(position)), null, {
    enableHighAccuracy: true,
    // A place that the browser has already told somebody else comes again only once it has changed.
    maximumAge: 60_000,
  });
  return () => geolocation.clearWatch(watch);
};
