import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import * as phone from '../../test/sqlite';
import type { Storage } from './storage.types';

const reload = vi.fn(async () => {});
vi.doMock('expo', () => ({ reloadAppAsync: reload }));
vi.doMock('expo-sqlite', () => phone);
vi.doMock('expo-file-system/legacy', () => phone);

let storage: Storage;
let restartApp: () => Promise<void>;
const points = (length: number) => ({
  put: Array.from({ length }, (_, number) => ({ entry: 'run', number, text: 'point' })),
  remove: [],
});
const countPoints = async () => (await storage.read('run')).length;

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  vi.resetModules();
  reload.mockReset();
  phone.disk.replace();
  const nativeModules = ['./storage.ts', './restartApp.ts'];
  const [first, second] = await Promise.all(nativeModules.map((name) => import(name)));
  storage = first.storage;
  restartApp = second.restartApp;
});
afterEach(() => void vi.useRealTimers());

it('begins anew when nothing is half written, and goes on writing if the phone refuses', async () => {
  await storage.read('run');
  storage.write(points(50));
  const stored = new Promise((resolve) => {
    reload.mockImplementation(async () => resolve(countPoints()));
  });
  const { phoneRunService } = await import('../../test/phone/runService');
  phoneRunService.isOn = true;
  restartApp();
  expect(await stored).toBe(50);
  // The new code could not stop it.
  expect(phoneRunService.isOn).toBe(false);

  const later = storage.write(points(60));
  await vi.advanceTimersByTimeAsync(4900);
  expect(await countPoints()).toBe(50);
  await vi.advanceTimersByTimeAsync(100);
  await later;
  expect(await countPoints()).toBe(60);
});

it('begins anew after half a minute, even if a write never ends', async () => {
  const { inTurn } = await import('./storageTurns');
  inTurn(() => new Promise(() => {}));
  restartApp();
  await vi.advanceTimersByTimeAsync(29_900);
  expect(reload).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(100);
  expect(reload).toHaveBeenCalledOnce();
});
