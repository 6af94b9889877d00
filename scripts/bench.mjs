// Prints all measures, a line for each, and fails if one exceeds its bound. Let the machine do nothing else meanwhile:
// some of the measures are times.
import { existsSync, readFileSync, rmSync } from 'node:fs';
import { build, built, runProgram } from './build.mjs';
import { findBrowser, installPackages } from './setUp.mjs';

installPackages();
const browser = findBrowser();
console.log('Building the pages to measure…');
await build('app');
await build('empty', { page: 'bench/emptyApp.tsx' });
await build('seed', { page: 'bench/seed.tsx' });
await build('gallery', { page: 'gallery/main.tsx' });

const measuresFile = built('measures.jsonl');
rmSync(measuresFile, { force: true });
await runProgram('vitest', ['run', '--config', 'bench/vitest.config.mts'], {
  MEASURES_FILE: measuresFile,
  CHROMIUM_PATH: browser,
}).catch((output) => {
  console.error(output);
  process.exitCode = 1;
});

const lines = existsSync(measuresFile) ? readFileSync(measuresFile, 'utf8').trim().split('\n') : [];
for (const { name, ratio, bound, figures } of lines.map((line) => JSON.parse(line))) {
  const isWithin = ratio <= bound;
  if (!isWithin) process.exitCode = 1;
  console.log(`${isWithin ? '✓' : '✗'} ${name}: ${ratio.toPrecision(3)} (at most ${bound}; ${figures})`);
}
