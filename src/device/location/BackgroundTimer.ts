import { BackgroundTimerService, type TimerId } from '@/platform/backgroundTimer';

let timer: TimerId | undefined;

/** The one timer that ends the part of a run under way. A new one takes the place of the one before. */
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
