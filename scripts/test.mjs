// Every check of the project. `.ci/run` runs the same.
import { readdirSync } from 'node:fs';
import { build, built, runProgram } from './build.mjs';
import { findBrowser, installPackages, localSettings } from './setUp.mjs';

installPackages();
const browser = findBrowser();
const backendPort = 4010;

async function checkPhones() {
  await build('phones', { platforms: ['android', 'ios'], backendPort });
  for (const platform of ['android', 'ios']) {
    const [bundle] = readdirSync(`${built('phones')}/_expo/static/js/${platform}`);
    if (!bundle?.endsWith('.hbc')) throw `The bundle for ${platform} is not Hermes bytecode: ${bundle}`;
  }
}

async function checkScreens() {
  await build('app', { backendPort });
  await build('gallery', { page: 'gallery/main.tsx', backendPort });
  await build('recorder', { page: 'e2e/pages/recorder.tsx', backendPort });
  return runProgram('playwright', ['test'], {
    ...localSettings(backendPort),
    CHROMIUM_PATH: browser,
    BACKEND_PORT: String(backendPort),
  });
}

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
