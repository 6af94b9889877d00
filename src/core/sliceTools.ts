import type { PayloadAction } from '@reduxjs/toolkit';
import type { Plain } from './persistence/changes';

/** The reducer of an action that changes no state: only workflows react to it. */
export const unchanged = () => {};

/** The same for an action with a payload: `openRun: carries<number>()`. */
export const carries =
  <Payload>() =>
  (_state: unknown, _action: PayloadAction<Payload>) => {};

/** A record with a value for each of the keys. */
export function recordOf<Key extends string, Value>(keys: readonly Key[], make: (key: Key) => Value) {
  return Object.fromEntries(keys.map((key) => [key, make(key)])) as Record<Key, Value>;
}

/** What of a slice survives a restart: everything, a list of fields, or everything but a list of fields. */
export interface PersistConfig<State> {
  key: string;
  whitelist?: readonly (keyof State)[];
  blacklist?: readonly (keyof State)[];
  /** Stored in the phone's safe (the storage for secrets) instead of the app's files. */
  secure?: boolean;
  /**
   * If the app can't start with a stored state, it sets that aside, and tries it again later. This function joins it
   * with what has been stored since. Without it, only one of the two can stay.
   */
  join?: (earlier: Plain, later: Plain) => Plain;
}
