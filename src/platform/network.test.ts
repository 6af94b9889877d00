// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { Reachability } from './network.types';
import { network } from './network.web';

let hasNetwork: boolean;
let hasLine: boolean;
let reports: Reachability[];
let stop = () => {};

beforeEach(() => {
  vi.useFakeTimers();
  hasNetwork = true;
  hasLine = true;
  reports = [];
  vi.spyOn(navigator, 'onLine', 'get').mockImplementation(() => hasNetwork);
  vi.stubGlobal('fetch', async () => {
    if (!hasLine) throw new TypeError('Failed to fetch');
    return new Response(null, { status: 404 });
  });
});
afterEach(() => {
  stop();
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

async function change(next: { hasNetwork?: boolean; hasLine?: boolean }) {
  hasNetwork = next.hasNetwork ?? hasNetwork;
  hasLine = next.hasLine ?? hasLine;
  if (next.hasNetwork !== undefined) window.dispatchEvent(new Event(next.hasNetwork ? 'online' : 'offline'));
  await vi.advanceTimersByTimeAsync(1000);
}

it('tells a network without internet from the internet, and finds the connection when it is back', async () => {
  stop = network.onReport((isReachable) => reports.push(isReachable));
  await change({});
  await change({ hasNetwork: false, hasLine: false });
  await change({ hasNetwork: true });
  expect(reports).toEqual([true, false]);
  hasLine = true;
  await vi.advanceTimersByTimeAsync(15_000);
  expect(reports).toEqual([true, false, true]);

  stop();
  await change({ hasNetwork: false });
  expect(reports).toHaveLength(3);
  expect(vi.getTimerCount()).toBe(0);
});
