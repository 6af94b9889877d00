import { type DBSchema, type IDBPDatabase, openDB } from 'idb';
import { StorageBegunAnew } from './StorageBegunAnew';
import type { Row, Storage } from './storage.types';

interface Schema extends DBSchema {
  rows: { key: [entry: string, number: number]; value: Row };
}

let opening: Promise<IDBPDatabase<Schema>> | undefined;

const forget = () => {
  opening = undefined;
};

/**
 * Two tabs would write their changes between each other's. The tab opened last keeps the storage;
 * the one before it can't write any more.
 */
let lostToAnotherTab = false;

/** Asked for once: a second request would take the storage away from this very tab. */
const isHeld = new Promise<void>((held) => {
  if (!navigator.locks) return held();
  navigator.locks
    .request('tarvo-storage', { steal: true }, () => {
      held();
      return new Promise(() => {});
    })
    .catch(({ name }: DOMException) => {
      // Otherwise, it is the browser itself that refuses: it may keep nothing of this site.
      lostToAnotherTab = name === 'AbortError';
      held();
    });
});

// Safari keeps a page that was left, but takes its lock away. The page hears of that a moment after it has come back.
// A page that had lost the lock before may still hold a run, so it stays.
window.addEventListener('pageshow', ({ persisted }) => {
  if (persisted && !lostToAnotherTab) setTimeout(() => lostToAnotherTab && window.location.reload(), 500);
});

function open() {
  opening ??= Promise.all([openDatabase(), isHeld]).then(([database]) => database);
  opening.catch(forget);
  return opening;
}

/** Async, because a browser that may keep nothing throws at once. */
const openDatabase = async () =>
  openDB<Schema>('tarvo', 1, {
    upgrade: (database) => {
      database.createObjectStore('rows', { keyPath: ['entry', 'number'] });
      hasBegunAnew = wasTerminated;
    },
    // The browser may close the connection at any time; the next call opens a new one.
    terminated: () => {
      wasTerminated = true;
      forget();
    },
  });

let wasTerminated = false;
/** A browser that is short of space, or was told to forget this site, deletes the database of an open page, too. */
let hasBegunAnew = false;

const rowsOf = (entry: string, from = 0, below = Number.POSITIVE_INFINITY) =>
  IDBKeyRange.bound([entry, from], [entry, below], false, true);

/**
 * All rows. They are asked for as soon as this module loads, so that the browser finds them while the rest of the app
 * is still loading. After the first write they are out of date.
 */
let ahead: Promise<Row[] | undefined> | undefined = open()
  .then((database) => database.getAll('rows'))
  .catch(() => undefined);

export const storage: Storage = {
  async read(entry) {
    const rows = await ahead;
    if (rows) return rows.filter((row) => row.entry === entry);
    const database = await open();
    return database.getAll('rows', rowsOf(entry));
  },

  async write({ put, remove }) {
    ahead = undefined;
    const database = await open();
    if (lostToAnotherTab) throw new Error('Another tab has taken over the storage');
    if (hasBegunAnew) {
      hasBegunAnew = false;
      throw new StorageBegunAnew();
    }
    const transaction = database.transaction('rows', 'readwrite');
    // An empty range is an error to the browser.
    const filled = remove.filter(({ from = 0, below }) => from < below);
    const requests = [
      ...filled.map(({ entry, from, below }) => transaction.store.delete(rowsOf(entry, from, below))),
      ...put.map((row) => transaction.store.put(row)),
    ];
    // Safari freezes a page that is left, and an open transaction would then keep the next page waiting for ever.
    transaction.commit();
    await Promise.all([...requests, transaction.done]);
  },

  // The browser itself begins damaged databases anew, and keeps nothing of them.
  async forgetDamaged() {},

  isTakenOver: () => lostToAnotherTab,
};
