/** The app's native module for Apple Health. */
export interface HealthStore {
  /** Resolves once the person has answered. */
  requestWatchHealthkitAuthorization: () => Promise<unknown>;
  /** The first entry is the status of the permission. */
  getWathHealthkitAuthorization: () => Promise<readonly unknown[]>;
  saveHealthData: (workout: object) => Promise<unknown>;
}
