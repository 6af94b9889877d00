import type { Batch } from '@/platform/storage.types';
import { type Change, changesBetween, type Plain } from './changes';
import { type ChangeRow, type Entry, rowOf } from './entry';

const rowsToJoin = 32;
/** In characters. Changes that are shorter than this never make it worth writing the whole state again. */
const smallestWhole = 64_000;

/**
 * Adds a new row of the slice to the batch. Call the function that it returns when the batch was written.
 *
 * So that there is little to read at the next start, 32 rows of changes are joined to one, which is shorter than all of
 * them, and 32 joined ones are joined again. When all changes are longer than the whole state, that is written anew.
 */
export function addRow(entry: Entry, kept: Plain, latest: Change[], batch: Batch) {
  const { changeRows, stored, forgets } = entry;
  const { left, level } = findRowsToJoin(changeRows);
  const joined = changeRows[left];
  const before = joined?.before ?? stored ?? {};
  const changes = rowOf(entry, JSON.stringify({ changes: joined ? changesBetween(before, kept) : latest }));
  const size = changes.text.length;
  const allChanges = changeRows
    .slice(0, left)
    .reduce((sum, row) => sum + row.size, entry.earlierChanges + size);
  const isWhole = !stored || forgets || allChanges > Math.max(smallestWhole, entry.wholeSize);

  const row = isWhole ? rowOf(entry, JSON.stringify({ state: kept })) : changes;
  batch.put.push(row);
  const from = isWhole ? 0 : (joined?.number ?? row.number);
  if (from < row.number) batch.remove.push({ entry: row.entry, from, below: row.number });
  return () => {
    entry.nextNumber++;
    if (isWhole) Object.assign(entry, { wholeSize: row.text.length, changeRows: [], earlierChanges: 0 });
    else changeRows.splice(left, changeRows.length, { before, number: row.number, size, level });
  };
}

/**
 * Finds out which of the latest rows the new one is joined with. The first `left` rows stay as they are, and `level` is
 * that of the new row.
 */
function findRowsToJoin(changeRows: ChangeRow[]) {
  let left = changeRows.length;
  let level = 0;
  while (changeRows[left - rowsToJoin + 1]?.level === level) {
    left -= rowsToJoin - 1;
    level++;
  }
  return { left, level };
}
