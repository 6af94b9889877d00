/** Where and how an alert is shown. */
export const TarvoAlertTypes = {
  DEFAULT: 'default',
  OTP: 'OTP',
  NETWORK: 'network',
  LOGIN: 'login',
} as const;
export type TarvoAlertTypes = (typeof TarvoAlertTypes)[keyof typeof TarvoAlertTypes];

/** Shown by their own screens, never by the global alert. */
export const silentTarvoAlertTypes: readonly TarvoAlertTypes[] = [TarvoAlertTypes.OTP];
