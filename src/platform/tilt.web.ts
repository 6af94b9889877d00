import { useEffect } from 'react';
import type { Tilt } from './tilt.types';

/** A computer without the sensor reports once that there is nothing to report, or never. */
const patience = 2000;

type Ask = () => Promise<PermissionState>;

const isOffered = () => 'DeviceOrientationEvent' in window && window.isSecureContext;

/** Browsers on iPhones alone have this question. */
const findQuestion = (): Ask | undefined =>
  isOffered() ? Reflect.get(DeviceOrientationEvent, 'requestPermission') : undefined;

export const tilt: Tilt = {
  async isAvailable() {
    if (findQuestion()) return true;
    return isOffered() && hasSensor();
  },

  async request() {
    const question = findQuestion();
    if (!question) return true;
    return (await question.call(DeviceOrientationEvent).catch(() => 'denied')) === 'granted';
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

function listen(listener: (event: DeviceOrientationEvent) => void) {
  window.addEventListener('deviceorientation', listener);
  return () => window.removeEventListener('deviceorientation', listener);
}

async function hasSensor() {
  let stop = () => {};
  const isThere = await new Promise<boolean>((resolve) => {
    stop = listen(({ beta }) => resolve(beta !== null));
    setTimeout(() => resolve(false), patience);
  });
  stop();
  return isThere;
}
