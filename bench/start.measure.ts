import { mkdtemp, rm } from 'node:fs/promises';
import type { Server } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type BrowserContext, chromium } from '@playwright/test';
import { it } from 'vitest';
import { built } from '../scripts/build.mjs';
import { serveFolder } from '../scripts/serveFolder.mjs';
import { median, report } from './measures';

const starts = 41;
/**
 * The first starts aren't counted, because they fill the browser's caches. A browser only caches the compiled code of a
 * page that stays open for a while, so these stay open for `firstStay` milliseconds.
 */
const firstStarts = 4;
const firstStay = 3000;
const launch = { executablePath: process.env.CHROMIUM_PATH, viewport: { width: 390, height: 844 } };
const firstScreen = { app: '[data-testid="input_emailField"]', empty: '[data-testid="first-screen"]' };

/**
 * Milliseconds from opening the page until it has the wanted element. The page reports that by itself: asking it again
 * and again would slow it down.
 */
async function start(context: BrowserContext, address: string, selector: string, stay: number) {
  const page = await context.newPage();
  await page.addInitScript((wanted) => {
    const observer = new MutationObserver(() => {
      if (!document.querySelector(wanted)) return;
      observer.disconnect();
      console.log(`first screen ${performance.now()}`);
    });
    observer.observe(document, { childList: true, subtree: true });
  }, selector);
  const reached = page.waitForEvent('console', (message) => message.text().startsWith('first screen'));
  await page.goto(address);
  const milliseconds = Number((await reached).text().split(' ').at(-1));
  await page.waitForTimeout(stay);
  await page.close();
  return milliseconds;
}

/**
 * The median of the ratios between two starts that followed each other. If the machine is busy for a while, both take
 * longer, and their ratio stays the same.
 */
const medianRatio = (times: number[], others: number[]) =>
  median(times.map((time, turn) => time / (others[turn] ?? Number.NaN)));

it('measures how long the app takes to start, with much and with nothing stored, and an empty app', async () => {
  // Each of the three has a browser of its own. In a shared one, they would push each other out of its caches.
  const folders = await Promise.all([1, 2, 3].map(() => mkdtemp(join(tmpdir(), 'tarvo-bench-'))));
  const browsers = await Promise.all(
    folders.map((folder) => chromium.launchPersistentContext(folder, launch)),
  );
  const [full, fresh, plain] = browsers;
  if (!full || !fresh || !plain) throw new Error('Chromium did not start');
  // Browsers keep the storage of each address apart, so the page that fills it is served at the app's later address.
  const address = 'http://localhost:4021';
  const seeding: Server = await serveFolder(built('seed'), 4021);
  const seed = await full.newPage();
  await seed.goto(address);
  await seed.waitForFunction(() => document.title === 'seeded', undefined, { timeout: 120_000 });
  await seed.close();
  seeding.closeAllConnections();
  await new Promise((resolve) => seeding.close(resolve));

  const servers: Server[] = [await serveFolder(built('app'), 4021), await serveFolder(built('empty'), 4022)];
  const times = { full: [] as number[], fresh: [] as number[], empty: [] as number[] };
  for (let turn = 0; turn < firstStarts + starts; turn++) {
    const stay = turn < firstStarts ? firstStay : 0;
    const withMuch = await start(full, address, firstScreen.app, stay);
    const withNothing = await start(fresh, address, firstScreen.app, stay);
    const empty = await start(plain, 'http://localhost:4022', firstScreen.empty, stay);
    if (turn < firstStarts) continue;
    times.full.push(withMuch);
    times.fresh.push(withNothing);
    times.empty.push(empty);
  }
  await Promise.all(browsers.map((browser) => browser.close()));
  for (const server of servers) server.close();
  await Promise.all(folders.map((folder) => rm(folder, { recursive: true, force: true })));

  const milliseconds = (values: number[]) => `${median(values).toFixed(0)} ms`;
  report({
    name: 'start with four hours of run and a full history stored ÷ with an empty store',
    ratio: medianRatio(times.full, times.fresh),
    bound: 1.2,
    figures: `${milliseconds(times.full)} ÷ ${milliseconds(times.fresh)}, medians of ${starts}`,
  });
  report({
    name: 'start of the app ÷ start of an empty Expo app',
    ratio: medianRatio(times.fresh, times.empty),
    bound: 3,
    figures: `${milliseconds(times.fresh)} ÷ ${milliseconds(times.empty)}, medians of ${starts}`,
  });
});
