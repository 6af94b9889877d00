import type { Fix } from '@/platform/tracker';
import type { TarvoLocation } from '@/records/run';
import { getElapsed } from './getElapsed';

type Place = Pick<TarvoLocation, 'latitude' | 'longitude'>;

/**
 * Metres. For each position, the phone says within which radius it believes to be. If the radius is larger than these,
 * the position (or its altitude) isn't used.
 */
const accuracyToMeasureFrom = 40;
const poorestAccuracy = 60;
const poorestAltitudeAccuracy = 20;
/** Two points whose radii sum up to more than this are probably nearer to each other than they look. */
const accuraciesToTrust = 25;
/** A step that is so many times as long as both radii together is certainly a long one. */
const longWay = 5;
/** Metres. A position can be that far off without being another place. */
const longestError = 100;
/** Metres per second. In a pause, a runner may take a train, so only what is faster can't be true. */
const fastestRide = 100;

export const createTarvoLocation = (fix: Fix): TarvoLocation => ({
  latitude: fix.latitude,
  longitude: fix.longitude,
  speed: Math.max(fix.speed ?? 0, 0),
  day_time: new Date(fix.timestamp).toISOString(),
  elevation: getElevation(fix.altitude, fix.altitudeAccuracy),
  accuracy: fix.accuracy,
  altitude_accuracy: fix.altitudeAccuracy,
});

/** As the encoder of paths takes it. */
export const tarvoLocationToLatLng = ({ latitude, longitude }: Place) => ({ lat: latitude, lng: longitude });

export const isCoordsEqual = (from: Place, to: Place) =>
  from.latitude === to.latitude && from.longitude === to.longitude;

/** Whether distance may be measured from this point. True if there is no point. */
export const isCoordAccurate = (point?: TarvoLocation) =>
  !point || (point.accuracy !== undefined && point.accuracy <= accuracyToMeasureFrom);

/** The metres that a step counts: less than its length where the phone isn't sure of its ends. */
export function calculateDistance(from?: TarvoLocation, to?: TarvoLocation): number {
  if (!from || !to) return 0;
  const { accuracy: before = 0 } = from;
  const { accuracy: after = 0 } = to;
  if (Math.min(before, after) <= 0 || Math.max(before, after) > poorestAccuracy) return 0;
  const metres = getSeparation(from, to);
  const uncertainty = before + after;
  const counted = metres * Math.min(accuraciesToTrust / uncertainty, 1);
  // At the end of a tunnel the phone may not know the place well, but it does know that the way was long.
  return metres < uncertainty * longWay ? counted : Math.max(counted, metres - uncertainty);
}

/**
 * Whether nobody can have gone from one point to the other at this speed, in metres per second. Then the phone was not
 * at one of them: it only remembered that place, or was told a wrong one. Phones call such places accurate, too.
 */
export function isLeap(from: TarvoLocation, to: TarvoLocation, speed = fastestRide) {
  // Nearly all points of a path are near to each other. For those, the costly calculation below is left out, because
  // paths can hold thousands.
  if (isNear(from.latitude, to.latitude) && isNear(from.longitude, to.longitude)) return false;
  const farthest = (speed * getElapsed(from.day_time, to.day_time)) / 1000;
  return getSeparation(from, to) > Math.max(farthest, longestError);
}

/** Whether two latitudes, or longitudes, are less than 50 metres apart, wherever on the globe. */
const isNear = (one: number, other: number) => Math.abs(one - other) < 0.0004;

/** Metres along the surface of a globe. */
export function getSeparation(from: Place, to: Place) {
  if (isCoordsEqual(from, to)) return 0;
  const radians = Math.PI / 180;
  // (1 - cos) / 2 would be the same in theory. But it is too inexact for the short steps of a walk.
  const half = (difference: number) => Math.sin((difference * radians) / 2) ** 2;
  const share =
    half(to.latitude - from.latitude) +
    Math.cos(from.latitude * radians) * Math.cos(to.latitude * radians) * half(to.longitude - from.longitude);
  return 12_742_000 * Math.asin(Math.sqrt(share));
}

/** The altitude less half its uncertainty, to be on the safe side. 0 if it isn't accurate enough. */
export function getElevation(altitude?: number, accuracy?: number): number {
  if (altitude === undefined || accuracy === undefined) return 0;
  const isReliable = accuracy > -1 && accuracy <= poorestAltitudeAccuracy;
  return isReliable ? Math.max(altitude - accuracy / 2, 0) : 0;
}

/** Whole metres up. The way down takes nothing away. */
export function calculateElevationGain(before: number, after: number): number {
  return before > 0 && after > before ? Math.round(after - before) : 0;
}

export function calculateLocationElevationGain(from?: TarvoLocation, to?: TarvoLocation): number {
  if (!from || !to || isCoordsEqual(from, to)) return 0;
  return calculateElevationGain(from.elevation, to.elevation);
}
