import { expect, type Page, test } from '@playwright/test';
import { openSignedIn } from './signIn';

/** Chooses how the first run will be, and opens its preview. */
async function chooseFirstRun(page: Page) {
  await page.getByRole('button', { name: 'Your first run' }).click();
  await page.getByRole('button', { name: 'Walk, 10 min' }).click();
  await page.getByText('20 minutes').click();
}

test('a first run of 20 minutes can be started without the location', async ({ context, page }) => {
  await context.grantPermissions(['notifications']);
  await openSignedIn(page);
  const dismiss = page.getByRole('button', { name: 'Dismiss' });
  await dismiss.click();
  await chooseFirstRun(page);
  await expect(page.getByRole('heading', { name: 'Your first walk' }).first()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Walking, 20 min' })).toBeVisible();
  // There is no warm-up, because the guide speaks from the start.
  await expect(page.getByText('Warm-up')).toBeHidden();
  // Double presses count as one.
  await page.getByRole('button', { name: 'Start workout' }).dblclick();
  await page.getByRole('button', { name: 'Got it' }).dblclick();
  await dismiss.click();
  await expect(page.getByText('Go!')).toBeVisible();
  await expect(page.getByText(/^19:\d\d$/)).toBeVisible();
});

test('the first run can be outdoors, although the treadmill was chosen on the tab', async ({
  context,
  page,
}) => {
  await context.grantPermissions(['notifications']);
  await openSignedIn(page);
  const dismiss = page.getByRole('button', { name: 'Dismiss' });
  await dismiss.click();
  await page.getByRole('button', { name: /^Outdoor/ }).click();
  await expect(page.getByRole('button', { name: /^Indoor/ })).toBeVisible();
  await expect(page.getByText('Map disabled')).toBeVisible();
  await chooseFirstRun(page);
  await expectMode(page, 'Indoor');
  await page.getByRole('radio', { name: 'Outdoor' }).click();
  await expectMode(page, 'Outdoor');
  await page.getByRole('button', { name: 'Start workout' }).click();
  await page.getByRole('button', { name: 'Got it' }).click();
  // Only a run outdoors needs the location, and asks for it.
  await expect(dismiss).toBeVisible();
});

test('a free run asks again for the location that was dismissed before, and starts without it', async ({
  context,
  page,
}) => {
  await context.grantPermissions(['notifications']);
  // With seven training days, there is a workout today, whatever day it is.
  await openSignedIn(page, '/', { hasRun: true, answers: { weekday: [1, 2, 3, 4, 5, 6, 7] } });
  const dismiss = page.getByRole('button', { name: 'Dismiss' });
  await dismiss.click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.getByTestId('button_startFreeRun').click();
  await dismiss.click();
  await expect(page.getByText('Go!')).toBeVisible();
});

/** Checks where the next run will be: the mode is marked, and the knob lies under its name. */
async function expectMode(page: Page, name: string) {
  const mode = page.getByRole('radio', { name });
  await expect(mode).toBeChecked();
  const knob = page.getByRole('radiogroup').locator('> :first-child');
  await expect(async () => {
    expect((await knob.boundingBox())?.x).toBe((await mode.boundingBox())?.x);
  }).toPass();
}
