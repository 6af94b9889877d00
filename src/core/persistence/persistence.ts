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
 * So that a start has little to read, the small changes of some minutes are written again as one, which is
 * shorter than all of them; and when those outweigh the whole, it is written anew.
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
  /** The state up to the last row that is no small change, and the number of the row behind it. */
  joined: { state?: Plain; nextNumber: number };
  wholeSize: number;
  joinedSize: number;
  smallSize: number;
  /** Its rows could not be read: they may be whole, so nothing is written over them. */
  unreadable: boolean;
  /** It is written whole next, so that no earlier row tells of somebody who has left. */
  forgets: boolean;
}

const mostSmallChanges = 64_000;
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
    writing ??= writeUntilDone()
      .catch(() => {
        retry = setTimeout(write, pauseAfterFailedWrite);
      })
      .finally(() => {
        writing = undefined;
      });
  }

  async function writeUntilDone() {
    // The actions of one moment land together. No timer: those stand still behind a locked screen.
    await Promise.resolve();
    clearTimeout(retry);
    while (isBehind && store) {
      isBehind = false;
      const state = store.getState();
      const changed = entries.filter(
        (entry) => !entry.unreadable && (entry.forgets || state[entry.key] !== entry.compared),
      );
      try {
        await writeSecrets(changed, state);
      } finally {
        // A safe that refuses must not cost a running person their points.
        await writeChanges(changed, state);
      }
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
  const sizes = { wholeSize: 0, joinedSize: 0, smallSize: 0 };
  const flags = { unreadable: false, forgets: false };
  return { key, secure, keeps, nextNumber: 0, joined: { nextNumber: 0 }, ...sizes, ...flags };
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
  entry.joinedSize = rows.reduce((size, { text }) => size + text.length, 0) - entry.wholeSize;
  entry.joined = { state, nextNumber: entry.nextNumber };
  entry.stored = state;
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
  entry.joined.nextNumber = entry.nextNumber;
  entry.wholeSize = whole[0]?.text.length ?? 0;
  entry.joinedSize = 0;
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

async function writeSecrets(changed: Entry[], state: State) {
  for (const entry of changed.filter(({ secure }) => secure)) {
    await secureStorage.write(entry.key, JSON.stringify(keptOf(entry, state)));
    entry.compared = state[entry.key];
  }
}

async function writeChanges(changed: Entry[], state: State) {
  const batch: Batch = { put: [], remove: [] };
  const confirm: (() => void)[] = [];
  for (const entry of changed.filter(({ secure }) => !secure)) {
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
function addRow(entry: Entry, kept: Plain, changes: Change[], batch: Batch) {
  const small = rowOf(entry, JSON.stringify({ changes }));
  const before = entry.forgets ? undefined : entry.joined.state;
  if (before && entry.smallSize + small.text.length <= mostSmallChanges) {
    batch.put.push(small);
    return () => {
      entry.nextNumber++;
      entry.smallSize += small.text.length;
    };
  }
  const joined = before && JSON.stringify({ changes: changesBetween(before, kept) });
  const isWhole = !joined || entry.joinedSize + joined.length > entry.wholeSize;
  const row = rowOf(entry, isWhole ? JSON.stringify({ state: kept }) : joined);
  batch.put.push(row);
  batch.remove.push({ entry: row.entry, from: isWhole ? 0 : entry.joined.nextNumber, below: row.number });
  if (entry.forgets) batch.remove.push({ entry: setAsideName(entry.key), below: Number.MAX_SAFE_INTEGER });
  return () => {
    entry.forgets = false;
    entry.nextNumber++;
    entry.joined = { state: kept, nextNumber: entry.nextNumber };
    entry.wholeSize = isWhole ? row.text.length : entry.wholeSize;
    entry.joinedSize = isWhole ? 0 : entry.joinedSize + row.text.length;
    entry.smallSize = 0;
  };
}
