import { useEffect } from 'react';
import type { Tilt } from './tilt.types';

/** A phone reports many times a second. A computer does it once, to say that it has no sensor, or never. */
const patience = 2000;

const isOffered = () => 'DeviceOrientationEvent' in window && window.isSecureContext;

/** Browsers that may ask the person have it. On an iPhone they report nothing before the answer. */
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
