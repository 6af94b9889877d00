import AlarmClock from 'react-native-background-timer';
import type { BackgroundTimer } from './backgroundTimer.types';
import { createTimerQueue } from './timerQueue';

export type { TimerId } from './backgroundTimer.types';

/**
 * React Native's own timers hang on the frames of the display, which some phones stop for an app that isn't in front.
 * This alarm goes on for as long as the run service keeps the phone awake.
 */
export const BackgroundTimerService: BackgroundTimer = createTimerQueue((ring) => {
  let latest = 0;
  return {
    set(milliseconds) {
      AlarmClock.clearTimeout(latest);
      latest = AlarmClock.setTimeout(ring, milliseconds);
    },
    cancel: () => AlarmClock.clearTimeout(latest),
  };
});
