export type PhonePermission =
  | 'location'
  /** Also while the app is not on the screen. */
  | 'location_always'
  | 'motion'
  | 'camera'
  | 'calendar'
  | 'notifications'
  /** Pictures on the device. */
  | 'external_storage';

export type PhonePermissionStatus =
  /** There is no such permission here. */
  | 'unavailable'
  /** Refused, and the system asks no more. */
  | 'blocked'
  /** Not allowed; the system still asks. */
  | 'denied'
  | 'granted'
  /** A part of it: events may be added to the calendar, but not read. */
  | 'limited';

export interface Permissions {
  check: (permission: PhonePermission) => Promise<PhonePermissionStatus>;
  /** Resolves once the person has answered. */
  request: (permission: PhonePermission) => Promise<PhonePermissionStatus>;
  /** The location is allowed, but not the precise one: the phone only tells in which area it is. */
  isLocationRough: () => Promise<boolean>;
  /** Opens the app's page in the settings of the system. False where none can be opened. */
  openSettings: () => Promise<boolean>;
  /**
   * Reports permissions that change while the app stays in front. Phones report nothing: what has changed there beside
   * the app is only noticed when it comes back to the front.
   */
  onChange: (listener: () => void) => () => void;
}
