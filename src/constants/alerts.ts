/** Where and how an alert is shown. */
export const TarvoAlertTypes = {
  DEFAULT: 'default',
  OTP: 'OTP',
  NETWORK: 'network',
  LOGIN: 'login',
  /**
   * For requests that the app has made by itself. A page that lacks its content says so anyway, so if several of them
   * fail, only one alert is shown.
   */
  UNASKED: 'unasked',
} as const;
export type TarvoAlertTypes = (typeof TarvoAlertTypes)[keyof typeof TarvoAlertTypes];

/** Shown by their own screens, never by the global alert. */
export const silentTarvoAlertTypes: readonly TarvoAlertTypes[] = [TarvoAlertTypes.OTP];

/** The id of the alert that the phone can't store anything. */
export const storageNotice = 'storage';
