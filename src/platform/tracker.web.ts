import { toFix } from './toFix';
import type { Fix, Tracker } from './tracker.types';

export type { Fix } from './tracker.types';

const listeners = new Set<(fix: Fix) => void>();
let watch: number | undefined;

function stop() {
  if (watch !== undefined) navigator.geolocation.clearWatch(watch);
  watch = undefined;
}

export const tracker: Tracker = {
  ready: async () => {},

  isOn: () => watch !== undefined,

  async start() {
    watch ??= navigator.geolocation.watchPosition(
      (position) => {
        for (const listener of [...listeners]) listener(toFix(position));
      },
      ({ code }) => {
        // If the person refuses, the browser never reports anything, even if they allow it later. So the watch has to
        // end, and can be started anew. After any other failure it goes on.
        if (code === GeolocationPositionError.PERMISSION_DENIED) stop();
      },
      { enableHighAccuracy: true },
    );
  },

  stop: async () => stop(),

  onLocation(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },

  getCurrentPosition: () =>
    new Promise((resolve, reject) => {
      navigator.geolocation.getCurrentPosition((position) => resolve(toFix(position)), reject, {
        enableHighAccuracy: true,
      });
    }),
};
