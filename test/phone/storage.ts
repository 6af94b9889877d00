import type { Batch, Row, Storage } from '../../src/platform/storage.types';

/** Storage in memory. A test can let it fail or be slow, as a real one sometimes does. */
export const phoneStorage = {
  rows: [] as Row[],
  bytesWritten: 0,
  refusesReads: (_entry: string): boolean => false,
  refusesWrites: false,
  /** Awaited before each answer. */
  delay: async () => {},

  reset(rows: Row[] = []) {
    phoneStorage.rows = rows;
    phoneStorage.bytesWritten = 0;
    phoneStorage.refusesReads = () => false;
    phoneStorage.refusesWrites = false;
    phoneStorage.delay = async () => {};
  },
};

export const storage: Storage = {
  async read(entry) {
    await phoneStorage.delay();
    if (phoneStorage.refusesReads(entry)) throw new Error('The storage does not answer');
    return phoneStorage.rows.filter((row) => row.entry === entry).sort((a, b) => a.number - b.number);
  },

  async write({ put, remove }) {
    await phoneStorage.delay();
    if (phoneStorage.refusesWrites) throw new Error('The storage is full');
    if (remove.length > 0) phoneStorage.rows = phoneStorage.rows.filter(isKept(remove));
    phoneStorage.rows.push(...put);
    for (const { text } of put) phoneStorage.bytesWritten += text.length;
  },

  async forgetDamaged() {},

  isTakenOver: () => false,
};

const isKept = (removed: Batch['remove']) => (row: Row) =>
  !removed.some(
    ({ entry, from = 0, below }) => entry === row.entry && row.number >= from && row.number < below,
  );
