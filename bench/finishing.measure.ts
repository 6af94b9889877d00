import { Worker } from 'node:worker_threads';
import { expect, it, vi } from 'vitest';
import { changeBaseUrl, setAuthorizationHeader } from '../src/api/apiClient';
import { configStore } from '../src/app/store';
import { modifyConfig } from '../src/config/config';
import { actions } from '../src/core/actions';
import type { TarvoLocation } from '../src/records/run';
import { phoneStorage } from '../test/phone/storage';
import { pointAt } from './longRun';
import { report } from './measures';

const seconds = 4 * 3600;
const rounds = 9;

/** A server that accepts everything. It runs on a thread of its own, so that its work isn't measured as the phone's. */
const acceptAll = `
  const { createServer } = require('node:http');
  const { parentPort } = require('node:worker_threads');
  const reply = JSON.stringify({ success: true, runs: [{ id: 1 }], workout_status: { id: 1, status: 'completed' } });
  const server = createServer((request, response) => {
    request.resume().on('end', () => response.setHeader('Content-Type', 'application/json').end(reply));
  });
  server.listen(0, '127.0.0.1', () => parentPort.postMessage(server.address().port));
`;

/** The same path as measured by a phone that errs by a few metres. */
function roughPointAt(second: number): TarvoLocation {
  const point = pointAt(second);
  const latitude = point.latitude + Math.random() / 3e4;
  return { ...point, latitude, longitude: point.longitude + Math.random() / 2e4 };
}

function timeOf(work: () => unknown) {
  const start = performance.now();
  work();
  return performance.now() - start;
}

/**
 * Measures for how many milliseconds at most the thread was busy with one thing. Returns a function that stops the
 * watch and gives the result.
 */
function watchThread() {
  let longest = 0;
  let last = performance.now();
  const look = () => {
    const now = performance.now();
    longest = Math.max(longest, now - last);
    last = now;
    timer = setTimeout(look, 0);
  };
  let timer = setTimeout(look, 0);
  return () => {
    clearTimeout(timer);
    return longest;
  };
}

async function finishRun(path: TarvoLocation[]) {
  phoneStorage.reset();
  const { store, whenRestored, whenStored } = configStore();
  await whenRestored;
  const { location, freeRun, run, session, user } = actions;
  store.dispatch(session.setSessionToken('token', 'token'));
  store.dispatch(user.updateUserProfileData({ code: 'ann', weight: 70 }));
  store.dispatch(location.startTracking());
  store.dispatch(location.createTrackable({ id: 'freeRun', coachable: false, startDistance: 0 }));
  for (const point of path) {
    store.dispatch(location.updateTrackableRunLocation({ location: point, distance: 40_000 }));
  }
  store.dispatch(freeRun.setTime(seconds));
  await whenStored();

  const stop = watchThread();
  store.dispatch(run.handleFreeRunResults());
  await vi.waitFor(() =>
    expect(Object.values(store.getState().run.processedRuns)[0]?.isProcessedElevation).toBe(true),
  );
  store.dispatch(run.saveActiveWorkout({ effort: 5 }));
  await vi.waitFor(() => expect(store.getState().run.currentRunResults).toBeUndefined(), 10_000);
  await vi.waitFor(() => expect(store.getState().network.cachedNetworkActions).toEqual([]), 10_000);
  await whenStored();
  return stop();
}

it('finishes and saves a free run of four hours without holding up the screen', async () => {
  const server = new Worker(acceptAll, { eval: true });
  const port = await new Promise((resolve) => server.once('message', resolve));
  changeBaseUrl(`http://127.0.0.1:${port}`);
  setAuthorizationHeader('token');
  modifyConfig({ GOOGLE_MAPS_BASE_URL: `http://127.0.0.1:${port}/` });
  const path = Array.from({ length: seconds }, (_, second) => roughPointAt(second));
  const text = JSON.stringify(path);
  const parsing: number[] = [];
  const longest: number[] = [];
  for (let round = 0; round < rounds; round++) {
    parsing.push(timeOf(() => JSON.parse(text)));
    longest.push(await finishRun(path));
  }
  await server.terminate();
  // Compares the fastest rounds. The others may have been slowed down by other programs.
  const [work, unit] = [Math.min(...longest), Math.min(...parsing)];
  report({
    name: 'longest piece of work after Stop, for 4 h of run ÷ parsing its points',
    ratio: work / unit,
    bound: 5,
    figures: `${work.toFixed(0)} ms ÷ ${unit.toFixed(0)} ms, fastest of ${rounds}`,
  });
});
