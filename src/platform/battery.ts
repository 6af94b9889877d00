import { isBatteryOptimizationEnabledAsync } from 'expo-battery';
import type { Battery } from './battery.types';

export const battery: Battery = { isAppOptimised: isBatteryOptimizationEnabledAsync };
