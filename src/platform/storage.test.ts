import { expect, it, vi } from 'vitest';
import type { Storage } from './storage.types';

vi.mock('expo-sqlite', () => import('../../test/sqlite'));

const nativeModule = './storage.ts';
const { storage }: { storage: Storage } = await import(nativeModule);

const numbersOf = async (entry: string) => (await storage.read(entry)).map(({ number }) => number);

it('replaces rows on a phone in one piece, whoever else writes at the same moment', async () => {
  const rowOf = (entry: string, number: number) => ({ entry, number, text: `{"it's":"${number}"}` });
  await storage.write({ put: [rowOf('run', 2), rowOf('run', 0), rowOf('run', 1)], remove: [] });
  expect(await storage.read('run')).toEqual([0, 1, 2].map((number) => rowOf('run', number)));

  await Promise.all([
    storage.write({ put: [rowOf('run', 3)], remove: [{ entry: 'run', from: 1, below: 3 }] }),
    storage.write({ put: [rowOf('visitor', 0)], remove: [] }),
    storage.write({ put: [rowOf('visitor', 1)], remove: [{ entry: 'visitor', below: 1 }] }),
  ]);
  expect([await numbersOf('run'), await numbersOf('visitor')]).toEqual([[0, 3], [1]]);
});
