import type { DelayUncaughtErrors } from './uncaughtErrors.types';

export const delayUncaughtErrors: DelayUncaughtErrors = (prepare) => {
  const onError = (event: ErrorEvent) => {
    stop();
    // The browser goes on as it is, so it's enough to tell those who listen by then.
    const tellAgain = () => window.dispatchEvent(new ErrorEvent('error', event));
    prepare().then(tellAgain, tellAgain);
  };
  const stop = () => window.removeEventListener('error', onError);
  window.addEventListener('error', onError);
  return stop;
};
