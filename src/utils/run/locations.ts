import type { Fix } from '@/platform/tracker';
import type { TarvoLocation } from '@/records/run';
import { getElapsed } from './getElapsed';

type Place = Pick<TarvoLocation, 'latitude' | 'longitude'>;

/** Radii in metres within which the phone says that it is. */
const accuracyToMeasureFrom = 40;
const poorestAccuracy = 60;
const poorestAltitudeAccuracy = 20;
/** Two points whose radii sum up to more than this are probably nearer to each other than they look. */
const accuraciesToTrust = 25;
/** A step that is so many times as long as both radii together is certainly a long one. */
const longWay = 5;
/** A phone can be that many metres off before it is somewhere else. */
const longestError = 100;
/** Metres a second. A way has pauses, in which its runner may take a train. */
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

/** Whether distance may be measured from here. Nothing speaks against a point that isn't there. */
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
 * Whether nobody goes that far at that speed, in metres a second. The phone then remembered, or was told, a place where
 * it isn't; it calls that accurate, too.
 */
export function isLeap(from: TarvoLocation, to: TarvoLocation, speed = fastestRide) {
  // Hours of points are looked through, and nearly all of them end here.
  if (isNear(from.latitude, to.latitude) && isNear(from.longitude, to.longitude)) return false;
  const farthest = (speed * getElapsed(from.day_time, to.day_time)) / 1000;
  return getSeparation(from, to) > Math.max(farthest, longestError);
}

/** Whether two degrees are at most half of the longest error apart, wherever on the globe. */
const isNear = (one: number, other: number) => Math.abs(one - other) < 0.0004;

/** Metres along the surface of a globe. */
export function getSeparation(from: Place, to: Place) {
  if (isCoordsEqual(from, to)) return 0;
  const radians = Math.PI / 180;
  // Not (1 - cos) / 2, which is the same and too coarse for the steps of a walk.
  const half = (difference: number) => Math.sin((difference * radians) / 2) ** 2;
  const share =
    half(to.latitude - from.latitude) +
    Math.cos(from.latitude * radians) * Math.cos(to.latitude * radians) * half(to.longitude - from.longitude);
  return 12_742_000 * Math.asin(Math.sqrt(share));
}

/** The altitude, careful by half its uncertainty; 0 when there is none to rely on. */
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
