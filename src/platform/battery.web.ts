import type { Battery } from './battery.types';

/** Browsers tell nothing of it. */
export const battery: Battery = {
  isAppOptimised: async () => false,
  openSettings: async () => {},
  isLowPowerMode: async () => false,
  onLowPowerModeChange: () => () => {},
};
