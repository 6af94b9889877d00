import type { Battery } from '../../src/platform/battery.types';

const listeners = new Set<() => void>();
let isLow = false;

export const phoneBattery = {
  saveLowBattery(isOn: boolean) {
    isLow = isOn;
    for (const listener of [...listeners]) listener();
  },
};

export const battery: Battery = {
  isAppOptimised: async () => false,
  openSettings: async () => {},
  isLowPowerMode: async () => isLow,
  onLowPowerModeChange(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
