import type { PayloadAction } from '@reduxjs/toolkit';
import type { Plain } from './persistence/changes';

/** The reducer of an action that changes no state: it exists for the workflows that take it. */
export const unchanged = () => {};

/** The same for an action that brings the workflows something: `openRun: carries<number>()`. */
export const carries =
  <Payload>() =>
  (_state: unknown, _action: PayloadAction<Payload>) => {};

/** What of a slice survives a restart: everything, a list of fields, or everything but a list of fields. */
export interface PersistConfig<State> {
  key: string;
  whitelist?: readonly (keyof State)[];
  blacklist?: readonly (keyof State)[];
  /** Kept in the phone's safe instead of the app's files. */
  secure?: boolean;
  /**
   * Brings what an earlier version has stored into today's form, and nothing of the earlier one stays on the phone. Gives
   * the record itself when there is nothing to do.
   */
  modernise?: (stored: Plain) => Plain;
  /** For a state that was set aside, and what has been stored since: both stay. Without it, the newer run counts. */
  join?: (earlier: Plain, later: Plain) => Plain;
}
