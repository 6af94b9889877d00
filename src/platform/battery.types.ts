export interface Battery {
  /** Whether the system may put the app to sleep behind a locked screen to save power. Only Android does. */
  isAppOptimised: () => Promise<boolean>;
  /** Opens the system's list of apps that it never puts to sleep. */
  openSettings: () => Promise<void>;
  /** The phone's own mode for a battery that runs low. */
  isLowPowerMode: () => Promise<boolean>;
  onLowPowerModeChange: (listener: () => void) => () => void;
}
