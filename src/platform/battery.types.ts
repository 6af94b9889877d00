export interface Battery {
  /** Whether the system may put the app to sleep behind a locked screen to save power. Only Android does. */
  isAppOptimised: () => Promise<boolean>;
}
