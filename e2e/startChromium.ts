import { spawn } from 'node:child_process';
import { type BrowserContext, chromium } from '@playwright/test';

/**
 * Starts a browser that can be killed like an app on a phone. Its profile stays, so the next browser finds what was
 * stored.
 */
export async function startChromium(
  profile: string,
): Promise<{ context: BrowserContext; kill(): Promise<void> }> {
  const program = process.env.CHROMIUM_PATH ?? '/usr/bin/chromium';
  const flags = ['--headless=new', '--remote-debugging-port=0', '--no-first-run', '--disable-gpu'];
  const quiet = ['--disable-background-networking', '--disable-component-update', '--disable-sync'];
  // On a Mac, Chromium would ask for the password of the keychain.
  const onMac = ['--use-mock-keychain'];
  const asRoot = process.getuid?.() === 0 ? ['--no-sandbox'] : [];
  const browser = spawn(
    program,
    [...flags, ...quiet, ...onMac, ...asRoot, `--user-data-dir=${profile}`, 'about:blank'],
    {
      detached: true,
      stdio: ['ignore', 'ignore', 'pipe'],
    },
  );
  // Kills the whole group of processes: those that write the storage are children of the browser's process.
  const kill = () => void (browser.pid && process.kill(-browser.pid, 'SIGKILL'));
  // A test that fails doesn't get to its own `kill`. Playwright then ends the process in which it ran.
  process.once('exit', kill);
  const gone = new Promise<void>((resolve) => browser.once('exit', () => resolve()));
  gone.then(() => process.off('exit', kill));
  const address = await new Promise<string>((resolve, reject) => {
    let output = '';
    browser.stderr.on('data', (chunk) => {
      output += chunk;
      const [, found] = /DevTools listening on (ws:\S+)/.exec(output) ?? [];
      if (found) resolve(found);
    });
    gone.then(() => reject(new Error(`Chromium did not start:\n${output}`)));
  });
  const connection = await chromium.connectOverCDP(address);
  const [context] = connection.contexts();
  if (!context) throw new Error('Chromium has no window');
  return {
    context,
    async kill() {
      kill();
      await gone;
    },
  };
}
