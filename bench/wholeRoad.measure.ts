import { mock } from 'node:test';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { configStore } from '../src/app/store';
import { actions } from '../src/core/actions';
import { selectors } from '../src/core/selectors';
import { BackgroundTimerService, phoneTimers } from '../test/phone/backgroundTimer';
import { phoneStorage } from '../test/phone/storage';
import { phoneTracker } from '../test/phone/tracker';
import { pointAt } from './longRun';
import { median, report } from './measures';

const hours = 4;
const seconds = hours * 3600;

beforeEach(() => mock.timers.enable({ apis: ['Date'], now: Date.UTC(2026, 4, 1, 8) }));
afterEach(() => mock.timers.reset());

function measure(second: number) {
  const { latitude, longitude, elevation, accuracy, altitude_accuracy, speed } = pointAt(second);
  phoneTracker.measure({
    ...{ latitude, longitude, accuracy, speed },
    altitude: elevation,
    altitudeAccuracy: altitude_accuracy,
    timestamp: Date.now(),
  });
}

/** Records a free run with all the app's workflows, from the press on Start. Returns how much work that was. */
async function runFreely() {
  phoneStorage.reset();
  phoneTracker.reset();
  phoneTimers.reset();
  const { store, whenRestored, whenStored } = configStore();
  await whenRestored;
  const { dispatch, getState } = store;
  const pass = async (milliseconds: number) => {
    mock.timers.tick(milliseconds);
    BackgroundTimerService.fireDueTimers();
    await whenStored();
  };
  dispatch(actions.user.updateUserProfileData({ weight: 70 }));
  dispatch(actions.permissions.setPermissionStatus('location', 'granted'));
  dispatch(actions.freeRun.start());
  await pass(3000);
  expect([phoneTracker.isOn, selectors.freeRun.isStarted(getState())]).toEqual([true, true]);

  phoneStorage.bytesWritten = 0;
  const start = process.cpuUsage();
  for (let second = 1; second <= seconds; second++) {
    // The point comes between two ticks of the clock.
    mock.timers.tick(600);
    measure(second);
    await whenStored();
    await pass(400);
  }
  const { user, system } = process.cpuUsage(start);
  const { path = [], distance = 0 } = selectors.location.getTrackableRun(getState()) ?? {};
  const splits = selectors.freeRun.getSplits(getState());
  expect([path.length, selectors.freeRun.getTime(getState())]).toEqual([seconds, seconds]);
  expect(splits).toHaveLength(Math.floor(distance / 1000));
  return {
    processorSeconds: (user + system) / 1e6,
    bytes: phoneStorage.bytesWritten,
    pointBytes: JSON.stringify(path).length,
  };
}

it('records a long run from the tracker to storage', async () => {
  const runs = [await runFreely(), await runFreely(), await runFreely()];
  const [{ bytes, pointBytes }] = runs as [(typeof runs)[0]];
  report({
    name: `bytes written for ${hours} h from the tracker to storage ÷ bytes of the points`,
    ratio: bytes / pointBytes,
    bound: 10,
    figures: `${bytes} ÷ ${pointBytes}`,
  });
  const processorSeconds = median(runs.map((run) => run.processorSeconds));
  report({
    name: `processor time for ${hours} h from the tracker to storage ÷ the time recorded`,
    ratio: processorSeconds / seconds,
    bound: 0.0003,
    figures: `${processorSeconds.toFixed(2)} s ÷ ${seconds} s, median of ${runs.length}`,
  });
});
