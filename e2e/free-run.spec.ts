import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type BrowserContext, chromium, expect, type Page, test } from '@playwright/test';
import { recordTrack } from '../test/recordedTrack';
import { countDrawings } from './countDrawings';
import { openSignedIn } from './signIn';
import { startChromium } from './startChromium';

const track = recordTrack(new Date());
/** The sum of all steps of the track. */
const kilometres = 0.497;

/** On the Run tab, in front of a phone that knows where it is, with the first run done. */
async function openRunTab(context: BrowserContext, page: Page) {
  await context.grantPermissions(['geolocation', 'notifications']);
  await openSignedIn(page, '/Shared/DevPanel');
  await page.getByTestId('button_markFRCompleted').click();
  await page.getByTestId('button_close').click();
  await page.getByTestId('button_startFreeRun').waitFor();
}

/** Runs the track ten times as fast as it was recorded. */
async function run(context: BrowserContext, page: Page) {
  const phone = await context.newCDPSession(page);
  const start = Date.now();
  for (const { latitude, longitude, accuracy, day_time } of track) {
    const moment = start + (Date.parse(day_time) - Date.parse(track[0]?.day_time ?? '')) / 10;
    await page.waitForTimeout(Math.max(moment - Date.now(), 0));
    await phone.send('Emulation.setGeolocationOverride', { latitude, longitude, accuracy });
  }
}

test('a free run is counted in, measured, paused, locked, stopped and saved', async ({ context, page }) => {
  test.setTimeout(120_000);
  const readDrawings = await countDrawings(page);
  await openRunTab(context, page);
  await page.getByTestId('button_startFreeRun').click();
  await expect(page.getByText('Go!')).toBeVisible();
  const time = page.getByTestId('metric_time');
  await expect(time).toHaveText('00:00:01Time');
  await readDrawings('metric_time');
  await expect(time).toHaveText('00:00:04Time');
  const { inside, outside } = await readDrawings('metric_time');
  expect([inside > 0, outside]).toEqual([true, 0]);

  await run(context, page);
  const distance = page.getByTestId('metric_distance');
  await page.waitForTimeout(500);
  const measured = Number.parseFloat(await distance.innerText());
  expect(Math.abs(measured / kilometres - 1)).toBeLessThan(0.02);

  await page.getByTestId('button_lock').click({ delay: 700 });
  await expect(page.getByText('Screen locked')).toBeVisible();
  await page.getByRole('button', { name: 'Tap & hold to unlock run screen' }).click();
  await expect(page.getByRole('alert')).toHaveText('Tap & hold to unlock run screen');
  await page.getByTestId('button_pauseRun').click({ delay: 700 });
  await expect(time).toHaveText(/00:00:3\d/, { timeout: 15_000 });

  await page.goBack();
  await expect(page.getByText('Paused')).toBeVisible();
  const paused = await time.innerText();
  await page.waitForTimeout(1500);
  expect(await time.innerText()).toBe(paused);
  await page.getByRole('button', { name: 'End workout' }).click();
  await page.getByTestId('button_continue').click();
  await page.getByTestId('button_saveRun').click();
  // The summary is left only for a run that the server has.
  await expect(page).not.toHaveURL(/RunSummary/);
});

/** What the running page shows. */
async function readFigures(page: Page) {
  const [hours = 0, minutes = 0, seconds = 0] = (await page.getByTestId('metric_time').innerText())
    .split(':')
    .map((part) => Number.parseInt(part, 10));
  const distance = Number.parseFloat(await page.getByTestId('metric_distance').innerText());
  return { time: hours * 3600 + minutes * 60 + seconds, distance };
}

test('a free run comes back whole, however the browser is killed', async ({ baseURL, launchOptions }) => {
  test.setTimeout(240_000);
  const app = String(baseURL);
  const profile = await mkdtemp(join(tmpdir(), 'tarvo-run-'));
  const first = await chromium.launchPersistentContext(profile, { ...launchOptions, baseURL });
  await openRunTab(first, first.pages()[0] ?? (await first.newPage()));
  await first.close();

  let confirmed = { time: 0, distance: 0 };
  for (let life = 1; life <= 8; life++) {
    const { context, kill } = await startChromium(profile);
    const page = await context.newPage();
    await context.grantPermissions(['geolocation', 'notifications'], { origin: app });
    await page.goto(app);
    const start = life === 1 ? 'Free Run' : 'Resume workout';
    await page.getByRole('button', { name: start }).click();
    const isKilledInCountIn = life % 4 === 0;
    await page.waitForTimeout(isKilledInCountIn ? Math.random() * 2500 : 3200);
    if (!isKilledInCountIn) {
      const { time, distance } = await readFigures(page);
      expect(time).toBeGreaterThanOrEqual(confirmed.time);
      expect(time).toBeLessThan(confirmed.time + 3);
      expect(distance).toBeGreaterThanOrEqual(confirmed.distance);
      const end = run(context, page).catch(() => {});
      await page.waitForTimeout(1000 + Math.random() * 3000);
      if (life % 3 === 0) await page.getByTestId('button_pauseRun').click();
      confirmed = await readFigures(page);
      await page.waitForTimeout(100);
      await kill();
      await end;
    } else await kill();
  }
  expect(confirmed.distance).toBeGreaterThan(0.3);
  await rm(profile, { recursive: true, force: true });
});
