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
  /** The uuids of the work in the queue that the alert is about. It goes when all of that has left the queue. */
  queuedIds?: string[];
  /** The requests that have failed with these words. The alert goes when each of them has worked. */
  requests?: string[];
}

/** Whether screens may be left by the back swipe, and the route that last decided it. */
export interface GestureLock {
  enabled: boolean;
  route?: string;
}
