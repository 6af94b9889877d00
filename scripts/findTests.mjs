import { build } from 'esbuild';
import { root } from './setUp.mjs';

/**
 * The tests that reach one of the files through their imports. vitest finds the same, but compiles everything first,
 * which takes longer than running them.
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
    // Some of them are made by the build of the app.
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

/** A stand-in of the phone takes the place of a module that the code imports by its own name, as its twins do. */
function withOriginal(file) {
  const name = /^(?:test\/phone|src\/platform)\/(\w+)/.exec(file)?.[1];
  return name
    ? [file, ...['.web.ts', '.web.tsx', '.ts', '.tsx'].map((end) => `src/platform/${name}${end}`)]
    : [file];
}
