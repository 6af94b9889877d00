import { decode } from '@googlemaps/polyline-codec';
import type { Topic } from '../frame/context';

/** The real service doesn't take more places in one request either. */
const mostPlaces = 512;

/** Stands in for the elevation service of Google Maps: how high the ground lies along an encoded path. */
export const elevationRoutes: Topic = (app) => {
  app.get('/maps/api/elevation/json', (c) => {
    const { key, locations = '' } = c.req.query();
    if (!key) return c.json({ status: 'REQUEST_DENIED', results: [] });
    const places = locations.startsWith('enc:') ? decode(locations.slice(4), 5) : [];
    if (places.length === 0 || places.length > mostPlaces || !places.every(isOnEarth)) {
      return c.json({ status: 'INVALID_REQUEST', results: [] });
    }
    return c.json({ status: 'OK', results: places.map((place) => ({ elevation: getHeight(place) })) });
  });
};

type Place = [latitude: number, longitude: number];

const isOnEarth = ([latitude, longitude]: Place) => Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180;

/** The height in metres. There are gentle hills everywhere, so that no run is flat for long. */
function getHeight([latitude, longitude]: Place) {
  const north = latitude * 111_320;
  const east = longitude * 111_320 * Math.cos((latitude * Math.PI) / 180);
  return (
    80 +
    28 * Math.sin(north / 640 + 1.3 * Math.sin(east / 900)) +
    14 * Math.sin(east / 410 + Math.sin(north / 530)) +
    4 * Math.sin((east + north) / 130)
  );
}
