import { encode } from '@googlemaps/polyline-codec';
import { Api } from '@/api/Api';
import { isConnectionLost } from '@/api/mayPassLater';
import type { TarvoLocation } from '@/records/run';
import { tarvoLocationToLatLng } from '@/utils/run/locations';
import { type ElevationSample, findSectionGains } from './elevationGains';
import { withoutLeaps } from './withoutLeaps';

/** As many as the service takes in one request. */
const pointsOfRequest = 500;

/** The climb of each section as far as it is known, and whether the service has answered all that it was asked. */
export async function measureGains(sections: readonly TarvoLocation[][] = []) {
  // If the phone believed for a moment to be on a mountain, that is no climb.
  const points = sections.map(withoutLeaps);
  const path = points.flat();
  const requests: ReturnType<typeof readElevations>[] = [];
  for (let from = 0; from < path.length; from += pointsOfRequest) {
    // Encoding the points takes a while, so the screen can be drawn between two requests.
    await new Promise((resolve) => setTimeout(resolve, 0));
    requests.push(readElevations(path.slice(from, from + pointsOfRequest)));
  }
  const replies = await Promise.all(requests);
  const samples = replies.flatMap((reply) => reply.samples);
  return { gains: findSectionGains(points, samples), isWhole: replies.every((reply) => reply.isAnswered) };
}

/** A sample for each point. Where the service can't be reached, or refuses, there is none: the phone's figures stay. */
async function readElevations(path: TarvoLocation[]) {
  const none: (ElevationSample | undefined)[] = path.map(() => undefined);
  try {
    const { data } = await Api.getElevations(encode(path.map(tarvoLocationToLatLng), 5));
    const isComplete = data.status === 'OK' && data.results.filter(Boolean).length === path.length;
    return { samples: isComplete ? data.results : none, isAnswered: true };
  } catch (error) {
    return { samples: none, isAnswered: !isConnectionLost(error) };
  }
}
