import type { DelayUncaughtErrors } from './uncaughtErrors.types';

export const delayUncaughtErrors: DelayUncaughtErrors = (prepare) => {
  const usualHandler = ErrorUtils.getGlobalHandler();
  const stop = () => ErrorUtils.setGlobalHandler(usualHandler);
  // The usual handler ends the app, so `prepare` has to run before it.
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    stop();
    const goOn = () => ErrorUtils.getGlobalHandler()(error, isFatal);
    prepare().then(goOn, goOn);
  });
  return stop;
};
