export interface DeviceInfo {
  brand: string;
  model: string;
  systemName: string;
  systemVersion: string;
  /** The version of the installed app, as its store knows it. */
  appVersion: string;
  buildNumber: string;
  hasNotch: boolean;
}
