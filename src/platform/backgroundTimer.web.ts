import type { BackgroundTimer } from './backgroundTimer.types';
import { createEngineAlarm, createTimerQueue } from './timerQueue';

export type { TimerId } from './backgroundTimer.types';

/** A browser slows the timers of a hidden page down to one a second, later one a minute. */
export const BackgroundTimerService: BackgroundTimer = createTimerQueue(createEngineAlarm);
