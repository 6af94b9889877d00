/** The reducer of an action that changes no state: it exists for the workflows that take it. */
export const unchanged = () => {};

/** What of a slice survives a restart: everything, a list of fields, or everything but a list of fields. */
export interface PersistConfig<State> {
  key: string;
  whitelist?: readonly (keyof State)[];
  blacklist?: readonly (keyof State)[];
  /** Kept in the phone's safe instead of the app's files. */
  secure?: boolean;
}
