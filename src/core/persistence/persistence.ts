import type { Store } from '@reduxjs/toolkit';
import type { PersistConfig } from '@/core/sliceTools';
import { StorageBegunAnew } from '@/platform/StorageBegunAnew';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import type { Batch } from '@/platform/storage.types';
import { changesBetween, isRecord, type Plain } from './changes';
import { createWriter } from './createWriter';
import {
  createEntry,
  damagedName,
  type Entry,
  entryName,
  everyNumber,
  keptOf,
  leavingNote,
  type State,
  setAsideName,
} from './entry';
import { addRow } from './joinRows';
import { readLate, restoreEntry } from './restoreEntry';
import { createTroubles } from './troubles';
import { tryPatiently } from './tryPatiently';

interface Options {
  /**
   * The slices that hold a run. If the app can't start with what is stored, it gives them up last. If they can't be
   * read at the start, it tries again later.
   */
  keptLongest: readonly string[];
  /** The version of the app. If a version can't start with what is stored, the next one tries it again. */
  version: string;
  report: (error: unknown) => void;
  /** Called when storage has refused everything for some seconds. */
  onNothingStored: () => void;
  /** Called with the first write that works after that. */
  onStoredAgain: () => void;
}

/**
 * Stores the state. The app can be killed at any moment, and a run grows by a point a second for hours, so only what
 * has changed is written: each slice has a row with its whole state, followed by rows of changes. What changes in one
 * moment is written together, even if it belongs to several slices.
 */
// biome-ignore lint/suspicious/noExplicitAny: a list of configurations of different slices
export function createPersistence(configs: PersistConfig<any>[], options: Options) {
  const { keptLongest, report } = options;
  const entries = configs.map(createEntry);
  const open = entries.filter(({ secure }) => !secure);
  const secrets = entries.filter(({ secure }) => secure);
  const troubles = createTroubles(open, keptLongest, options.version);
  const writer = createWriter(writeState, handleFailure);
  let store: Store<State> | undefined;
  /**
   * Somebody has signed out. Their data was deleted from the database, but not yet from the safe and from damaged
   * files.
   */
  let isLeaving = false;
  /** The slices of `keptLongest` that could not be read at the start. */
  let unread: Entry[] = [];
  let isRefusalTold = false;

  /** The stored state of each slice that has one. Resolves once storage has answered for all of them. */
  async function restore(current: State): Promise<Record<string, Plain>> {
    const reading = tryPatiently(() => storage.read(leavingNote.entry));
    const [notes, kept] = await Promise.all([
      reading,
      // Until somebody unlocks an iPhone that was just switched on, its safe may seem empty. The database gives no
      // answer before that.
      reading.then(() => Promise.all(secrets.map(readSecret))),
      ...open.map((entry) => restoreEntry(entry, current[entry.key] ?? {})),
    ]);
    isLeaving = notes?.[0]?.number === leavingNote.number;
    const isKnown = notes?.length !== 0 || open.some(({ stored, unreadable }) => stored || unreadable);
    if (isKnown && !isLeaving) for (const [index, entry] of secrets.entries()) entry.stored = kept[index];
    // On iOS, the safe keeps its content when the app is deleted, and is copied to a new phone. It is emptied before
    // anything is stored: the next start could not tell that the tokens are old.
    if (!isKnown && kept.some(Boolean)) await tryPatiently(() => writeSecrets(secrets, current));
    if (notes) await troubles.prepareStart(notes, current);
    return Object.fromEntries(entries.flatMap(({ key, stored }) => (stored ? [[key, stored]] : [])));
  }

  /** From now on, every change of the store is written. */
  function follow(followed: Store<State>) {
    store = followed;
    const state = followed.getState();
    for (const entry of isLeaving ? open : entries) entry.compared = state[entry.key];
    const refused = entries.filter(({ unreadable }) => unreadable);
    if (refused.length > 0) report(new Error(`Started without ${refused.map(({ key }) => key).join(', ')}`));
    unread = refused.filter(({ key }) => keptLongest.includes(key));
    followed.subscribe(writer.write);
    if (isLeaving) writer.write();
  }

  async function writeState() {
    if (!store) return;
    if (unread.length > 0) await tryUnread();
    const state = store.getState();
    try {
      // The database comes before the safe. If the app is killed between them during a sign-out, the next start finds a
      // note in the database, and finishes the sign-out.
      if (await writeChanges(open, state, report)) isLeaving = true;
    } finally {
      await writeSecrets(secrets, state);
    }
    if (isRefusalTold) {
      isRefusalTold = false;
      options.onStoredAgain();
    }
    if (!isLeaving) return;
    await storage.forgetDamaged().catch(report);
    await storage.write({ put: [], remove: [{ entry: leavingNote.entry, below: 1 }] });
    isLeaving = false;
  }

  /**
   * Tries again to read these slices. Nothing is written for them until then, so a run that has begun since the start
   * would be lost if the app were killed.
   */
  async function tryUnread() {
    try {
      await readLate(unread);
      unread = [];
    } catch {
      // The next change tries again.
    }
  }

  function handleFailure(error: unknown, isLasting: boolean) {
    if (error instanceof StorageBegunAnew) {
      report(error);
      for (const entry of open)
        Object.assign(entry, { stored: undefined, compared: undefined, changeRows: [] });
    }
    // In a browser, another tab may have taken over the storage. It goes on with what is stored, so nothing is lost.
    if (!isLasting || isRefusalTold || storage.isTakenOver()) return;
    isRefusalTold = true;
    report(error);
    options.onNothingStored();
  }

  /** For a sign-out: storage then has the state as it is now, and no earlier rows that tell of the person. */
  function forgetPast() {
    for (const entry of open) entry.forgets = true;
    unread = [];
    writer.write();
  }

  /**
   * Resolves when everything up to now is stored, even if storage refuses it several times before. False if a run isn't
   * among it: because the stored one could not be read at the start, or because this one can't be written.
   */
  async function confirmed() {
    await writer.confirmed();
    return !open.some(
      ({ key, unreadable, unwritable }) => keptLongest.includes(key) && (unreadable || unwritable),
    );
  }

  return { restore, follow, forgetPast, settled: writer.settled, confirmed, troubles };
}

async function readSecret(entry: Entry) {
  const text = await tryPatiently(() => secureStorage.read(entry.key));
  entry.unreadable = text === undefined;
  try {
    const state: unknown = text ? JSON.parse(text) : undefined;
    return isRecord(state) ? state : undefined;
  } catch {
    // A secret that can't be read is lost. Signing in writes a new one.
    return undefined;
  }
}

/**
 * Writes what has changed since the last time, in one batch. True if that has deleted the data of somebody who has
 * signed out.
 */
async function writeChanges(entries: Entry[], state: State, report: Options['report']) {
  const batch: Batch = { put: [], remove: [] };
  const confirm: (() => void)[] = [];
  const isDue = ({ forgets, unreadable, key, compared }: Entry) =>
    forgets || (!unreadable && state[key] !== compared);
  for (const entry of entries.filter(isDue)) {
    try {
      confirm.push(addChanges(entry, state, batch));
    } catch (error) {
      // The other slices are written without this one. It is tried again when it changes.
      if (!entry.unwritable) report(error);
      Object.assign(entry, { unwritable: true, compared: state[entry.key] });
    }
  }
  const forgets = entries.some((entry) => entry.forgets);
  if (forgets) batch.put.push(leavingNote);
  if (batch.put.length > 0) await storage.write(batch);
  for (const done of confirm) done();
  return forgets;
}

async function writeSecrets(entries: Entry[], state: State) {
  for (const entry of entries.filter(({ key, compared }) => state[key] !== compared)) {
    await secureStorage.write(entry.key, JSON.stringify(keptOf(entry, state)));
    entry.compared = state[entry.key];
  }
}

/** Adds what has changed to the batch. Call the function that it returns when the batch was written. */
function addChanges(entry: Entry, state: State, batch: Batch) {
  const { forgets } = entry;
  const kept = keptOf(entry, state);
  const changes = changesBetween(entry.stored ?? {}, kept);
  const confirmRow = changes.length > 0 || forgets ? addRow(entry, kept, changes, batch) : undefined;
  // At a sign-out, the rows that could not be read or were set aside are deleted, too.
  const names = forgets ? [entryName, setAsideName, damagedName].map((nameOf) => nameOf(entry.key)) : [];
  batch.remove.push(...names.map((name) => ({ entry: name, below: everyNumber })));
  return () => {
    confirmRow?.();
    Object.assign(entry, { compared: state[entry.key], unwritable: false });
    // Without any row yet, the next one has to hold the whole state: changes alone would be worth nothing.
    if (confirmRow || entry.stored) entry.stored = kept;
    // If somebody signs out while this is being written, `forgets` is still true afterwards, and the next write deletes
    // their data.
    if (forgets) Object.assign(entry, { forgets: false, unreadable: false });
  };
}
