import {
  call,
  delay,
  put,
  race,
  type SagaGenerator,
  select,
  take,
  takeLatest,
  takeLeading,
} from 'typed-redux-saga';
import { config } from '@/config/config';
import { GrowthbookFeatureKeys } from '@/constants/features';
import { ElevationStrategies } from '@/constants/run';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { endingFailures } from '@/core/workflows/endingFailures';
import { withGains } from './elevationGains';
import { measureGains } from './measureGains';

/**
 * Milliseconds for which a run waits for its climb before it can be saved. A long run needs dozens of requests, and a
 * phone sends only a few at a time.
 */
const patience = 15_000;

/** Phones measure climbs badly. A service that knows the ground does it better, if it answers in time. */
export function* processElevationSaga() {
  yield* takeLeading(actions.run.processElevation, endingFailures(handleProcessElevation));
  yield* takeLatest(actions.network.setConnected, retryOnceConnected);
}

function* retryOnceConnected({ payload: isConnected }: ReturnType<typeof actions.network.setConnected>) {
  if (!isConnected) return;
  // Requests that were sent before the internet came back may still wait for an answer.
  while (!(yield* select(selectors.run.isElevationReady))) yield* take(actions.run.updateProcessedRun);
  if (yield* select(selectors.run.needsElevationProcessing)) yield* put(actions.run.processElevation());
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
  const { answer } = yield* race({ answer: call(measureGains, run.points), isTooLate: delay(patience) });
  const { gains, isWhole } = answer ?? { gains: [], isWhole: false };
  // By now the run can have been deleted, and another one can wait in its place.
  const current = yield* select(selectors.run.getCurrentRunResultProcessedRun);
  if (current?.id !== run.id) return;
  if (gains.some((gain) => gain !== undefined)) {
    const sections = withGains(current.sections, gains);
    const total = sections.reduce((sum, { elevation_gain }) => sum + elevation_gain, 0);
    const units = yield* select(selectors.user.getUnitSystem);
    yield* put(actions.run.recalculatedElevation(total, sections, sections, units));
  }
  // What got no answer is asked again once there is internet. Until then the run can be saved as it is.
  const state = { isProcessedElevation: isWhole, isProcessingElevation: false };
  yield* put(actions.run.updateProcessedRun(run.id, state));
}
