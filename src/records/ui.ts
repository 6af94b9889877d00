import type { TarvoAlertTypes } from '@/constants/alerts';

/** One long operation: whether it runs, and which of several it is when they share a flag. */
export interface OnSyncStatus {
  loading: boolean;
  metadata: Record<string, unknown>;
}

/** One alert waiting to be shown. */
export interface UiAlert {
  id: string;
  type: TarvoAlertTypes;
  /** Already translated. */
  title: string;
  body?: string;
  /** The uuid of the work in the queue that the alert is about. The alert goes when that has left the queue. */
  queuedId?: string;
}

/** Whether screens may be left by the back swipe, and the route that last decided it. */
export interface GestureLock {
  enabled: boolean;
  route?: string;
}
