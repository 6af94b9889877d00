import type { Batch } from '@/platform/storage.types';
import { type Change, changesBetween, type Plain } from './changes';
import { type Entry, rowOf, type Step } from './entry';

const rowsToJoin = 32;
/** An entry below this size is not worth writing whole for its changes. */
const smallestWhole = 64_000;

/**
 * Adds the entry's new row to the batch; gives what to remember once the batch has landed.
 *
 * So that a start has little to read, every so many rows of changes are joined to one, which is shorter than all
 * of them, and so many of these again. When the changes outweigh the whole, it is written anew.
 */
export function addRow(entry: Entry, kept: Plain, latest: Change[], batch: Batch) {
  const { steps, stored, forgets, isOutdated } = entry;
  const { left, level } = findRowsToJoin(steps);
  const joined = steps[left];
  const before = joined?.before ?? stored ?? {};
  const changes = rowOf(entry, JSON.stringify({ changes: joined ? changesBetween(before, kept) : latest }));
  const size = changes.text.length;
  const allChanges = steps.slice(0, left).reduce((sum, step) => sum + step.size, entry.earlierChanges + size);
  const isWhole = !stored || forgets || isOutdated || allChanges > Math.max(smallestWhole, entry.wholeSize);

  const row = isWhole ? rowOf(entry, JSON.stringify({ state: kept })) : changes;
  batch.put.push(row);
  const from = isWhole ? 0 : (joined?.number ?? row.number);
  if (from < row.number) batch.remove.push({ entry: row.entry, from, below: row.number });
  return () => {
    entry.nextNumber++;
    if (isWhole) Object.assign(entry, { wholeSize: row.text.length, steps: [], earlierChanges: 0 });
    else steps.splice(left, steps.length, { before, number: row.number, size, level });
  };
}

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
