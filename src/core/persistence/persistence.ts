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
  /** The slices of a run: given up last when the app can't start with what is stored, and read late if need be. */
  keptLongest: readonly string[];
  /** Of the app: what it can't start with may do for the next one. */
  version: string;
  report: (error: unknown) => void;
  /** Storage keeps refusing. Called once. */
  onNothingStored: () => void;
}

/**
 * The app is killed at any moment, and a run grows by a point a second for hours. So a change writes what
 * changed: an entry is a row with the whole state followed by rows of changes. What changed in one moment lands
 * in one batch, whichever slices it touched.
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
  /** The files have forgotten who has left; what lies outside of them has still to follow. */
  let isLeaving = false;
  /** What the start could not read of the slices that are kept longest. */
  let unread: Entry[] = [];
  let isRefusalTold = false;

  /** The stored state of each slice that has one. Resolves once storage has answered for all of them. */
  async function restore(current: State): Promise<Record<string, Plain>> {
    const [notes, kept] = await Promise.all([
      tryPatiently(() => storage.read(leavingNote.entry)),
      Promise.all(secrets.map(readSecret)),
      ...open.map((entry) => restoreEntry(entry, current[entry.key] ?? {})),
    ]);
    isLeaving = notes?.[0]?.number === leavingNote.number;
    // On iOS the safe outlives the app: a new install must not find the tokens of the one before.
    const isKnown = open.some(({ stored, unreadable }) => stored || unreadable);
    if (isKnown && !isLeaving) for (const [index, entry] of secrets.entries()) entry.stored = kept[index];
    if (notes) await troubles.prepareStart(notes, current);
    return Object.fromEntries(entries.flatMap(({ key, stored }) => (stored ? [[key, stored]] : [])));
  }

  /** From now on every change of the store is written. */
  function follow(followed: Store<State>) {
    store = followed;
    const state = followed.getState();
    for (const entry of isLeaving ? open : entries) entry.compared = state[entry.key];
    const refused = entries.filter(({ unreadable }) => unreadable);
    if (refused.length > 0) report(new Error(`Started without ${refused.map(({ key }) => key).join(', ')}`));
    unread = refused.filter(({ key }) => keptLongest.includes(key));
    followed.subscribe(writer.write);
    if (isLeaving || open.some(({ isOutdated }) => isOutdated)) writer.write();
  }

  async function writeState() {
    if (!store) return;
    if (unread.length > 0) await tryUnread();
    const state = store.getState();
    try {
      // Before the safe: a sign-out that is killed has then happened, or it has not.
      if (await writeChanges(open, state, report)) isLeaving = true;
    } finally {
      await writeSecrets(secrets, state);
    }
    if (!isLeaving) return;
    await storage.forgetDamaged().catch(report);
    await storage.write({ put: [], remove: [{ entry: leavingNote.entry, below: 1 }] });
    isLeaving = false;
  }

  /** A run begun since then must not be lost with the app. */
  async function tryUnread() {
    try {
      await readLate(unread);
      unread = [];
    } catch {
      // The next change asks again.
    }
  }

  function handleFailure(error: unknown, isLasting: boolean) {
    if (error instanceof StorageBegunAnew) {
      report(error);
      for (const entry of open) Object.assign(entry, { stored: undefined, compared: undefined, steps: [] });
    }
    // Another tab may have taken over: it goes on with what is stored.
    if (!isLasting || isRefusalTold || storage.isTakenOver()) return;
    isRefusalTold = true;
    report(error);
    options.onNothingStored();
  }

  /** Somebody has left: storage keeps the state as it is now, and nothing of how it came about. */
  function forgetPast() {
    for (const entry of open) entry.forgets = true;
    unread = [];
    writer.write();
  }

  /**
   * Resolves when everything up to now is stored, however often storage refuses it before. False: runs are not among it,
   * since the start could not read what is there, or they can't be written.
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
    // A secret that can't be read is worth nothing; signing in writes a new one.
    return undefined;
  }
}

/** Writes what has changed since the last time, in one piece. True when it makes storage forget who has left. */
async function writeChanges(entries: Entry[], state: State, report: Options['report']) {
  const batch: Batch = { put: [], remove: [] };
  const confirm: (() => void)[] = [];
  const isDue = ({ forgets, unreadable, isOutdated, key, compared }: Entry) =>
    forgets || (!unreadable && (isOutdated || state[key] !== compared));
  for (const entry of entries.filter(isDue)) {
    try {
      confirm.push(addChanges(entry, state, batch));
    } catch (error) {
      // The others land without it. It is tried again when it has changed.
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

/** Adds what has changed to the batch; gives what to remember once the batch has landed. */
function addChanges(entry: Entry, state: State, batch: Batch) {
  const { forgets, isOutdated } = entry;
  const kept = keptOf(entry, state);
  const changes = changesBetween(entry.stored ?? {}, kept);
  const confirmRow =
    changes.length > 0 || forgets || isOutdated ? addRow(entry, kept, changes, batch) : undefined;
  // What could not be read is among them, and what was set aside.
  const names = forgets ? [entryName, setAsideName, damagedName].map((nameOf) => nameOf(entry.key)) : [];
  batch.remove.push(...names.map((name) => ({ entry: name, below: everyNumber })));
  return () => {
    confirmRow?.();
    Object.assign(entry, { compared: state[entry.key], isOutdated: false, unwritable: false });
    // Rows of changes without a whole one before them are worth nothing.
    if (confirmRow || entry.stored) entry.stored = kept;
    // Who left while this was being written is still to be forgotten.
    if (forgets) Object.assign(entry, { forgets: false, unreadable: false });
  };
}
