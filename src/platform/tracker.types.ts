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
  /** Ends what an earlier start of the app has left on: a run that was killed goes on when its runner says so. */
  ready(): Promise<void>;
  isOn(): boolean;
  /**
   * Android refuses it while the app is not in front. It stays off for somebody who, asked to switch the location of
   * the phone on, refuses: they are asked once before the next stop.
   */
  start(notice: TrackerNotice): Promise<void>;
  stop(): Promise<void>;
  /** About one a second, in the order in which the phone hands them out. */
  onLocation(listener: (fix: Fix) => void): StopListening;
  /** The position now. It can take any time to find. */
  getCurrentPosition(): Promise<Fix>;
}
