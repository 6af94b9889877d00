// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { BackgroundTimerService as service } from './backgroundTimer.web';

it('is woken by a worker while nobody sees the page, and makes up for a sleep before the page goes on', () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  /** What the worker was told last, and how it answers. */
  let wait: number | null = null;
  let ring = () => {};
  class PageWorker {
    set onmessage(listener: () => void) {
      ring = listener;
    }
    postMessage(milliseconds: number | null) {
      wait = milliseconds;
    }
  }
  vi.stubGlobal('Worker', PageWorker);
  const isHidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(false);
  const turn = (hidden: boolean) => {
    isHidden.mockReturnValue(hidden);
    document.dispatchEvent(new Event('visibilitychange'));
  };
  const fired: string[] = [];
  for (const second of [4, 1, 3]) service.registerTimer(second * 1000, () => fired.push(`${second} s`));
  expect(wait).toBeNull();

  turn(true);
  expect(wait).toBe(1000);
  vi.setSystemTime(Date.now() + 1000);
  ring();
  expect([fired, wait]).toEqual([['1 s'], 2000]);
  vi.setSystemTime(Date.now() + 60_000);
  turn(false);
  expect(fired).toEqual(['1 s', '3 s', '4 s']);
  vi.useRealTimers();
});
