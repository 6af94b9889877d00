import type { PersistConfig } from '@/core/sliceTools';
import type { Row } from '@/platform/storage.types';
import type { Plain } from './changes';

/** A slice as storage holds it: a row with the whole state, followed by rows of changes. */
export interface Entry extends Pick<PersistConfig<Plain>, 'modernise' | 'join'> {
  key: string;
  secure: boolean;
  keeps: (field: string) => boolean;
  /** The kept state as storage holds it; absent until something is stored. */
  stored?: Plain;
  /** The slice's state when it was last compared. */
  compared?: unknown;
  nextNumber: number;
  wholeSize: number;
  /** The rows of changes since the start of the app, those joined most often first. */
  steps: Step[];
  /** The size of the rows of changes that were there at the start. */
  earlierChanges: number;
  /** Its rows could not be read: they may be whole, so nothing is written over them while their owner is there. */
  unreadable: boolean;
  /** It is written whole next, so that no earlier row tells of somebody who has left. */
  forgets: boolean;
  /** Its rows have the form of an earlier version: it is written whole next. */
  isOutdated: boolean;
  /** What it holds can't be written, and that has been reported. */
  unwritable: boolean;
}

/** A row of changes. */
export interface Step {
  before: Plain;
  number: number;
  size: number;
  /** How often its rows were joined. */
  level: number;
}

export type State = Record<string, object>;

export function createEntry(config: PersistConfig<Plain>): Entry {
  const { key, whitelist, blacklist, secure = false, modernise, join } = config;
  const keeps = (field: string) => (whitelist ? whitelist.includes(field) : !blacklist?.includes(field));
  const nothing = { nextNumber: 0, wholeSize: 0, steps: [], earlierChanges: 0 };
  const marks = { unreadable: false, forgets: false, isOutdated: false, unwritable: false };
  return { key, secure, keeps, modernise, join, ...nothing, ...marks };
}

/** All that phones have stored stands under this name. With another one, every phone would start empty. */
const rootName = '@Strido:state';
export const entryName = (key: string) => `${rootName}/${key}`;
/** What the app was started without, to be tried again. */
export const setAsideName = (key: string) => `${entryName(key)}/set aside`;
/** What could not be read, for whoever wants to look at it. */
export const damagedName = (key: string) => `${entryName(key)}/damaged`;

export const everyNumber = Number.MAX_SAFE_INTEGER;

/** Rows beside the entries tell the next start about them. */
const noteOf = (number: number, text: string): Row => ({ entry: rootName, number, text });
/** Somebody has left, and not all of it is forgotten yet. */
export const leavingNote = noteOf(0, '{}');
export const troublesNote = (text: string) => noteOf(1, text);

export const rowOf = (entry: Entry, text: string): Row => ({
  entry: entryName(entry.key),
  number: entry.nextNumber,
  text,
});

export const keptOf = (entry: Entry, state: State): Plain =>
  Object.fromEntries(Object.entries(state[entry.key] ?? {}).filter(([field]) => entry.keeps(field)));
