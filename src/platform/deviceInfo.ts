import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { brand, modelName, osName, osVersion } from 'expo-device';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import type { DeviceInfo } from './deviceInfo.types';

/** A higher status bar means that the phone has a notch. */
const plainStatusBar = 24;

export const deviceInfo: DeviceInfo = {
  brand: brand ?? '',
  model: modelName ?? '',
  systemName: osName ?? '',
  systemVersion: osVersion ?? '',
  appVersion: nativeApplicationVersion ?? '',
  buildNumber: nativeBuildVersion ?? '',
  hasNotch: (initialWindowMetrics?.insets.top ?? 0) > plainStatusBar,
};
