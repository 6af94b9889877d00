import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';

export async function openBatterySettings() {
  await startActivityAsync(ActivityAction.IGNORE_BATTERY_OPTIMIZATION_SETTINGS);
}
