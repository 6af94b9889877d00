// What a developer wants to know between two thoughts: types, format, lint, texts, and the tests of what changed.
import { runProgram } from './build.mjs';

const checks = [
  ['tsc', '-p', 'tsconfig.json'],
  ['tsc', '-p', 'tsconfig.android.json'],
  ['tsc', '-p', 'tsconfig.ios.json'],
  ['biome', 'check', '--error-on-warnings'],
  ['tsx', 'scripts/checkCatalogues.ts'],
  ['vitest', 'run', '--changed', '--passWithNoTests', '--reporter=dot'],
];

await Promise.all(
  checks.map(async ([program, ...options]) => {
    await runProgram(program, options).catch((output) => {
      console.error(String(output).trimEnd());
      process.exitCode = 1;
    });
  }),
);
console.log(process.exitCode ? 'Something is wrong: see above.' : 'All is well.');
