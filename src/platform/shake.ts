import { Accelerometer } from 'expo-sensors';
import type { Shake } from './shake.types';
import { createShakeDetector } from './shakeDetector';

/** Milliseconds. A shaken phone turns round up to ten times a second, and each turn has to be seen. */
const samplingPeriod = 20;

export const shake: Shake = {
  onShake(listener) {
    const isShake = createShakeDetector();
    Accelerometer.setUpdateInterval(samplingPeriod);
    const subscription = Accelerometer.addListener((acceleration) => {
      if (isShake(acceleration, Date.now())) listener();
    });
    return () => subscription.remove();
  },
};
