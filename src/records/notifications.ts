/** A notice that the app shows by itself at a given time. */
export interface LocalNotification {
  id: string;
  /** Milliseconds since the epoch. */
  timestamp: number;
  title: string;
  body: string;
  channelId: string;
  data?: Record<string, string>;
}
