export type TimerId = number;

/** Timers for what must happen on time while the phone is locked in a pocket. */
export interface BackgroundTimer {
  registerTimer(milliseconds: number, callback: () => void): Promise<TimerId>;
  /** The nth tick is due n periods after the registration. Late ticks follow at once, and none is left out. */
  registerRepeatingTimer(milliseconds: number, callback: () => void): Promise<TimerId>;
  clearTimer(id: TimerId): Promise<void>;
  clearTimers(ids: readonly TimerId[]): Promise<void>;
  /**
   * Fires what is due by now. Whatever wakes the app behind a locked screen calls it (a new location, a sound
   * that ended), because an Android phone may leave nothing else to wake the timers.
   */
  fireDueTimers(): void;
}
