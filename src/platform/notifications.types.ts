/** A kind of notice, which people on Android can turn off by itself. */
export interface NoticeChannel {
  id: string;
  name: string;
  description: string;
}

export interface Notice {
  id: string;
  channelId: string;
  title: string;
  body: string;
  data?: Record<string, string>;
  /** Shown even where the phone holds other notices back: a workout goes on without waiting. */
  isTimeSensitive?: boolean;
  /** Behind the icon, on Android. */
  color?: string;
}

export interface Notifications {
  createChannel: (channel: NoticeChannel) => Promise<void>;
  /** At a time in milliseconds since the epoch, also while the phone sleeps. */
  schedule: (notice: Notice, timestamp: number) => Promise<void>;
  show: (notice: Notice) => Promise<void>;
  /** Cancels a notification that is still to come, or removes one that is shown. */
  cancel: (id: string) => Promise<void>;
  cancelAll: () => Promise<void>;
  getScheduledIds: () => Promise<string[]>;
  getBadgeCount: () => Promise<number>;
  setBadgeCount: (count: number) => Promise<void>;
}
