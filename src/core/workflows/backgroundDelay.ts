import { call, type SagaGenerator } from 'typed-redux-saga';
import { BackgroundTimerService, type TimerId } from '@/platform/backgroundTimer';

/** Like `delay`, for what must also go on in a locked pocket. */
export function* backgroundDelay(milliseconds: number): SagaGenerator<void> {
  let timer: TimerId | undefined;
  const passes = () =>
    new Promise<void>((resolve) => {
      timer = BackgroundTimerService.registerTimer(milliseconds, resolve);
    });
  try {
    yield* call(passes);
  } finally {
    if (timer !== undefined) BackgroundTimerService.clearTimer(timer);
  }
}
