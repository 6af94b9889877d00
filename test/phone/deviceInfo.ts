import type { DeviceInfo } from '../../src/platform/deviceInfo.types';

export const deviceInfo: DeviceInfo = {
  brand: 'Testphone',
  model: 'Testphone 4',
  systemName: 'TestOS',
  systemVersion: '17',
  appVersion: '1.0.0',
  buildNumber: '12',
  hasNotch: false,
};
