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
  /** Opens the app's page in the settings of the system. False where none can be opened. */
  openSettings: () => Promise<boolean>;
  /** For what changes while the app stays in front. Phones report nothing: their settings are another app. */
  onChange: (listener: () => void) => () => void;
}
