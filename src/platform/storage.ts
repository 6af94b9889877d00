import type { SQLiteDatabase } from 'expo-sqlite';
import { StorageBegunAnew } from './StorageBegunAnew';
import type { Batch, Row, Storage } from './storage.types';
import { beginAnew, deleteDamaged, isDamage, openLatest } from './storageFiles';
import { inTurn } from './storageTurns';

let opening: Promise<SQLiteDatabase> | undefined;

const open = () => keep(opening ?? openLatest());

function keep(next: Promise<SQLiteDatabase>) {
  if (next === opening) return next;
  opening = next;
  next.catch(() => {
    if (opening === next) opening = undefined;
  });
  return next;
}

export const storage: Storage = {
  async read(entry) {
    const database = await open();
    try {
      return await readRows(database, entry);
    } catch (error) {
      if (!isDamage(error)) throw error;
      await inTurn(() => replace(database));
      return readRows(await open(), entry);
    }
  },

  write: (batch) => inTurn(() => land(batch)),

  forgetDamaged: () =>
    inTurn(async () => {
      await deleteDamaged();
      // SQLite's log still holds what was removed from the file.
      await (await open()).execAsync('PRAGMA wal_checkpoint(TRUNCATE)');
    }),

  isTakenOver: () => false,
};

const readRows = (database: SQLiteDatabase, entry: string) =>
  database.getAllAsync<Row>('SELECT entry, number, text FROM rows WHERE entry = ? ORDER BY number', entry);

async function land({ put, remove }: Batch) {
  const database = await open();
  try {
    await database.withTransactionAsync(async () => {
      for (const { entry, from = 0, below } of remove) {
        const sql = 'DELETE FROM rows WHERE entry = ? AND number >= ? AND number < ?';
        await database.runAsync(sql, entry, from, below);
      }
      for (const { entry, number, text } of put) {
        await database.runAsync('INSERT OR REPLACE INTO rows VALUES (?, ?, ?)', entry, number, text);
      }
    });
  } catch (error) {
    if (!isDamage(error)) throw error;
    await replace(database);
    throw new StorageBegunAnew();
  }
}

/** Several calls may find that the same file is damaged. Only the first of them replaces it. */
async function replace(damaged: SQLiteDatabase) {
  if ((await open()) === damaged) await keep(beginAnew(damaged));
}

// The database opens while the rest of the app is still being read.
open();
