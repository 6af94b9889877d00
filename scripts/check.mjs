// The quick checks for a developer: types, format, lint, texts, and the tests of what changed.
import { execFileSync, spawnSync } from 'node:child_process';
import { runProgram } from './build.mjs';
import { installPackages, root } from './setUp.mjs';

installPackages();
// Loaded only now: it needs a package that may just have been installed.
const { findTests } = await import('./findTests.mjs');

const listFiles = (...args) =>
  execFileSync('git', args, { cwd: root, encoding: 'utf8' }).split('\n').filter(Boolean);
const listNew = (...paths) => listFiles('ls-files', '--others', '--exclude-standard', ...paths);

const findings = await Promise.all([
  checkTypes().then((errors) => errors || checkLogic()),
  report('biome', 'check', '--error-on-warnings'),
  report('tsx', 'scripts/checkCatalogues.ts'),
]);
for (const finding of findings.filter(Boolean)) console.error(finding);
console.log(findings.some(Boolean) ? 'Something is wrong: see above.' : 'All is well.');
process.exitCode = findings.some(Boolean) ? 1 : 0;

/** Most errors are the same on all platforms. */
async function checkTypes() {
  const projects = ['tsconfig.json', 'tsconfig.android.json', 'tsconfig.ios.json'];
  const outputs = await Promise.all(
    projects.map((project) => report('tsc', '--pretty', 'false', '-p', project)),
  );
  return [...new Set(outputs.flatMap((output) => output.split('\n')))].join('\n').trim();
}

async function checkLogic() {
  if (spawnSync('git', ['log', '-0'], { cwd: root, stdio: 'inherit' }).status !== 0) {
    console.log('So no tests run: only git knows what has changed.');
    return '';
  }
  const changed = [...listFiles('diff', 'HEAD', '--name-only', '--relative'), ...listNew()]
    // Texts have a check of their own. Nearly every test reads some, so a changed comma would run them all.
    .filter((path) => !path.startsWith('src/locales/'));
  const everyTest = ['*.test.ts', '*.test.tsx'];
  const deleted = listFiles('ls-files', '--deleted', ...everyTest);
  const tests = [...listFiles('ls-files', ...everyTest), ...listNew(...everyTest)].filter(
    (test) => !deleted.includes(test),
  );
  // A new version of a package can change anything.
  const concerned = changed.includes('package-lock.json') ? tests : await findTests(tests, changed);
  return concerned.length > 0 ? report('vitest', 'run', '--reporter=dot', ...concerned) : '';
}

/** What the program has found: nothing, or its output. */
async function report(program, ...options) {
  return runProgram(program, options).then(
    () => '',
    (output) => String(output).trimEnd(),
  );
}
