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

/** Each field by name: a browser's record can't be copied with `...`. */
export const toFix = ({ coords, timestamp }: Position): Fix => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  altitude: coords.altitude ?? undefined,
  accuracy: toRadius(coords.accuracy),
  altitudeAccuracy: toRadius(coords.altitudeAccuracy),
  speed: coords.speed ?? undefined,
  timestamp,
});

/** Android writes 0 for one that it doesn't know, iPhones a number below. */
const toRadius = (metres: number | null) => (metres && metres > 0 ? metres : undefined);
