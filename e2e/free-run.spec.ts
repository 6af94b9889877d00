import { type BrowserContext, expect, type Page, test } from '@playwright/test';
import { recordTrack } from '../test/recordedTrack';
import { countDrawings } from './countDrawings';
import { openSignedIn } from './signIn';

const track = recordTrack(new Date());
/** The sum of all steps of the track. */
const kilometres = 0.471;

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
  await run(context, page);
  const distance = page.getByTestId('metric_distance');
  await expect(distance).toHaveText(/^0\.4/);
  const measured = Number.parseFloat(await distance.innerText());
  expect(Math.abs(measured / kilometres - 1)).toBeLessThan(0.02);

  // Standing still, until the live pace has run out.
  await page.waitForTimeout(8000);
  await readDrawings('metric_time');
  await page.waitForTimeout(3000);
  const { inside, outside } = await readDrawings('metric_time');
  expect([inside > 0, outside]).toEqual([true, 0]);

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
  await expect(page.getByTestId('button_startFreeRun')).toBeVisible();
});
