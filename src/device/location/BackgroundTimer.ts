import { BackgroundTimerService, type TimerId } from '@/platform/backgroundTimer';

let timer: TimerId | undefined;

/**
 * Ends the present part of a run, for example a walk of five minutes. There is one such timer: a new one replaces it.
 */
export const BackgroundTimer = {
  registerTimer(callback: () => void, milliseconds: number) {
    BackgroundTimer.clearTimer();
    timer = BackgroundTimerService.registerTimer(milliseconds, callback);
  },

  clearTimer() {
    if (timer !== undefined) BackgroundTimerService.clearTimer(timer);
    timer = undefined;
  },
};
