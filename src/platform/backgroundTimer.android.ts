import AlarmClock from 'react-native-background-timer';
import type { BackgroundTimer } from './backgroundTimer.types';
import { createTimerQueue } from './timerQueue';

export type { TimerId } from './backgroundTimer.types';

/**
 * React Native fires its own timers when the display draws a frame, and some phones draw none for an app that isn't in
 * front. This alarm works for as long as the run service keeps the phone awake.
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
