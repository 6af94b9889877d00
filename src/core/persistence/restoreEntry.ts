import { storage } from '@/platform/storage';
import type { Row } from '@/platform/storage.types';
import { applyChange, type Change, isRecord, type Plain } from './changes';
import { type Entry, entryName, everyNumber, rowOf, setAsideName } from './entry';
import { fits } from './mergeStored';
import { tryPatiently } from './tryPatiently';

/** The app's own records are a tenth as deep. Whoever walks through one that never ends is stopped by it. */
const mostLevels = 100;
const longList = 1000;

/** Reads the entry's state. What can't be one is set aside, and the app goes on with what could be read. */
export async function restoreEntry(entry: Entry, current: object) {
  const rows = await tryPatiently(() => storage.read(entryName(entry.key)));
  if (!rows) {
    entry.unreadable = true;
    return;
  }
  const { state, isWhole } = readState(rows, current);
  goOnFrom(entry, rows, state);
  if (!isWhole) await setAside(entry, rows);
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
      return { entry, rows, ...readState(rows, Object(entry.compared)) };
    }),
  );
  if (late.some(({ entry, state, isWhole }) => !isWhole || holdsMore(state, entry.compared))) return;
  for (const { entry, rows, state } of late) {
    goOnFrom(entry, rows, state);
    entry.unreadable = false;
  }
}

/** Whether there are items or records in a state where the other has none. */
const holdsMore = (state: Plain = {}, other: unknown) =>
  Object.entries(state).some(([field, value]) => countInside(value) > countInside(Object(other)[field]));

const countInside = (value: unknown) =>
  typeof value === 'object' && value !== null ? Object.keys(value).length : 0;

function goOnFrom(entry: Entry, rows: Row[], state?: Plain) {
  entry.stored = state;
  entry.nextNumber = (rows.at(-1)?.number ?? -1) + 1;
  measure(entry, rows);
}

function measure(entry: Entry, [whole, ...changes]: Row[]) {
  entry.wholeSize = whole?.text.length ?? 0;
  entry.earlierChanges = changes.reduce((size, { text }) => size + text.length, 0);
}

/** Keeps the rows for whoever wants to look at them, and leaves the entry with the state that it has by now. */
export async function setAside(entry: Entry, rows: Row[]) {
  const aside = rows.map((row) => ({ ...row, entry: setAsideName(entry.key) }));
  const whole = entry.stored ? [rowOf(entry, JSON.stringify({ state: entry.stored }))] : [];
  const remove = [
    { entry: setAsideName(entry.key), below: everyNumber },
    { entry: entryName(entry.key), below: entry.nextNumber },
  ];
  const isDone = await tryPatiently(async () => {
    await storage.write({ remove, put: [...aside, ...whole] });
    return true;
  });
  if (!isDone) {
    entry.unreadable = true;
    return;
  }
  entry.nextNumber += whole.length;
  measure(entry, whole);
}

interface ReadState {
  state?: Plain;
  /** Nothing of the rows had to be left out. */
  isWhole: boolean;
}

function readState(rows: Row[], current: object): ReadState {
  const read = parseRows(rows);
  try {
    if (!read.state || !fits(current, read.state)) throw new Error('Not a state of this slice');
    freezeLongLists(read.state);
    return read;
  } catch {
    return { isWhole: rows.length === 0 };
  }
}

/** The state up to the first row that can't be read; a row counts as a whole or not at all. */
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

/** The store takes a frozen list for done, which spares a start the thousands of points of a run. */
function freezeLongLists(value: unknown, levels = mostLevels) {
  if (typeof value !== 'object' || value === null) return;
  if (levels === 0) throw new Error('Nested without end');
  if (Array.isArray(value) && value.length > longList) Object.freeze(value);
  else for (const inner of Object.values(value)) freezeLongLists(inner, levels - 1);
}
