import type { BackgroundTimer } from '../../src/platform/backgroundTimer.types';
import { createEngineAlarm, createTimerQueue } from '../../src/platform/timerQueue';

export type { TimerId } from '../../src/platform/backgroundTimer.types';

let queue = createTimerQueue(createEngineAlarm);

export const phoneTimers = {
  /** For tests that kill the app: none of its timers are left. */
  reset() {
    queue = createTimerQueue(createEngineAlarm);
  },
};

/** The timers of a phone that never falls asleep. */
export const BackgroundTimerService: BackgroundTimer = {
  registerTimer: (...timer) => queue.registerTimer(...timer),
  registerRepeatingTimer: (...timer) => queue.registerRepeatingTimer(...timer),
  clearTimer: (id) => queue.clearTimer(id),
  clearTimers: (ids) => queue.clearTimers(ids),
  fireDueTimers: () => queue.fireDueTimers(),
};
