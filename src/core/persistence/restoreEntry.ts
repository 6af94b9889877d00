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
  entry.stored = state;
  entry.nextNumber = (rows.at(-1)?.number ?? -1) + 1;
  if (isWhole) measure(entry, rows);
  else await setAside(entry, rows);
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
