import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import * as phone from '../../test/sqlite';
import type { Row, Storage } from './storage.types';

vi.doMock('expo-sqlite', () => phone);
vi.doMock('expo-file-system/legacy', () => phone);
const { disk } = phone;

/** Another start of the app on the same phone. */
async function start(): Promise<Storage> {
  vi.resetModules();
  const nativeModule = './storage.ts';
  return (await import(nativeModule)).storage;
}

const rowOf = (entry: string, number: number, text = `{"it's":"${number}"}`): Row => ({
  entry,
  number,
  text,
});
const numbersOf = async (storage: Storage, entry: string) =>
  (await storage.read(entry)).map(({ number }) => number);

beforeEach(() => disk.replace());
afterEach(() => vi.restoreAllMocks());

it('writes each batch on a phone as a whole, even if others are written at the same moment', async () => {
  const storage = await start();
  await storage.write({ put: [rowOf('run', 2), rowOf('run', 0), rowOf('run', 1)], remove: [] });
  expect(await storage.read('run')).toEqual([0, 1, 2].map((number) => rowOf('run', number)));

  await Promise.all([
    storage.write({ put: [rowOf('run', 3)], remove: [{ entry: 'run', from: 1, below: 3 }] }),
    storage.write({ put: [rowOf('visitor', 0)], remove: [] }),
    storage.write({ put: [rowOf('visitor', 1)], remove: [{ entry: 'visitor', below: 1 }] }),
  ]);
  expect([await numbersOf(storage, 'run'), await numbersOf(storage, 'visitor')]).toEqual([[0, 3], [1]]);
});

it('reads and writes the table of earlier versions', async () => {
  const database = await phone.openDatabaseAsync('tarvo.db');
  await database.execAsync(`
    CREATE TABLE rows (entry TEXT NOT NULL, number INTEGER NOT NULL, text TEXT NOT NULL, PRIMARY KEY (entry, number))
    WITHOUT ROWID; INSERT INTO rows VALUES ('run', 0, 'old')
  `);
  await database.closeAsync();
  const storage = await start();
  await storage.write({ put: [rowOf('run', 1, 'new')], remove: [] });
  expect(await (await start()).read('run')).toEqual([rowOf('run', 0, 'old'), rowOf('run', 1, 'new')]);
});

it('doesn’t take a busy file for a damaged one', async () => {
  await (await start()).write({ put: [rowOf('run', 0)], remove: [] });
  const open = phone.openDatabaseAsync;
  vi.spyOn(phone, 'openDatabaseAsync').mockImplementationOnce(async (name) => ({
    ...(await open(name)),
    execAsync: () => Promise.reject(new Error('Error code 5: database is locked')),
  }));
  const storage = await start();
  await storage.read('run').catch(() => {});
  expect(await numbersOf(storage, 'run')).toEqual([0]);
  expect(disk.files.size).toBe(2);
});

it('leaves no file open after a start on a full phone, and goes on once there is room again', async () => {
  const open = phone.openDatabaseAsync;
  const isFull = () => Promise.reject(new Error('database or disk is full'));
  let left = 0;
  const opening = vi.spyOn(phone, 'openDatabaseAsync').mockImplementation(async (name) => {
    left += 1;
    const database = await open(name);
    const closeAsync = () => {
      left -= 1;
      return database.closeAsync();
    };
    return { ...database, execAsync: isFull, closeAsync };
  });
  const storage = await start();
  for (const text of ['a', 'b', 'c']) {
    await expect(storage.write({ put: [rowOf('run', 0, text)], remove: [] })).rejects.toThrow('full');
  }
  expect(left).toBe(0);
  opening.mockRestore();
  await storage.write({ put: [rowOf('run', 0)], remove: [] });
  expect(await numbersOf(storage, 'run')).toEqual([0]);
});

it('leaves nothing of removed rows in any file', async () => {
  const storage = await start();
  const texts = ['', ' and more'.repeat(500)].map((rest) => `ada@example.org${rest}`);
  await storage.write({ put: texts.map((text, number) => rowOf('user', number, text)), remove: [] });
  const isWritten = () =>
    Array.from(disk.files.values()).some(({ data, size }) =>
      Buffer.from(data, 0, size).includes('ada@example.org'),
    );
  expect(isWritten()).toBe(true);
  await storage.write({ put: [rowOf('user', 0, 'nobody')], remove: [{ entry: 'user', below: 2 }] });
  await storage.forgetDamaged();
  expect(isWritten()).toBe(false);
  expect(await storage.read('user')).toEqual([rowOf('user', 0, 'nobody')]);
});

describe('a damaged file', () => {
  const page = 4096;
  const path = '/data/SQLite/tarvo.db';
  const bytesOf = (name: string) => new Uint8Array(disk.files.get(name)?.data ?? new ArrayBuffer());
  const length = 40;
  const rowsOf = (entry: string) =>
    Array.from({ length }, (_, number) => rowOf(entry, number, `${entry} `.repeat(60)));

  beforeEach(async () => {
    await (await start()).write({ put: [...rowsOf('run'), ...rowsOf('user')], remove: [] });
    const database = await phone.openDatabaseAsync('tarvo.db');
    await database.execAsync('PRAGMA wal_checkpoint(TRUNCATE)');
    disk.files.delete(`${path}-wal`);
  });

  const zeroPageWith = (text: string) => {
    const place = Buffer.from(bytesOf(path)).lastIndexOf(text);
    bytesOf(path).fill(0, place - (place % page), place);
  };

  it.each([
    ['of another kind', 0, () => bytesOf(path).set(new TextEncoder().encode('<html>'.repeat(20)))],
    ['cut off', 0, () => Object.assign(disk.files.get(path) ?? {}, { size: 3 * page })],
    ['overwritten in the rows of the run', length / 2, () => zeroPageWith('run run')],
    ['overwritten in other rows', length, () => zeroPageWith('user user')],
  ])(
    'that is %s is set aside, and the next one goes on with what is left',
    async (_kind, atLeast, damage) => {
      damage();
      const damaged = bytesOf(path).slice();
      const second = await start();
      await second.read('user');
      const left = await numbersOf(second, 'run');
      expect(left.length).toBeGreaterThanOrEqual(atLeast);
      expect(left).toEqual(Array.from(left, (_, index) => index));
      await second.write({ put: [rowOf('new', 0)], remove: [] });
      const third = await start();
      expect([await numbersOf(third, 'run'), await numbersOf(third, 'new')]).toEqual([left, [0]]);
      expect(Buffer.compare(bytesOf(path), damaged)).toBe(0);

      await third.forgetDamaged();
      expect(disk.files.has(path)).toBe(false);
      expect(await numbersOf(await start(), 'new')).toEqual([0]);
    },
  );

  it('that is found in the middle of a run makes the app write everything anew', async () => {
    const storage = await start();
    await storage.read('run');
    zeroPageWith('user user');
    const { StorageBegunAnew } = await import('./StorageBegunAnew');
    const batch = { put: [rowOf('new', 0)], remove: [{ entry: 'user', below: length }] };
    await expect(storage.write(batch)).rejects.toBeInstanceOf(StorageBegunAnew);
    expect(await numbersOf(storage, 'new')).toEqual([]);
    await storage.write(batch);
    expect([await numbersOf(storage, 'run'), await numbersOf(storage, 'new')]).toMatchObject({
      0: { length },
      1: [0],
    });
  });

  it('costs no run, even if the phone goes off while the next file is being made', async () => {
    zeroPageWith('user user');
    const moments: ReturnType<typeof disk.copy>[] = [];
    disk.beforeChange = () => moments.push(disk.copy());
    await (await start()).read('user');
    expect(moments.length).toBeGreaterThan(10);
    for (const moment of moments) {
      disk.replace(moment);
      const storage = await start();
      await storage.read('user');
      expect(await numbersOf(storage, 'run')).toHaveLength(length);
    }
  });
});
