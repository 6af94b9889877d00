export type TimerId = number;

/** Timers for what must happen on time while the phone is locked in a pocket. */
export interface BackgroundTimer {
  registerTimer(milliseconds: number, callback: () => void): TimerId;
  /**
   * Calls back every so many milliseconds. A call that comes late is made up for at once, so after a minute with a
   * period of a second there have always been 60.
   */
  registerRepeatingTimer(milliseconds: number, callback: () => void): TimerId;
  clearTimer(id: TimerId): void;
  clearTimers(ids: readonly TimerId[]): void;
  /**
   * Calls back for all timers that are due by now, in order. Called when something wakes an app that slept: a new
   * location, or the return to the front.
   */
  fireDueTimers(): void;
}
