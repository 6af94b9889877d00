import {
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  truncateSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { openStore } from './openStore';

let folder = '';
let file = '';
let lines: string[] = [];
const open = () => openStore(file, (line) => lines.push(line));

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'backend-'));
  file = join(folder, 'deep', 'data.json');
  lines = [];
});
afterEach(() => rmSync(folder, { recursive: true }));

it('after a restart, the rows are there in their order', async () => {
  const store = open();
  const runs = store.table<{ metres: number }>('runs');
  runs.set('b', { metres: 1 });
  runs.set('a/"1"', { metres: 2 });
  runs.set('gone', { metres: 3 });
  runs.delete('gone');
  await store.saved();
  expect(open().table('runs').entries()).toEqual([
    ['b', { metres: 1 }],
    ['a/"1"', { metres: 2 }],
  ]);
});

it('each caller waits until its own change is in the file', async () => {
  const store = open();
  const rows = store.table<number>('rows');
  await Promise.all(
    Array.from({ length: 20 }, async (_, index) => {
      await new Promise((resolve) => setTimeout(resolve, index % 5));
      rows.set(`row${index}`, index);
      await store.saved();
      expect(readFileSync(file, 'utf8')).toContain(`["rows","row${index}",${index}]`);
    }),
  );
});

it('a failed write is reported, and the next one saves what is missing', async () => {
  const store = open();
  const rows = store.table<number>('rows');
  rows.set('first', 1);
  await store.saved();
  rmSync(join(folder, 'deep'), { recursive: true });
  rows.set('second', 2);
  await expect(store.saved()).rejects.toThrow('ENOENT');
  open();
  await store.saved();
  expect(open().table('rows').all()).toEqual([1, 2]);
});

it('a small change adds a short line to the file, and does not write the long run in it again', async () => {
  const store = open();
  store.table('runPoints').set('ann/1', 'point '.repeat(100_000));
  await store.saved();
  const before = statSync(file);
  store.table('clients').set('ann', { name: 'Ann' });
  await store.saved();
  const after = statSync(file);
  expect(after.ino).toBe(before.ino);
  expect(after.size - before.size).toBeLessThan(100);
});

it('a kill during a write loses that change alone, and nothing that was saved before', async () => {
  const store = open();
  store.table('clients').set('a', { name: 'Ann' });
  await store.saved();
  // One request changes both rows. Either both are kept, or none.
  store.table('clients').set('a', { name: 'Anna' });
  store.table('runs').set('a/1', { metres: 5000 });
  await store.saved();
  truncateSync(file, statSync(file).size - 4);
  const next = open();
  expect([next.table('clients').all(), next.table('runs').all()]).toEqual([[{ name: 'Ann' }], []]);
  next.table('clients').set('b', {});
  await next.saved();
  expect(open().table('clients').all()).toEqual([{ name: 'Ann' }, {}]);
  expect(lines).toEqual([]);
});

it.each([
  ['damaged', '[["clients","a",{"name":"Ann"}]]\n[["clients","b",{"na\n[["clients","c",{}]]\n'],
  ['of another form', '{"version":2,"rows":[]}'],
])('a data file that is %s is renamed, not written over', async (_, text) => {
  open();
  writeFileSync(file, text);
  const store = open();
  expect(store.table('clients').all()).toEqual([]);
  store.table('clients').set('b', {});
  await store.saved();
  const aside = readdirSync(join(folder, 'deep')).find((name) => name.includes('damaged')) ?? '';
  expect(readFileSync(join(folder, 'deep', aside), 'utf8')).toBe(text);
  expect(lines).toHaveLength(1);
});

it('whoever changes a row that they got does not change the store', () => {
  const rows = open().table<{ days: number[] }>('rows');
  rows.set('a', { days: [1] });
  rows.get('a')?.days.push(2);
  expect(rows.get('a')).toEqual({ days: [1] });
});

it('a client is removed from every table and from the file, and nobody else is', async () => {
  const store = open();
  for (const key of ['ann', 'ann/1', 'anna', 'anna/1']) {
    store.table('clients').set(key, key);
    store.table('runs').set(key, key);
    await store.saved();
  }
  store.forget('ann');
  expect(store.table('clients').all()).toEqual(['anna', 'anna/1']);
  expect(store.table('runs').all('anna')).toEqual(['anna', 'anna/1']);
  await store.saved();
  expect(readFileSync(file, 'utf8')).not.toContain('"ann"');
});
