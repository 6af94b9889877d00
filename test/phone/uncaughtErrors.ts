import type { DelayUncaughtErrors } from '../../src/platform/uncaughtErrors.types';

const nothing = (): Promise<unknown> => Promise.resolve();
let prepare = nothing;

/** Lets the app fail with an error that nobody catches. */
export async function crashApp(error: Error) {
  await prepare();
  globalThis.onerror?.(error.message, '', 0, 0, error);
}

export const delayUncaughtErrors: DelayUncaughtErrors = (newPrepare) => {
  prepare = newPrepare;
  return () => {
    prepare = nothing;
  };
};
