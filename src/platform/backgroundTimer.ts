import { requireOptionalNativeModule } from 'expo';
import type { BackgroundTimer } from './backgroundTimer.types';
import { type Alarm, createEngineAlarm, createTimerQueue } from './timerQueue';

export type { TimerId } from './backgroundTimer.types';

/** An alarm of the system, for builds that bring one. */
interface NativeAlarm {
  set(milliseconds: number): void;
  cancel(): void;
  addListener(event: 'onRing', listener: () => void): unknown;
}

const nativeAlarm = requireOptionalNativeModule<NativeAlarm>('BackgroundTimerService');

function createAlarm(ring: () => void): Alarm {
  // React Native's timers go on in the background on iOS for as long as the app is kept awake. On Android
  // they stop when the screen is locked: without a native alarm, `fireDueTimers` is what keeps them going.
  if (!nativeAlarm) return createEngineAlarm(ring);
  nativeAlarm.addListener('onRing', ring);
  return nativeAlarm;
}

export const BackgroundTimerService: BackgroundTimer = createTimerQueue(createAlarm);
