import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Api } from '@/api/Api';
import { modifyConfig } from '@/config/config';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { recordTrack } from '../../../test/recordedTrack';
import { startStore } from '../../../test/startStore';
import { processElevationSaga } from './processElevationSaga';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('keeps nobody from saving a long run for longer than a quarter of a minute', async () => {
  modifyConfig({ GOOGLE_MAPS_BASE_URL: 'https://maps.example.org/' });
  vi.spyOn(Api, 'getElevations').mockReturnValue(new Promise(() => {}));
  const run = { id: 'long', sections: [], points: [recordTrack(new Date())], isProcessedPath: true };
  const store = startStore(processElevationSaga, {
    run: { currentRunResults: { pathId: run.id }, processedRuns: { long: run } },
  });
  const isReady = () => Boolean(selectors.run.isElevationReady(store.getState()));
  store.dispatch(actions.run.processElevation());
  await vi.advanceTimersByTimeAsync(14_000);
  expect(isReady()).toBe(false);
  await vi.advanceTimersByTimeAsync(1000);
  expect(isReady()).toBe(true);
});
