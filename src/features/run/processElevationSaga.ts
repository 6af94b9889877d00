import { encode } from '@googlemaps/polyline-codec';
import {
  call,
  delay,
  put,
  race,
  type SagaGenerator,
  select,
  takeLatest,
  takeLeading,
} from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { config } from '@/config/config';
import { GrowthbookFeatureKeys } from '@/constants/features';
import { ElevationStrategies } from '@/constants/run';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { endingFailures } from '@/core/workflows/endingFailures';
import type { ProcessedRun, TarvoLocation } from '@/records/run';
import { type ElevationSample, findSectionGains, withGains } from '@/utils/run/elevationGains';
import { tarvoLocationToLatLng } from '@/utils/run/locations';
import { withoutLeaps } from '@/utils/run/withoutLeaps';

/** As many as the service takes in one request. */
const pointsOfRequest = 500;

/** A long run has dozens of requests, which a phone sends a few at a time. Until they have ended, it can't be saved. */
const patience = 15_000;

/** Phones measure climbs badly. A service that knows the ground does it better, if it answers in time. */
export function* processElevationSaga() {
  yield* takeLeading(actions.run.processElevation, endingFailures(handleProcessElevation));
  yield* takeLatest(actions.network.setConnected, retryOnceConnected);
}

function* retryOnceConnected({ payload }: ReturnType<typeof actions.network.setConnected>) {
  const isDue = yield* select(selectors.run.needsElevationProcessing);
  if (payload && isDue) yield* put(actions.run.processElevation());
}

function* handleProcessElevation(): SagaGenerator<void> {
  const run = yield* select(selectors.run.getCurrentRunResultProcessedRun);
  if (!run?.isProcessedPath || run.isProcessedElevation || run.isProcessingElevation) return;
  const strategy = yield* select(selectors.experiments.getFeature(GrowthbookFeatureKeys.ELEVATION_STRATEGY));
  if (strategy === ElevationStrategies.DEVICE || !config.GOOGLE_MAPS_BASE_URL) {
    yield* put(actions.run.updateProcessedRun(run.id, { isProcessedElevation: true }));
    return;
  }
  yield* put(actions.run.updateProcessedRun(run.id, { isProcessingElevation: true }));
  const { gains = [] } = yield* race({ gains: call(measureGains, run), isTooLate: delay(patience) });
  // By now the run can have been deleted, and another one can wait in its place.
  const current = yield* select(selectors.run.getCurrentRunResultProcessedRun);
  if (current?.id !== run.id) return;
  if (gains.every((gain) => gain === undefined)) {
    yield* put(actions.run.recalculatedElevation());
    return;
  }
  const sections = withGains(current.sections, gains);
  const total = sections.reduce((sum, { elevation_gain }) => sum + elevation_gain, 0);
  const units = yield* select(selectors.user.getUnitSystem);
  yield* put(actions.run.recalculatedElevation(total, sections, sections, units));
}

async function measureGains(run: ProcessedRun) {
  // A mountain where the phone only believed to be is no climb.
  const points = (run.points ?? []).map(withoutLeaps);
  const path = points.flat();
  const requests: Promise<(ElevationSample | undefined)[]>[] = [];
  for (let from = 0; from < path.length; from += pointsOfRequest) {
    // The screen has its turn between two of them.
    await new Promise((resolve) => setTimeout(resolve, 0));
    requests.push(readElevations(path.slice(from, from + pointsOfRequest)));
  }
  return findSectionGains(points, (await Promise.all(requests)).flat());
}

/** A sample for each point. Where the service doesn't answer, or answers anything else, there is none. */
async function readElevations(path: TarvoLocation[]): Promise<(ElevationSample | undefined)[]> {
  try {
    const { data } = await Api.getElevations(encode(path.map(tarvoLocationToLatLng), 5));
    if (data.status === 'OK' && data.results.length === path.length) return data.results;
  } catch {
    // The phone's own figures stay.
  }
  return path.map(() => undefined);
}
