import { storage } from '@/platform/storage';
import type { Batch, Row } from '@/platform/storage.types';
import { readField } from '@/utils/readField';
import { applyChange, type Change, isRecord, type Plain } from './changes';
import { damagedName, type Entry, entryName, everyNumber, rowOf } from './entry';
import { fits } from './mergeStored';
import { tryPatiently } from './tryPatiently';

/**
 * How many records may lie inside each other in a stored state. The app's own have a tenth of that. Thousands, as in a
 * damaged row, would overflow the stack.
 */
const mostLevels = 100;
const longList = 1000;

/**
 * Reads the state of a slice. If one of its rows can't be read, all are moved to `damagedName`, and the app goes on
 * with the state up to that row.
 */
export async function restoreEntry(entry: Entry, current: object) {
  const rows = await tryPatiently(() => storage.read(entryName(entry.key)));
  if (!rows) {
    entry.unreadable = true;
    return;
  }
  const read = readState(rows, current);
  goOnFrom(entry, rows, read);
  if (read.isWhole) return;
  const name = damagedName(entry.key);
  const damaged = rows.map((row) => ({ ...row, entry: name }));
  const batch = { remove: [{ entry: name, below: everyNumber }], put: damaged };
  entry.unreadable = !(await rewrite([{ entry, state: read.state }], batch));
}

/**
 * Reads slices again that storage refused at the start. Fails if it still refuses. Their changes are stored from then
 * on, unless storage has something that the app started without, such as an interrupted run. If that is so for one of
 * them, none is stored: parts of the new run would be mixed with the old one.
 */
export async function readLate(entries: Entry[]) {
  const late = await Promise.all(
    entries.map(async (entry) => {
      const rows = await storage.read(entryName(entry.key));
      return { entry, rows, read: readState(rows, entry.compared ?? {}) };
    }),
  );
  if (late.some(({ entry, read }) => !read.isWhole || holdsMore(read.state, entry.compared))) return;
  for (const { entry, rows, read } of late) {
    goOnFrom(entry, rows, read);
    entry.unreadable = false;
  }
}

/**
 * Whether a field of `state` holds more than the same field of `other`: more items, more keys, or true instead of
 * false.
 */
export const holdsMore = (state: Plain = {}, other: unknown) =>
  Object.entries(state).some(([field, value]) => countInside(value) > countInside(readField(other, field)));

function countInside(value: unknown) {
  if (typeof value === 'object' && value !== null) return Object.keys(value).length;
  return value === true ? 1 : 0;
}

function goOnFrom(entry: Entry, rows: Row[], { state }: ReadState) {
  entry.stored = state;
  entry.nextNumber = (rows.at(-1)?.number ?? -1) + 1;
  measure(entry, rows);
}

function measure(entry: Entry, [whole, ...changes]: Row[]) {
  entry.wholeSize = whole?.text.length ?? 0;
  entry.earlierChanges = changes.reduce((size, { text }) => size + text.length, 0);
}

/**
 * Replaces all rows of these slices with their new states, in one write with the rest of the batch. Returns false if
 * storage refuses: then nothing has changed.
 */
export async function rewrite(changes: { entry: Entry; state?: Plain }[], { put, remove }: Batch) {
  const wholes = changes.map(({ entry, state }) => (state ? [rowOf(entry, JSON.stringify({ state }))] : []));
  const earlier = changes.map(({ entry }) => ({ entry: entryName(entry.key), below: entry.nextNumber }));
  const isDone = await tryPatiently(async () => {
    await storage.write({ remove: [...remove, ...earlier], put: [...put, ...wholes.flat()] });
    return true;
  });
  if (!isDone) return false;
  for (const [index, { entry, state }] of changes.entries()) {
    const rows = wholes[index] ?? [];
    Object.assign(entry, { stored: state, nextNumber: entry.nextNumber + rows.length });
    measure(entry, rows);
  }
  return true;
}

interface ReadState {
  state?: Plain;
  /** Whether every row could be read. */
  isWhole: boolean;
}

export function readState(rows: Row[], current: object): ReadState {
  const { state, isWhole } = parseRows(rows);
  try {
    if (!state || !fits(current, state)) throw new Error('Not a state of this slice');
    freezeLongLists(state);
    return { state, isWhole };
  } catch {
    return { isWhole: rows.length === 0 };
  }
}

/** The state up to the first row that can't be read. Of that row, not a single change is applied. */
function parseRows(rows: Row[]): ReadState {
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

/**
 * The store freezes whatever it gets, but skips a list that is frozen already. So it needn't go through the thousands
 * of points of a run at the start.
 */
function freezeLongLists(value: unknown, levels = mostLevels) {
  if (typeof value !== 'object' || value === null) return;
  if (levels === 0) throw new Error('Nested without end');
  if (Array.isArray(value) && value.length > longList) Object.freeze(value);
  else for (const inner of Object.values(value)) freezeLongLists(inner, levels - 1);
}
