import { build } from 'esbuild';
import { root } from './setUp.mjs';

/**
 * Finds the tests that import one of the changed files, directly or through others. vitest can do that, too, but
 * compiles everything first, which takes longer than running the tests.
 */
export async function findTests(tests, changed) {
  const { metafile } = await build({
    absWorkingDir: root,
    entryPoints: tests,
    bundle: true,
    metafile: true,
    write: false,
    outdir: 'nowhere',
    format: 'esm',
    splitting: true,
    packages: 'external',
    alias: { '@zuroruride/ru-duzav': './packages/ru-duzav/src' },
    resolveExtensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.mjs', '.js', '.json'],
    // Some of these files only exist after the app was built.
    external: ['*.bin', '*.html', '*.mp4', '*.png', '*.wasm'],
    logLevel: 'silent',
  });
  const importers = new Map();
  for (const [importer, { imports }] of Object.entries(metafile.inputs)) {
    for (const { path } of imports) importers.set(path, [...(importers.get(path) ?? []), importer]);
  }
  const reached = new Set();
  const waiting = changed.flatMap(withOriginal);
  for (let file = waiting.pop(); file; file = waiting.pop()) {
    if (reached.has(file)) continue;
    reached.add(file);
    waiting.push(...(importers.get(file) ?? []));
  }
  return tests.filter((test) => reached.has(test));
}

/**
 * Code that imports "platform/network" gets the file for phones, the one for browsers, or in a test that of
 * `test/phone`. The imports only name one of them, so a change to any of them counts as a change to all.
 */
function withOriginal(file) {
  const name = /^(?:test\/phone|src\/platform)\/(\w+)/.exec(file)?.[1];
  return name
    ? [file, ...['.web.ts', '.web.tsx', '.ts', '.tsx'].map((end) => `src/platform/${name}${end}`)]
    : [file];
}
