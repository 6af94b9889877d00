import type { StopListening } from './appState.types';

/** Null while the phone doesn't know. */
export type Reachability = boolean | null;

/** Whether the internet can be reached. On phones, any network counts: only a request shows what is behind it. */
export interface Network {
  isReachable(): Promise<Reachability>;
  /** Tells how it is now, and then each change. */
  onReport(listener: (isReachable: Reachability) => void): StopListening;
}
