import { afterEach, expect, it, vi } from 'vitest';

type Handler = (error: Error, isFatal: boolean) => void;

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it('an error that nobody catches is reported once, and then ends the app', async () => {
  vi.useFakeTimers();
  const log: string[] = [];
  let handle: Handler = () => log.push('the app ends');
  vi.stubGlobal('ErrorUtils', {
    getGlobalHandler: () => handle,
    setGlobalHandler(next: Handler) {
      handle = next;
    },
  });
  // Without the ".js", the test phone's module would be loaded in its place.
  const { delayUncaughtErrors } = await import('./uncaughtErrors.js');
  /** Like the service for crash reports, which is loaded first, and then goes on to the handler before it. */
  delayUncaughtErrors(async () => {
    await new Promise((resolve) => setTimeout(resolve, 500));
    const next = handle;
    handle = (error, isFatal) => {
      log.push(`${error.message} is reported`);
      next(error, isFatal);
    };
  });
  handle(new Error('A fault'), true);
  await vi.advanceTimersByTimeAsync(5000);
  expect(log).toEqual(['A fault is reported', 'the app ends']);
});
