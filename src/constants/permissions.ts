/** The ids are keys of stored state and part of analytics property names. */
export const PermissionIds = {
  LOCATION: 'location',
  LOCATION_ALWAYS: 'location_always',
  MOTION: 'motion',
  CALENDAR: 'calendar',
  WATCH_HEALTH: 'watch_health',
  NOTIFICATIONS: 'notifications',
  EXTERNAL_STORAGE: 'external_storage',
  CAMERA: 'camera',
} as const;
export type PermissionIds = (typeof PermissionIds)[keyof typeof PermissionIds];

export const PermissionStatus = {
  /** This device or platform has no such permission. */
  UNAVAILABLE: 'unavailable',
  /** The system will not ask again. */
  BLOCKED: 'blocked',
  /** The system can still ask. */
  DENIED: 'denied',
  GRANTED: 'granted',
  LIMITED: 'limited',
} as const;
export type PermissionStatus = (typeof PermissionStatus)[keyof typeof PermissionStatus];
