import type { BackgroundTimer } from '../../src/platform/backgroundTimer.types';
import { createEngineAlarm, createTimerQueue } from '../../src/platform/timerQueue';

export type { TimerId } from '../../src/platform/backgroundTimer.types';

let queue = createTimerQueue(createEngineAlarm);

export const phoneTimers = {
  /** A killed app leaves none behind. */
  reset() {
    queue = createTimerQueue(createEngineAlarm);
  },
};

/** On a phone that is kept awake. */
export const BackgroundTimerService: BackgroundTimer = {
  registerTimer: (...timer) => queue.registerTimer(...timer),
  registerRepeatingTimer: (...timer) => queue.registerRepeatingTimer(...timer),
  clearTimer: (id) => queue.clearTimer(id),
  clearTimers: (ids) => queue.clearTimers(ids),
  fireDueTimers: () => queue.fireDueTimers(),
};
