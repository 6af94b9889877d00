import { storage } from '@/platform/storage';
import type { Row } from '@/platform/storage.types';
import { type Entry, entryName, everyNumber, noteOf } from './entry';
import { setAside } from './restoreEntry';
import { tryPatiently } from './tryPatiently';

/**
 * The app may break again and again over something that is stored. One start that fails may be chance; after the
 * second in a row the next one goes without what is stored, but for a run and its results, and if that fails, too,
 * without them.
 */
export function createTroubles(entries: Entry[], keptLongest: readonly string[]) {
  /** Failed starts in a row. What is given up counts as well, so that it is done once. */
  let count = 0;

  async function add() {
    count++;
    await storage.write({ put: [noteOf(count)], remove: [] });
  }

  return {
    async giveUpWhatBreaks(notes: Row[]) {
      count = notes.at(-1)?.number ?? 0;
      if (count !== 2 && count !== 4) return;
      const isLast = count === 4;
      await Promise.all(entries.filter(({ key }) => keptLongest.includes(key) === isLast).map(giveUp));
      await tryPatiently(add);
    },
    add,
    async end() {
      if (count === 0) return;
      count = 0;
      await storage.write({ put: [], remove: [{ entry: noteOf(1).entry, from: 1, below: everyNumber }] });
    },
  };
}

async function giveUp(entry: Entry) {
  const rows = await tryPatiently(() => storage.read(entryName(entry.key)));
  entry.stored = undefined;
  if (rows && rows.length > 0) await setAside(entry, rows);
}
