import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';

const read = (path: string) => readFileSync(new URL(path, import.meta.url), 'utf8');

/** Line starts that declare something; any other word at a line's start is a statement that runs. */
const runsByItself = /^(?!(?:import|export|const|let|function|async|class|type|interface)\b)\w/m;

it('what the phone’s modules do by themselves is done from the start', () => {
  const active = readdirSync(new URL('../platform', import.meta.url))
    .filter((file) => /\.tsx?$/.test(file))
    .filter((file) => !/\.(test|types)\./.test(file) && runsByItself.test(read(`../platform/${file}`)))
    .map((file) => file.split('.')[0]);
  const imported = Array.from(
    read('main.tsx').matchAll(/^import '@\/platform\/(\w+)'/gm),
    ([, name]) => name,
  );
  expect(active).not.toEqual([]);
  expect(imported).toEqual(expect.arrayContaining(active));
});
