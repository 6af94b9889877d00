import type { Battery } from './battery.types';

/** Browsers don't say whether the device saves its battery. */
export const battery: Battery = {
  isAppOptimised: async () => false,
  openSettings: async () => {},
  isLowPowerMode: async () => false,
  onLowPowerModeChange: () => () => {},
};
