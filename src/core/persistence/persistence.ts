import type { Store } from '@reduxjs/toolkit';
import type { PersistConfig } from '@/core/sliceTools';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import type { Batch, Row } from '@/platform/storage.types';
import { applyChange, type Change, changesBetween, isRecord, type Plain } from './changes';
import { fits } from './mergeStored';

/**
 * The app is killed at any moment, and a run grows by a point a second for hours. So a change writes what
 * changed: an entry is a row with the whole state followed by rows of changes. What changed in one moment lands
 * in one batch, whichever slices it touched.
 *
 * So that a start has little to read, every so many rows of changes are joined to one, which is shorter than all
 * of them, and so many of these again. When the changes outweigh the whole, it is written anew.
 */
interface Entry {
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
}

interface Step {
  before: Plain;
  number: number;
  size: number;
  /** How often its rows were joined. */
  level: number;
}

const rowsToJoin = 32;
/** An entry below this size is not worth writing whole for its changes. */
const smallestWhole = 64_000;
const pausesBetweenReads = [100, 300, 1000, 3000];
const pauseAfterFailedWrite = 1000;

const entryName = (key: string) => `@Strido:state/${key}`;
const setAsideName = (key: string) => `${entryName(key)}/set aside`;

type State = Record<string, object>;

// biome-ignore lint/suspicious/noExplicitAny: a list of configurations of different slices
export function createPersistence(configs: PersistConfig<any>[]) {
  const entries = configs.map(createEntry);
  let store: Store<State> | undefined;
  let isBehind = false;
  let writing: Promise<void> | undefined;
  let retry: ReturnType<typeof setTimeout> | undefined;

  /** The stored state of each slice that has one. Resolves once storage has answered for all of them. */
  async function restore(current: State): Promise<Record<string, Plain>> {
    const open = entries.filter(({ secure }) => !secure);
    await Promise.all(open.map((entry) => restoreEntry(entry, current[entry.key] ?? {})));
    // On iOS the safe outlives the app: a new install must not find the tokens of the one before.
    if (open.some(({ stored, unreadable }) => stored || unreadable)) {
      await Promise.all(entries.filter(({ secure }) => secure).map(restoreSecret));
    }
    return Object.fromEntries(entries.flatMap(({ key, stored }) => (stored ? [[key, stored]] : [])));
  }

  /** From now on every change of the store is written. */
  function follow(followed: Store<State>) {
    store = followed;
    const state = followed.getState();
    for (const entry of entries) entry.compared = state[entry.key];
    followed.subscribe(write);
  }

  function write() {
    isBehind = true;
    writing ??= writeUntilDone().catch(() => {
      retry = setTimeout(write, pauseAfterFailedWrite);
    });
  }

  async function writeUntilDone() {
    // The actions of one moment land together. No timer: those stand still behind a locked screen.
    await Promise.resolve();
    clearTimeout(retry);
    try {
      while (isBehind && store) {
        isBehind = false;
        try {
          await writeSecrets(entries, store.getState());
        } finally {
          // A safe that refuses must not cost a running person their points.
          await writeChanges(entries, store.getState());
        }
      }
    } finally {
      // Here and not a moment later, or a change that comes in between would wait for the next one.
      writing = undefined;
    }
  }

  /** Somebody has left: storage keeps the state as it is now, and nothing of how it came about. */
  function forgetPast() {
    for (const entry of entries) entry.forgets = !entry.secure;
    write();
  }

  /** Resolves when everything up to now is confirmed by storage, or storage has refused it. */
  const settled = async () => {
    await writing;
  };

  return { restore, follow, forgetPast, settled };
}

function createEntry({ key, whitelist, blacklist, secure = false }: PersistConfig<Plain>): Entry {
  const keeps = (field: string) => (whitelist ? whitelist.includes(field) : !blacklist?.includes(field));
  const nothing = { nextNumber: 0, wholeSize: 0, steps: [], earlierChanges: 0 };
  return { key, secure, keeps, ...nothing, unreadable: false, forgets: false };
}

async function restoreEntry(entry: Entry, current: object) {
  const rows = await readPatiently(() => storage.read(entryName(entry.key)));
  if (!rows) {
    entry.unreadable = true;
    return;
  }
  const read = parseRows(rows);
  const state = read.state && fits(current, read.state) ? read.state : undefined;
  entry.nextNumber = (rows.at(-1)?.number ?? -1) + 1;
  entry.wholeSize = rows[0]?.text.length ?? 0;
  entry.earlierChanges = rows.slice(1).reduce((size, { text }) => size + text.length, 0);
  entry.stored = state;
  freezeLongLists(state);
  if (read.isWhole && (state || rows.length === 0)) return;
  await setAside(entry, rows, state).catch(() => {
    entry.unreadable = true;
  });
}

/** The state up to the first row that can't be read; a row counts as a whole or not at all. */
function parseRows(rows: Row[]): { state?: Plain; isWhole: boolean } {
  let state: Plain | undefined;
  for (const [index, { text }] of rows.entries()) {
    try {
      const row: unknown = JSON.parse(text);
      if (!isRecord(row)) throw new Error('Not a row');
      if (index === 0 && isRecord(row.state)) state = row.state;
      else for (const change of row.changes as Change[]) applyChange(state ?? {}, change);
    } catch {
      return { state: parseRows(rows.slice(0, index)).state, isWhole: false };
    }
  }
  return { state, isWhole: true };
}

/**
 * The store freezes whatever it holds, part by part. It takes a frozen list for done, which spares a start the
 * thousands of points of a run.
 */
function freezeLongLists(value: unknown) {
  if (Array.isArray(value) && value.length > 1000) Object.freeze(value);
  else if (isRecord(value)) Object.values(value).forEach(freezeLongLists);
}

/** Keeps damaged rows for whoever wants to look at them, and goes on with what could be read. */
async function setAside(entry: Entry, rows: Row[], state: Plain | undefined) {
  const aside = rows.map((row) => ({ ...row, entry: setAsideName(entry.key) }));
  const whole = state ? [rowOf(entry, JSON.stringify({ state }))] : [];
  await storage.write({
    remove: [
      { entry: setAsideName(entry.key), below: Number.MAX_SAFE_INTEGER },
      { entry: entryName(entry.key), below: entry.nextNumber },
    ],
    put: [...aside, ...whole],
  });
  entry.nextNumber += whole.length;
  entry.wholeSize = whole[0]?.text.length ?? 0;
  entry.earlierChanges = 0;
}

async function restoreSecret(entry: Entry) {
  const text = await readPatiently(() => secureStorage.read(entry.key));
  try {
    const state: unknown = text ? JSON.parse(text) : undefined;
    if (isRecord(state)) entry.stored = state;
  } catch {
    // A secret that can't be read is worth nothing; signing in writes a new one.
  }
}

async function readPatiently<T>(read: () => Promise<T>): Promise<T | undefined> {
  for (const pause of [...pausesBetweenReads, undefined]) {
    try {
      return await read();
    } catch {
      if (pause) await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
  return undefined;
}

const rowOf = (entry: Entry, text: string): Row => ({
  entry: entryName(entry.key),
  number: entry.nextNumber,
  text,
});

const keptOf = (entry: Entry, state: State): Plain =>
  Object.fromEntries(Object.entries(state[entry.key] ?? {}).filter(([field]) => entry.keeps(field)));

async function writeSecrets(entries: Entry[], state: State) {
  for (const entry of entries.filter(({ secure, key, compared }) => secure && state[key] !== compared)) {
    await secureStorage.write(entry.key, JSON.stringify(keptOf(entry, state)));
    entry.compared = state[entry.key];
  }
}

async function writeChanges(entries: Entry[], state: State) {
  const batch: Batch = { put: [], remove: [] };
  const confirm: (() => void)[] = [];
  const isDue = ({ secure, forgets, unreadable, key, compared }: Entry) =>
    !secure && (forgets || (!unreadable && state[key] !== compared));
  for (const entry of entries.filter(isDue)) {
    const kept = keptOf(entry, state);
    const changes = changesBetween(entry.stored ?? {}, kept);
    if (changes.length > 0 || entry.forgets) confirm.push(addRow(entry, kept, changes, batch));
    confirm.push(() => {
      entry.compared = state[entry.key];
      entry.stored = kept;
    });
  }
  if (batch.put.length > 0) await storage.write(batch);
  for (const done of confirm) done();
}

/** Adds the entry's new row to the batch; gives what to remember once the batch has landed. */
function addRow(entry: Entry, kept: Plain, latest: Change[], batch: Batch) {
  const { steps, stored, forgets } = entry;
  const { left, level } = findRowsToJoin(steps);
  const joined = steps[left];
  const before = joined?.before ?? stored ?? {};
  const changes = rowOf(entry, JSON.stringify({ changes: joined ? changesBetween(before, kept) : latest }));
  const size = changes.text.length;
  const allChanges = steps.slice(0, left).reduce((sum, step) => sum + step.size, entry.earlierChanges + size);
  const isWhole = !stored || forgets || allChanges > Math.max(smallestWhole, entry.wholeSize);

  const row = isWhole ? rowOf(entry, JSON.stringify({ state: kept })) : changes;
  batch.put.push(row);
  const from = isWhole ? 0 : (joined?.number ?? row.number);
  if (from < row.number) batch.remove.push({ entry: row.entry, from, below: row.number });
  if (forgets) batch.remove.push(...allRowsOf(entry));
  return () => {
    entry.nextNumber++;
    // Who left while this was being written is still to be forgotten.
    if (forgets) Object.assign(entry, { forgets: false, unreadable: false });
    if (isWhole) Object.assign(entry, { wholeSize: row.text.length, steps: [], earlierChanges: 0 });
    else steps.splice(left, steps.length, { before, number: row.number, size, level });
  };
}

/** What could not be read is among them, and what was set aside. */
const allRowsOf = ({ key }: Entry) =>
  [entryName(key), setAsideName(key)].map((entry) => ({ entry, below: Number.MAX_SAFE_INTEGER }));

/** How many steps stay as they are when one more comes; it is joined with the others. */
function findRowsToJoin(steps: Step[]) {
  let left = steps.length;
  let level = 0;
  while (steps[left - rowsToJoin + 1]?.level === level) {
    left -= rowsToJoin - 1;
    level++;
  }
  return { left, level };
}
