import type { StopListening } from './appState.types';

/** One position of the phone. What the phone doesn't know is absent. */
export interface Fix {
  latitude: number;
  longitude: number;
  /** Metres. */
  altitude?: number;
  /** The radius in metres within which the phone believes to be. */
  accuracy?: number;
  altitudeAccuracy?: number;
  /** Metres per second; below 0 on a phone that can't tell. */
  speed?: number;
  /** When it was taken, in milliseconds since the epoch. */
  timestamp: number;
}

/** What Android shows while the tracker is on. */
export interface TrackerNotice {
  title: string;
  body: string;
}

/** Follows a runner, also while the phone is locked in a pocket. A page that nobody sees gets no positions. */
export interface Tracker {
  /**
   * Call it when the app starts. It ends the tracking of a run that was killed: such a run only goes on when the runner
   * says so.
   */
  ready(): Promise<void>;
  isOn(): boolean;
  /**
   * Fails on Android while the app isn't in front. If the phone's location is off, the person is asked to switch it on.
   * If they refuse, the tracker stays off, and doesn't ask again before `stop` was called.
   */
  start(notice: TrackerNotice): Promise<void>;
  stop(): Promise<void>;
  /** About one a second, in the order in which the phone hands them out. */
  onLocation(listener: (fix: Fix) => void): StopListening;
  /** The position now. It can take any time to find. */
  getCurrentPosition(): Promise<Fix>;
}
