// This runs before anything is installed, so it is plain JavaScript that needs nothing but Node.js.
import { execFileSync, spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync, readFileSync } from 'node:fs';
import { createServer } from 'node:net';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));
const inRoot = (path) => join(root, path);

/** What Node.js runs for each program. To start one by its name, Windows would need a shell. */
export const programs = {
  biome: ['node_modules/@biomejs/biome/bin/biome'],
  expo: ['node_modules/expo/bin/cli'],
  playwright: ['node_modules/@playwright/test/cli.js'],
  tsc: ['node_modules/typescript/bin/tsc'],
  tsx: ['--import', 'tsx'],
  vitest: ['node_modules/vitest/vitest.mjs'],
};

/** Prints a sentence that says what to do, and ends the program. */
export function giveUp(sentence) {
  console.error(sentence);
  process.exit(1);
}

/** Installs the packages unless those of the present lock file are there. */
export function installPackages() {
  const { engines } = JSON.parse(readFileSync(inRoot('package.json'), 'utf8'));
  const [oldest] = /[\d.]+/.exec(engines.node);
  if (process.versions.node.localeCompare(oldest, 'en', { numeric: true }) < 0) {
    giveUp(`Tarvo needs Node.js ${oldest} or newer, and this is ${process.version}.`);
  }
  if (hasPackages()) return;
  console.log('Installing packages: this takes a minute or two…');
  // NODE_ENV or the developer's settings for npm could leave out packages that the app needs.
  const options = ['--include=dev', '--no-legacy-peer-deps', '--no-audit', '--no-fund', '--loglevel=error'];
  // Ctrl+C reaches npm, too. Until npm has tidied up, another installation would get in its way.
  const wait = () => {};
  process.on('SIGINT', wait);
  const { status, signal } = spawnSync('npm', ['ci', ...options], {
    cwd: root,
    // npm only shows its progress in a terminal if both of its outputs lead there.
    stdio: ['ignore', 'inherit', 'inherit'],
    shell: process.platform === 'win32',
  });
  process.off('SIGINT', wait);
  if (signal) process.kill(process.pid, signal);
  if (status !== 0) giveUp('The packages could not be installed; npm says above why.');
}

/**
 * Whether npm has installed all that it always installs, in the versions of the present lock file. At the end of each
 * installation, it notes what is there. The other packages depend on the machine and on npm's settings.
 */
function hasPackages() {
  const note = inRoot('node_modules/.package-lock.json');
  if (!existsSync(note)) return false;
  const [wanted, installed] = [inRoot('package-lock.json'), note].map(
    (path) => JSON.parse(readFileSync(path, 'utf8')).packages,
  );
  return Object.entries(wanted).every(
    ([path, { version, optional, peer }]) =>
      path === '' ||
      optional ||
      peer ||
      (installed[path]?.version === version && existsSync(inRoot(`${path}/package.json`))),
  );
}

export async function checkPortIsFree(port, purpose) {
  // On a Mac, two programs can have the same port: one on all addresses, and another one on 127.0.0.1. So both are
  // tried.
  if (!(await canListen({ port, host: '127.0.0.1' })) || !(await canListen({ port }))) {
    giveUp(
      `Port ${port}, for the ${purpose}, is in use: stop what runs there, or set ${purpose.toUpperCase()}_PORT.`,
    );
  }
}

function canListen(address) {
  return new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(address, () => probe.close(() => resolve(true)));
  });
}

const browserNames = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

function browserOnPath() {
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of browserNames) {
      try {
        accessSync(join(folder, name), constants.X_OK);
        return join(folder, name);
      } catch {}
    }
  }
  return undefined;
}

/** Finds a Chromium for the tests. If there is none, it installs the system's, or else the one of the test runner. */
export function findBrowser() {
  const found = process.env.CHROMIUM_PATH || browserOnPath();
  if (found) return found;
  console.log('Installing Chromium for the tests…');
  const quiet = { cwd: root, stdio: 'ignore' };
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    spawnSync('apt-get', ['update'], quiet);
    spawnSync('apt-get', ['install', '-y', '--no-install-recommends', 'chromium'], quiet);
    const installed = browserOnPath();
    if (installed) return installed;
  }
  const { status } = spawnSync(process.execPath, [...programs.playwright, 'install', 'chromium'], quiet);
  if (status === 0) {
    const where = "console.log(require('@playwright/test').chromium.executablePath())";
    return execFileSync(process.execPath, ['-e', where], { cwd: root, encoding: 'utf8' }).trim();
  }
  return giveUp(
    'No Chromium was found or could be installed: install one, or set CHROMIUM_PATH to its program.',
  );
}

/** The settings that .env.example marks "local": they point the app at the backend on this machine. */
export function localSettings(backendPort) {
  const paragraphs = readFileSync(inRoot('.env.example'), 'utf8').split('\n\n');
  const marked = paragraphs.filter((paragraph) => /^# local$/m.test(paragraph)).join('\n');
  return Object.fromEntries(
    Array.from(marked.matchAll(/^(\w+)=(.*)$/gm), ([, name, value]) => [
      name,
      value.replace(':4000', `:${backendPort}`),
    ]),
  );
}
