export type TimerId = number;

/** Timers for what must happen on time while the phone is locked in a pocket. */
export interface BackgroundTimer {
  registerTimer(milliseconds: number, callback: () => void): TimerId;
  /** The nth tick is due n periods after the registration. Late ticks follow at once, and none is left out. */
  registerRepeatingTimer(milliseconds: number, callback: () => void): TimerId;
  clearTimer(id: TimerId): void;
  clearTimers(ids: readonly TimerId[]): void;
  /**
   * Fires what is due by now, in order. Whatever wakes an app that slept calls it first: a new location, a return
   * to the front.
   */
  fireDueTimers(): void;
}
