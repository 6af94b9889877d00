import { call, type SagaGenerator } from 'typed-redux-saga';
import { BackgroundTimerService, type TimerId } from '@/platform/backgroundTimer';

/** Like `delay`, but also goes on while the phone is locked. */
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
