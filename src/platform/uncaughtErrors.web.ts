import type { DelayUncaughtErrors } from './uncaughtErrors.types';

export const delayUncaughtErrors: DelayUncaughtErrors = (prepare) => {
  const onError = (event: ErrorEvent) => {
    stop();
    // An error doesn't end a page, so it is enough to report it again to the listeners that are there by then.
    const tellAgain = () => window.dispatchEvent(new ErrorEvent('error', event));
    prepare().then(tellAgain, tellAgain);
  };
  const stop = () => window.removeEventListener('error', onError);
  window.addEventListener('error', onError);
  return stop;
};
