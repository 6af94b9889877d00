import type { DelayUncaughtErrors } from './uncaughtErrors.types';

export const delayUncaughtErrors: DelayUncaughtErrors = (prepare) => {
  const usualHandler = ErrorUtils.getGlobalHandler();
  const stop = () => ErrorUtils.setGlobalHandler(usualHandler);
  // The usual handler ends the app, so it must not run before the preparations are done.
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    stop();
    prepare().finally(() => ErrorUtils.getGlobalHandler()(error, isFatal));
  });
  return stop;
};
