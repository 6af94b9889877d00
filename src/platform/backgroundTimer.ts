import type { BackgroundTimer } from './backgroundTimer.types';
import { createEngineAlarm, createTimerQueue } from './timerQueue';

export type { TimerId } from './backgroundTimer.types';

/**
 * React Native's own timers go on behind a locked screen for as long as something keeps the app awake: the run
 * service on Android, the tracker on iOS.
 */
export const BackgroundTimerService: BackgroundTimer = createTimerQueue(createEngineAlarm);
