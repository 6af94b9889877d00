import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Api } from '@/api/Api';
import { modifyConfig } from '@/config/config';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { ManualError } from '@/utils/ManualError';
import { recordTrack } from '../../../test/recordedTrack';
import { startStore } from '../../../test/startStore';
import { processElevationSaga } from './processElevationSaga';

beforeEach(() => {
  vi.useFakeTimers();
  modifyConfig({ GOOGLE_MAPS_BASE_URL: 'https://maps.example.org/' });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/** A finished run whose climb nobody has measured yet. */
function startWithRun() {
  const run = { id: 'long', sections: [], points: [recordTrack(new Date())], isProcessedPath: true };
  return startStore(processElevationSaga, {
    run: { currentRunResults: { pathId: run.id }, processedRuns: { long: run } },
  });
}

it('lets a long run be saved after 15 seconds at the latest', async () => {
  vi.spyOn(Api, 'getElevations').mockReturnValue(new Promise(() => {}));
  const store = startWithRun();
  const isReady = () => Boolean(selectors.run.isElevationReady(store.getState()));
  store.dispatch(actions.run.processElevation());
  await vi.advanceTimersByTimeAsync(14_000);
  expect(isReady()).toBe(false);
  await vi.advanceTimersByTimeAsync(1000);
  expect(isReady()).toBe(true);
});

it('asks again when the internet comes back before the first request has failed', async () => {
  const ask = vi.spyOn(Api, 'getElevations').mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 5000));
    throw new ManualError('Network Error');
  });
  const store = startWithRun();
  store.dispatch(actions.run.processElevation());
  await vi.advanceTimersByTimeAsync(2000);
  store.dispatch(actions.network.setConnected(true));
  await vi.advanceTimersByTimeAsync(60_000);
  expect(ask).toHaveBeenCalledTimes(2);
});
