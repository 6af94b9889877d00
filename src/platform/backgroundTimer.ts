import type { BackgroundTimer } from './backgroundTimer.types';
import { createEngineAlarm, createTimerQueue } from './timerQueue';

export type { TimerId } from './backgroundTimer.types';

/** Behind an iPhone's locked screen, React Native's own timers go on for as long as the tracker keeps the app awake. */
export const BackgroundTimerService: BackgroundTimer = createTimerQueue(createEngineAlarm);
