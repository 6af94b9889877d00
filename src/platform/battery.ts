import {
  addLowPowerModeListener,
  isBatteryOptimizationEnabledAsync,
  isLowPowerModeEnabledAsync,
} from 'expo-battery';
import type { Battery } from './battery.types';
import { openBatterySettings } from './openBatterySettings';

export const battery: Battery = {
  isAppOptimised: isBatteryOptimizationEnabledAsync,
  openSettings: openBatterySettings,
  isLowPowerMode: isLowPowerModeEnabledAsync,
  onLowPowerModeChange(listener) {
    const subscription = addLowPowerModeListener(listener);
    return () => subscription.remove();
  },
};
