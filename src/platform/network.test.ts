// @vitest-environment happy-dom
import type { NetworkState } from 'expo-network';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { phoneApp } from '../../test/phone/appState';
import type { Reachability } from './network.types';
import { network } from './network.web';

let hasNetwork: boolean;
let hasLine: boolean;
let reports: Reachability[];
/** When this site was requested, in milliseconds. */
let requests: number[];
let stop = () => {};

beforeEach(() => {
  vi.useFakeTimers();
  hasNetwork = true;
  hasLine = true;
  reports = [];
  requests = [];
  vi.spyOn(navigator, 'onLine', 'get').mockImplementation(() => hasNetwork);
  vi.stubGlobal('fetch', async () => {
    requests.push(Date.now());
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

it('asks again a second after it has found a network, and then less and less often', async () => {
  stop = network.onReport(() => {});
  for (const _network of ['first', 'second']) {
    await change({ hasNetwork: false, hasLine: false });
    requests = [];
    const start = Date.now();
    await change({ hasNetwork: true });
    await vi.advanceTimersByTimeAsync(59_000);
    expect(requests.map((time) => (time - start) / 1000)).toEqual([0, 1, 3, 7, 15, 30, 45, 60]);
  }
});

describe('a phone', () => {
  const answers: ((state: NetworkState) => void)[] = [];
  let tell = (_state: NetworkState) => {};
  const answer = async (state: NetworkState) => {
    answers.pop()?.(state);
    await vi.advanceTimersByTimeAsync(0);
  };
  const online = { isConnected: true, isInternetReachable: true };
  const offline = { isConnected: false, isInternetReachable: false };
  /** Android asks Google. It hasn't got an answer: not yet, or it never will. */
  const unconfirmed = { isConnected: true, isInternetReachable: false };

  beforeEach(async () => {
    vi.doMock('expo-network', () => ({
      getNetworkStateAsync: () => new Promise((resolve) => answers.push(resolve)),
      addNetworkStateListener(listener: typeof tell) {
        tell = listener;
        return { remove() {} };
      },
    }));
    const nativeModule = './network.ts';
    const { network: phoneNetwork } = await import(nativeModule);
    stop = phoneNetwork.onReport((isReachable: Reachability) => reports.push(isReachable));
  });

  it('is asked again a second after each return to the front, unless there is news by then', async () => {
    const comeBack = async () => {
      for (const state of ['background', 'active'] as const) phoneApp.goTo(state);
      await vi.advanceTimersByTimeAsync(1000);
    };
    await answer(online);
    tell(offline);
    await comeBack();
    await answer(online);
    expect(reports).toEqual([true, false, true]);

    await comeBack();
    tell(offline);
    await answer(online);
    expect(reports).toEqual([true, false, true, false]);
  });

  it('counts as online in any network, and tells when the internet behind it is confirmed', async () => {
    await answer(unconfirmed);
    expect(reports).toEqual([true]);
    tell(online);
    expect(reports).toEqual([true, null, true]);
    for (const state of [unconfirmed, offline, online]) tell(state);
    expect(reports.slice(3)).toEqual([true, false, true]);
    // Satellites, for example: the library knows no name for such a network.
    tell({ isConnected: false, isInternetReachable: true });
    expect(reports.at(-1)).toBe(true);
  });
});
