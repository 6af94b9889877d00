import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';
import type { Batch, Storage } from './storage.types';

let opening: Promise<SQLiteDatabase> | undefined;

function open() {
  opening ??= openDatabaseAsync('tarvo.db').then(async (database) => {
    // FULL: a phone whose battery dies in mid-run keeps every confirmed point.
    await database.execAsync(`
      PRAGMA journal_mode = WAL;
      PRAGMA synchronous = FULL;
      CREATE TABLE IF NOT EXISTS rows (
        entry TEXT NOT NULL, number INTEGER NOT NULL, text TEXT NOT NULL, PRIMARY KEY (entry, number)
      ) WITHOUT ROWID;
    `);
    return database;
  });
  opening.catch(() => {
    opening = undefined;
  });
  return opening;
}

export const storage: Storage = {
  async read(entry) {
    const database = await open();
    return database.getAllAsync(
      'SELECT entry, number, text FROM rows WHERE entry = ? ORDER BY number',
      entry,
    );
  },

  write(batch) {
    const writing = lastWrite.then(() => land(batch));
    lastWrite = writing.catch(() => {});
    return writing;
  },
};

/** One batch waits for the other: a transaction that began within another one would end it half done. */
let lastWrite: Promise<void> = Promise.resolve();

async function land({ put, remove }: Batch) {
  const database = await open();
  await database.withTransactionAsync(async () => {
    for (const { entry, from = 0, below } of remove) {
      const sql = 'DELETE FROM rows WHERE entry = ? AND number >= ? AND number < ?';
      await database.runAsync(sql, entry, from, below);
    }
    for (const { entry, number, text } of put) {
      await database.runAsync('INSERT OR REPLACE INTO rows VALUES (?, ?, ?)', entry, number, text);
    }
  });
}

// The database opens while the rest of the app is still being read.
open();
