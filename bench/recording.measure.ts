import { mock } from 'node:test';
import { expect, it } from 'vitest';
import { configStore } from '../src/app/store';
import { actions } from '../src/core/actions';
import type { TarvoLocation } from '../src/records/run';
import { phoneStorage } from '../test/phone/storage';
import { report } from './measures';

const hours = 4;
const seconds = hours * 3600;
const metresASecond = 2.8;

/** Points as a phone gives them: a winding path with noise in the last digits. */
function pointAt(second: number): TarvoLocation {
  return {
    latitude: 52.5163 + second * 0.000021 + Math.sin(second / 40) * 0.00013,
    longitude: 13.3777 + Math.sin(second / 300) * 0.004,
    speed: metresASecond + Math.sin(second / 9) / 3,
    day_time: new Date().toISOString(),
    elevation: 34 + Math.sin(second / 500) * 12,
    accuracy: 4 + (second % 5),
    altitude_accuracy: 3,
  };
}

it('records a free run, a point a second, through the real store, its workflows and persistence', async () => {
  mock.timers.enable({ apis: ['Date'], now: Date.UTC(2026, 4, 1, 8) });
  phoneStorage.reset();
  const { store, whenRestored, whenStored } = configStore();
  await whenRestored;
  store.dispatch(actions.location.startTracking());
  store.dispatch(actions.location.updateTrackableRun({ started: true }));
  store.dispatch(actions.freeRun.setStarted(true));
  await whenStored();

  phoneStorage.bytesWritten = 0;
  const start = process.cpuUsage();
  for (let second = 1; second <= seconds; second++) {
    mock.timers.tick(1000);
    const location = pointAt(second);
    const distance = second * metresASecond;
    store.dispatch(
      actions.location.updateTrackableRunLocation({
        location,
        distance,
        lastAccurateLocation: location,
        elevationGain: 0.01,
      }),
    );
    store.dispatch(actions.location.updateActivePace(metresASecond));
    store.dispatch(actions.freeRun.incrementTimer());
    await whenStored();
  }
  const { user, system } = process.cpuUsage(start);
  mock.timers.reset();

  const path = store.getState().location.trackableRun?.path ?? [];
  expect(path).toHaveLength(seconds);
  const pointBytes = JSON.stringify(path).length;
  report({
    name: `bytes written for ${hours} h of run ÷ bytes of its points`,
    ratio: phoneStorage.bytesWritten / pointBytes,
    bound: 15,
    figures: `${phoneStorage.bytesWritten} ÷ ${pointBytes}`,
  });
  const processorSeconds = (user + system) / 1e6;
  report({
    name: `processor time for recording ${hours} h ÷ the time recorded`,
    ratio: processorSeconds / seconds,
    bound: 0.001,
    figures: `${processorSeconds.toFixed(2)} s ÷ ${seconds} s`,
  });
});
