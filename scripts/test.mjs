// Every check of the project. `.ci/run` runs the same.
import { execFile } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { promisify } from 'node:util';
import { build, built, runProgram } from './build.mjs';
import { checkScreens } from './screens.mjs';
import { installPackages, root } from './setUp.mjs';

installPackages();

/**
 * Checks the builds for phones without a phone. The phones' own compiler has to accept them, and Node.js has to reach
 * the first screen with them.
 */
async function checkPhones() {
  await build('phones', { platforms: ['android', 'ios'], bytecode: false });
  const system = { linux: 'linux64', darwin: 'osx', win32: 'win64' }[process.platform];
  const compiler = `node_modules/hermes-compiler/hermesc/${system}-bin/hermesc`;
  for (const platform of ['android', 'ios']) {
    const folder = `${built('phones')}/_expo/static/js/${platform}`;
    const [file] = readdirSync(folder);
    await execute(compiler, ['-w', '-emit-binary', '-out', `${folder}.hbc`, `${folder}/${file}`]);
    await execute(process.execPath, ['scripts/startPhone.mjs', `${folder}/${file}`]);
  }
}

const execute = (program, args) =>
  promisify(execFile)(program, args, { cwd: root }).catch(({ stderr }) => Promise.reject(stderr));

/** The lanes run side by side, the checks of a lane one after the other. */
const lanes = [
  [
    ['types in the browser', () => runProgram('tsc', ['-p', 'tsconfig.json'])],
    ['types on Android', () => runProgram('tsc', ['-p', 'tsconfig.android.json'])],
    ['types on iOS', () => runProgram('tsc', ['-p', 'tsconfig.ios.json'])],
    ['format and lint', () => runProgram('biome', ['check', '--error-on-warnings'])],
    ['texts', () => runProgram('tsx', ['scripts/checkCatalogues.ts'])],
    ['logic', () => runProgram('vitest', ['run'])],
    ['native projects', () => runProgram('tsx', ['scripts/checkNativeProjects.ts'])],
    ['phones', checkPhones],
  ],
  [['screens', checkScreens]],
];

let passed = 0;
let failed = 0;
const countOf = (output, word) =>
  Number(new RegExp(`^\\s*(?:Tests\\s.*?)?(\\d+) ${word}\\b`, 'm').exec(output)?.[1] ?? 0);

async function check([name, run]) {
  const start = Date.now();
  const seconds = () => `${((Date.now() - start) / 1000).toFixed(1)} s`;
  try {
    const output = (await run()) ?? '';
    passed += Math.max(1, countOf(output, 'passed'));
    console.log(`✓ ${name} (${seconds()})`);
    // A test that only passes at the second try counts as passed. It is still printed, because it may have found a
    // fault that only shows now and then.
    const unsteady = /^ +\d+ flaky\n((?: {4}.*\n?)+)/m.exec(output)?.[1];
    if (unsteady) console.log(`  needed a second try:\n${unsteady.trimEnd()}`);
  } catch (output) {
    passed += countOf(String(output), 'passed');
    failed += Math.max(1, countOf(String(output), 'failed'));
    console.log(`✗ ${name} (${seconds()})\n${String(output).trimEnd()}\n`);
  }
}

await Promise.all(
  lanes.map(async (lane) => {
    for (const each of lane) await check(each);
  }),
);
console.log(`${passed} passed, ${failed} failed`);
process.exitCode = failed > 0 ? 1 : 0;
