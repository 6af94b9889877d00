import { storage } from '@/platform/storage';
import type { Batch, Row } from '@/platform/storage.types';
import { applyChange, type Change, isRecord, type Plain } from './changes';
import { damagedName, type Entry, entryName, everyNumber, rowOf } from './entry';
import { fits } from './mergeStored';
import { tryPatiently } from './tryPatiently';

/** The app's own records are a tenth as deep. Whoever walks through one that never ends is stopped by it. */
const mostLevels = 100;
const longList = 1000;

/** Reads the entry's state. What can't be one is moved out of the way, and the app goes on with what could be read. */
export async function restoreEntry(entry: Entry, current: object) {
  const rows = await tryPatiently(() => storage.read(entryName(entry.key)));
  if (!rows) {
    entry.unreadable = true;
    return;
  }
  const read = readState(entry, rows, current);
  goOnFrom(entry, rows, read);
  if (read.isWhole) return;
  const name = damagedName(entry.key);
  const damaged = rows.map((row) => ({ ...row, entry: name }));
  const batch = { remove: [{ entry: name, below: everyNumber }], put: damaged };
  entry.unreadable = !(await rewrite([{ entry, state: read.state }], batch));
}

/**
 * Reads what storage refused at the start; fails while it still does. These entries are kept from now on unless they
 * hold something that the app began without, such as an interrupted run. It is all of them or none: a run stored in
 * part would be mixed with the one before.
 */
export async function readLate(entries: Entry[]) {
  const late = await Promise.all(
    entries.map(async (entry) => {
      const rows = await storage.read(entryName(entry.key));
      return { entry, rows, read: readState(entry, rows, Object(entry.compared)) };
    }),
  );
  if (late.some(({ entry, read }) => !read.isWhole || holdsMore(read.state, entry.compared))) return;
  for (const { entry, rows, read } of late) {
    goOnFrom(entry, rows, read);
    entry.unreadable = false;
  }
}

/** Whether a state has items, records or a yes where the other has none. */
export const holdsMore = (state: Plain = {}, other: unknown) =>
  Object.entries(state).some(([field, value]) => countInside(value) > countInside(Object(other)[field]));

function countInside(value: unknown) {
  if (typeof value === 'object' && value !== null) return Object.keys(value).length;
  return value === true ? 1 : 0;
}

function goOnFrom(entry: Entry, rows: Row[], { state, isOutdated }: ReadState) {
  entry.stored = state;
  entry.isOutdated = isOutdated;
  entry.nextNumber = (rows.at(-1)?.number ?? -1) + 1;
  measure(entry, rows);
}

function measure(entry: Entry, [whole, ...changes]: Row[]) {
  entry.wholeSize = whole?.text.length ?? 0;
  entry.earlierChanges = changes.reduce((size, { text }) => size + text.length, 0);
}

/**
 * Puts these states in the place of whatever the entries hold, in one piece with the rest of the batch. Gives false when
 * storage refuses: then all is as it was.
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
    Object.assign(entry, { stored: state, isOutdated: false, nextNumber: entry.nextNumber + rows.length });
    measure(entry, rows);
  }
  return true;
}

interface ReadState {
  state?: Plain;
  /** Nothing of the rows had to be left out. */
  isWhole: boolean;
  /** The rows have the form of an earlier version. */
  isOutdated: boolean;
}

export function readState({ modernise }: Entry, rows: Row[], current: object): ReadState {
  const { state, isWhole } = parseRows(rows);
  try {
    if (!state || !fits(current, state)) throw new Error('Not a state of this slice');
    freezeLongLists(state);
    const modern = modernise?.(state) ?? state;
    return { state: modern, isWhole, isOutdated: modern !== state };
  } catch {
    return { isWhole: rows.length === 0, isOutdated: false };
  }
}

/** The state up to the first row that can't be read; a row counts as a whole or not at all. */
function parseRows(rows: Row[]): Omit<ReadState, 'isOutdated'> {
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

/** The store takes a frozen list for done, which spares a start the thousands of points of a run. */
function freezeLongLists(value: unknown, levels = mostLevels) {
  if (typeof value !== 'object' || value === null) return;
  if (levels === 0) throw new Error('Nested without end');
  if (Array.isArray(value) && value.length > longList) Object.freeze(value);
  else for (const inner of Object.values(value)) freezeLongLists(inner, levels - 1);
}
