import type { DeviceInfo } from './deviceInfo.types';

export const deviceInfo: DeviceInfo = {
  brand: 'browser',
  model: 'browser',
  systemName: 'web',
  systemVersion: /(?:Chrome|Firefox|Version)\/([\d.]+)/.exec(navigator.userAgent)?.[1] ?? '',
  appVersion: process.env.EXPO_PUBLIC_VERSION ?? '',
  buildNumber: '0',
  hasNotch: false,
};
