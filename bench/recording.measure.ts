import { mock } from 'node:test';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { configStore } from '../src/app/store';
import { actions } from '../src/core/actions';
import { phoneStorage, storage } from '../test/phone/storage';
import * as phone from '../test/sqlite';
import { pointAt } from './longRun';
import { median, report } from './measures';

/**
 * Records a free run with the real store, its workflows and its storage. Each second has a tick of the clock and a
 * point, at different moments. Returns how much work that was.
 */
async function record(seconds: number) {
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
    mock.timers.tick(600);
    store.dispatch(actions.freeRun.incrementTimer());
    store.dispatch(actions.location.updateActivePace());
    await whenStored();
    mock.timers.tick(400);
    const location = pointAt(second);
    store.dispatch(
      actions.location.updateTrackableRunLocation({
        location,
        distance: second * 2.8,
        lastAccurateLocation: location,
        elevationGain: 0.01,
      }),
    );
    await whenStored();
  }
  const { user, system } = process.cpuUsage(start);
  const path = store.getState().location.trackableRun?.path ?? [];
  expect(path).toHaveLength(seconds);
  return {
    processorSeconds: (user + system) / 1e6,
    bytes: phoneStorage.bytesWritten,
    pointBytes: JSON.stringify(path).length,
  };
}

beforeEach(() => mock.timers.enable({ apis: ['Date'], now: Date.UTC(2026, 4, 1, 8) }));
afterEach(() => mock.timers.reset());

it('records a long run', async () => {
  const hours = 4;
  const seconds = hours * 3600;
  const runs = [await record(seconds), await record(seconds), await record(seconds)];
  const [{ bytes, pointBytes }] = runs as [(typeof runs)[0]];
  report({
    name: `bytes written for ${hours} h of run ÷ bytes of its points`,
    ratio: bytes / pointBytes,
    bound: 10,
    figures: `${bytes} ÷ ${pointBytes}`,
  });
  // The median, because other programs on the machine may slow some of the runs down.
  const processorSeconds = median(runs.map((run) => run.processorSeconds));
  report({
    name: `processor time for recording ${hours} h ÷ the time recorded`,
    ratio: processorSeconds / seconds,
    bound: 0.0003,
    figures: `${processorSeconds.toFixed(2)} s ÷ ${seconds} s, median of ${runs.length}`,
  });
});

it('records a run into the database of a phone', async () => {
  vi.doMock('expo-sqlite', () => phone);
  vi.doMock('expo-file-system/legacy', () => phone);
  const nativeModule = '../src/platform/storage.ts';
  const native: typeof storage = (await import(nativeModule)).storage;
  const write = storage.write;
  vi.spyOn(storage, 'write').mockImplementation(async (batch) => {
    await native.write(batch);
    await write(batch);
  });
  const minutes = 30;
  phone.disk.loggedBytes = 0;
  const { pointBytes } = await record(minutes * 60);
  report({
    name: `bytes in SQLite's log for ${minutes} min of run ÷ bytes of its points`,
    ratio: phone.disk.loggedBytes / pointBytes,
    bound: 65,
    figures: `${phone.disk.loggedBytes} ÷ ${pointBytes}`,
  });
});
