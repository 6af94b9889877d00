import type { DelayUncaughtErrors } from './uncaughtErrors.types';

export const delayUncaughtErrors: DelayUncaughtErrors = (prepare) => {
  const onError = (event: ErrorEvent) => {
    stop();
    event.preventDefault();
    prepare().finally(() => reportError(event.error));
  };
  const stop = () => globalThis.removeEventListener?.('error', onError);
  globalThis.addEventListener?.('error', onError);
  return stop;
};
