import type { Fix } from './tracker.types';

interface Position {
  coords: {
    latitude: number;
    longitude: number;
    altitude: number | null;
    accuracy: number | null;
    altitudeAccuracy: number | null;
    speed: number | null;
  };
  timestamp: number;
}

/** Field by field, because the browser's can't be copied otherwise. Android writes 0 for an unknown accuracy. */
export const toFix = ({ coords, timestamp }: Position): Fix => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  altitude: coords.altitude ?? undefined,
  accuracy: coords.accuracy || undefined,
  altitudeAccuracy: coords.altitudeAccuracy || undefined,
  speed: coords.speed ?? undefined,
  timestamp,
});
