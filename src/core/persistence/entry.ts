import type { PersistConfig } from '@/core/sliceTools';
import type { Row } from '@/platform/storage.types';
import type { Plain } from './changes';

/** A slice as storage holds it: a row with the whole state, followed by rows of changes. */
export interface Entry extends Pick<PersistConfig<Plain>, 'join'> {
  key: string;
  secure: boolean;
  keeps: (field: string) => boolean;
  /** The state that storage has. Undefined until something is stored. */
  stored?: Plain;
  /** The slice's state when it was last compared. */
  compared?: object;
  nextNumber: number;
  wholeSize: number;
  /** The rows of changes that were written since the start of the app. Those that were joined most often come first. */
  changeRows: ChangeRow[];
  /** The size of the rows of changes that were there at the start. */
  earlierChanges: number;
  /**
   * The rows could not be read, but they may be undamaged. So nothing is written over them until their owner signs out.
   */
  unreadable: boolean;
  /** Somebody has signed out. The next write replaces all rows, so that none of them tells of that person. */
  forgets: boolean;
  /** The state can't be turned into text, and that has been reported. */
  unwritable: boolean;
}

/** A row of changes. `before` is the state to which they are applied. */
export interface ChangeRow {
  before: Plain;
  number: number;
  size: number;
  /** 0 for a row as it was written first, 1 for one that joins several of these, and so on. */
  level: number;
}

export type State = Record<string, object>;

export function createEntry(config: PersistConfig<Plain>): Entry {
  const { key, whitelist, blacklist, secure = false, join } = config;
  const keeps = (field: string) => (whitelist ? whitelist.includes(field) : !blacklist?.includes(field));
  const nothing = { nextNumber: 0, wholeSize: 0, changeRows: [], earlierChanges: 0 };
  const marks = { unreadable: false, forgets: false, unwritable: false };
  return { key, secure, keeps, join, ...nothing, ...marks };
}

/**
 * Everything that phones have stored has names that begin with this. With another name, every phone would start empty.
 */
const rootName = '@Strido:state';
export const entryName = (key: string) => `${rootName}/${key}`;
/** Where a state is kept that the app could not start with. It is tried again later. */
export const setAsideName = (key: string) => `${entryName(key)}/set aside`;
/** Where rows are kept that could not be read, in case somebody wants to look at them. */
export const damagedName = (key: string) => `${entryName(key)}/damaged`;

export const everyNumber = Number.MAX_SAFE_INTEGER;

/** A note for the next start of the app. Notes are rows beside those of the slices. */
const noteOf = (number: number, text: string): Row => ({ entry: rootName, number, text });
/** Notes that somebody has signed out, and that not all of their data has been deleted yet. */
export const leavingNote = noteOf(0, '{}');
export const troublesNote = (text: string) => noteOf(1, text);

export const rowOf = (entry: Entry, text: string): Row => ({
  entry: entryName(entry.key),
  number: entry.nextNumber,
  text,
});

export const keptOf = (entry: Entry, state: State): Plain =>
  Object.fromEntries(Object.entries(state[entry.key] ?? {}).filter(([field]) => entry.keeps(field)));
