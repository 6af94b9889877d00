import { useEffect } from 'react';
import type { Tilt } from './tilt.types';

/**
 * Milliseconds. A phone with a sensor reports many times a second. A computer reports nothing, or a single empty value.
 */
const patience = 2000;

const isOffered = () => 'DeviceOrientationEvent' in window && window.isSecureContext;

/** Only there in browsers that ask for a permission. On an iPhone the sensor is silent until it is given. */
const findQuestion = (): (() => Promise<PermissionState>) | undefined =>
  Reflect.get(DeviceOrientationEvent, 'requestPermission');

function listen(listener: (event: DeviceOrientationEvent) => void) {
  window.addEventListener('deviceorientation', listener);
  return () => window.removeEventListener('deviceorientation', listener);
}

export const tilt: Tilt = {
  async isAvailable() {
    if (!isOffered()) return false;
    let stop = () => {};
    const isThere = await new Promise<boolean>((resolve) => {
      stop = listen(({ beta }) => resolve(beta !== null));
      setTimeout(() => resolve(findQuestion() !== undefined), patience);
    });
    stop();
    return isThere;
  },

  async request() {
    const ask = findQuestion();
    if (!ask) return true;
    return (await ask.call(DeviceOrientationEvent).catch(() => 'denied')) === 'granted';
  },

  Sensor({ pitch }) {
    useEffect(
      () =>
        listen(({ beta }) => {
          if (beta !== null) pitch.value = (beta * Math.PI) / 180;
        }),
      [pitch],
    );
    return null;
  },
};
