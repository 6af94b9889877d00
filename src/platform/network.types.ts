import type { StopListening } from './appState.types';

/** Null while the phone doesn't know. */
export type Reachability = boolean | null;

/** Whether the internet, and not only a network, can be reached. */
export interface Network {
  isReachable(): Promise<Reachability>;
  /** Tells how it is now, and then each change. */
  onReport(listener: (isReachable: Reachability) => void): StopListening;
}
