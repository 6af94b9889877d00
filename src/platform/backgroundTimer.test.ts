import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { BackgroundTimerService as service } from './backgroundTimer';
import { createTimerQueue } from './timerQueue';

const start = new Date('2024-03-05T09:30:00Z').getTime();

beforeEach(() => {
  vi.useFakeTimers({ now: start });
});
afterEach(() => {
  vi.useRealTimers();
});

it('ticks at start + n × period, however late the engine calls', () => {
  const ticks: number[] = [];
  const id = service.registerRepeatingTimer(1000, () => {
    ticks.push(Date.now() - start);
    // A tick that keeps the engine busy for a quarter of a second.
    vi.setSystemTime(Date.now() + 250);
  });
  while (Date.now() < start + 3_600_500) vi.advanceTimersByTime(50);
  service.clearTimer(id);
  expect(ticks).toHaveLength(3600);
  expect(ticks.at(-1)).toBe(3_600_000);

  vi.advanceTimersByTime(5000);
  expect(ticks).toHaveLength(3600);
});

it('makes up for the time in which the phone let nothing run', () => {
  const fired: string[] = [];
  const ids = [
    service.registerRepeatingTimer(1000, () => fired.push('tick')),
    service.registerTimer(1500, () => fired.push('cue')),
    service.registerTimer(9000, () => fired.push('later')),
  ];
  vi.setSystemTime(start + 3100);
  service.fireDueTimers();
  expect(fired).toEqual(['tick', 'cue', 'tick', 'tick']);

  service.clearTimers(ids);
  vi.advanceTimersByTime(60_000);
  expect(fired).toHaveLength(4);
});

it('goes on when the clock is set back', () => {
  const tick = vi.fn();
  const id = service.registerRepeatingTimer(1000, tick);
  vi.advanceTimersByTime(2000);
  vi.setSystemTime(start - 3_600_000);
  vi.advanceTimersByTime(3000);
  expect(tick.mock.calls.length).toBeGreaterThanOrEqual(4);
  service.clearTimer(id);
});

it('lets the others fire when one fails', () => {
  const fired = vi.fn();
  const report = vi.fn();
  vi.stubGlobal('queueMicrotask', report);
  let ring = () => {};
  const queue = createTimerQueue((onRing) => {
    ring = onRing;
    return { set: () => {}, cancel: () => {} };
  });
  queue.registerTimer(10, () => {
    throw new Error('Broken');
  });
  queue.registerTimer(20, fired);
  vi.setSystemTime(start + 20);
  ring();
  vi.unstubAllGlobals();
  expect(fired).toHaveBeenCalledOnce();
  expect(report.mock.calls[0]?.[0]).toThrow('Broken');
});
