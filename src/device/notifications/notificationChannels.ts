/** The kinds of notices that the app shows by itself. Android keeps people's choices under these ids. */
export const NotificationChannels = {
  GENERAL_UPDATES: 'general_updates',
  WORKOUT_UPDATES: 'workouts_updates',
} as const;
export type NotificationChannels = (typeof NotificationChannels)[keyof typeof NotificationChannels];

/** The notice on the progress of a workout. The ids of scheduled ones begin with it. */
export const WORKOUT_UPDATE_ID = '100';
