import { deleteAsync, makeDirectoryAsync, moveAsync, readDirectoryAsync } from 'expo-file-system/legacy';
import { defaultDatabaseDirectory, openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';
import type { Row } from './storage.types';

/*
 * A database file that turns out to be damaged stays as it is, and another one follows it: "tarvo.db", "tarvo1.db" and
 * so on, of which the last is in use. A new file only gets its name when it is complete. So whenever the app is killed,
 * the last file is a complete one.
 */

const nameOf = (number: number) => `tarvo${number || ''}.db`;
/** The number in a file's name; the files of SQLite's log have that of their database. `NaN` for all other files. */
const numberOf = (name: string) => Number(/^tarvo(\d*)\.db/.exec(name)?.[1] ?? Number.NaN);
const draftName = 'draft.db';

/**
 * Each opening asks for a database of its own. Otherwise the library hands out the same one once more, and closes it for
 * all when the first is forgotten.
 */
const openFile = (name: string) => openDatabaseAsync(name, { useNewConnection: true });

const addressOf = (name: string) => `file://${defaultDatabaseDirectory}/${name}`;

async function listFiles() {
  // A new phone has no such folder yet.
  await makeDirectoryAsync(addressOf(''), { intermediates: true });
  return readDirectoryAsync(addressOf(''));
}

async function findLatest() {
  const numbers = (await listFiles()).map(numberOf);
  return Math.max(0, ...numbers.filter((number) => number > 0));
}

/**
 * SQLite always writes whole pages, and a run adds only a line a second, so the pages are small. This can only be set
 * in a new file, before its first row.
 */
const smallPages = 'PRAGMA page_size = 1024;';

const createTable = `
  CREATE TABLE IF NOT EXISTS rows (
    entry TEXT NOT NULL, number INTEGER NOT NULL, text TEXT NOT NULL, PRIMARY KEY (entry, number)
  );
`;

export async function openLatest() {
  const database = await openFile(nameOf(await findLatest()));
  try {
    // FULL: a phone whose battery dies in mid-run keeps every confirmed point. Without `secure_delete`, what is removed
    // can still be read in the file.
    await database.execAsync(
      `${smallPages} PRAGMA secure_delete = ON; PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; ${createTable}`,
    );
    return database;
  } catch (error) {
    if (isDamage(error)) return beginAnew(database);
    // Storing is tried again and again, and a phone lets an app open only so many files.
    await database.closeAsync().catch(() => {});
    throw error;
  }
}

/** SQLite's own words for a file that is cut off, overwritten or of another kind. A busy one is whole. */
export const isDamage = (error: unknown) => /malformed|not a database/.test(String(error));

/** Gives the database that follows the damaged one, with whatever could still be read. */
export async function beginAnew(damaged: SQLiteDatabase): Promise<SQLiteDatabase> {
  const rows = await readWhatIsLeft(damaged);
  await deleteAsync(addressOf(draftName), { idempotent: true });
  const draft = await openFile(draftName);
  await draft.execAsync(smallPages);
  await draft.withTransactionAsync(async () => {
    await draft.execAsync(createTable);
    for (const { entry, number, text } of rows) {
      await draft.runAsync('INSERT INTO rows VALUES (?, ?, ?)', entry, number, text);
    }
  });
  await draft.closeAsync();
  const next = nameOf((await findLatest()) + 1);
  await moveAsync({ from: addressOf(draftName), to: addressOf(next) });
  return openLatest();
}

/**
 * Reads each entry up to its first damaged row. The rows after that are of no use: they only say what has changed
 * since.
 */
async function readWhatIsLeft(damaged: SQLiteDatabase) {
  const rows: Row[] = [];
  const entries = await damaged.getAllAsync<Row>('SELECT DISTINCT entry FROM rows').catch(() => []);
  for (const { entry } of entries) {
    const sql = 'SELECT entry, number, text FROM rows WHERE entry = ? ORDER BY number';
    try {
      for await (const row of damaged.getEachAsync<Row>(sql, entry)) rows.push(row);
    } catch {}
  }
  return rows;
}

export async function deleteDamaged() {
  const latest = await findLatest();
  for (const name of await listFiles()) {
    if (numberOf(name) < latest) await deleteAsync(addressOf(name));
  }
}
