import { expect, type Page, test } from '@playwright/test';
import { openSignedIn } from './signIn';

/** Nobody presses the same button twice within half a second and means it. */
async function press(page: Page, name: string | RegExp) {
  await page.getByRole('button', { name }).click();
  await page.waitForTimeout(500);
}

test('the set-up of the watch is left from any page, or walked to its end', async ({ page }) => {
  await openSignedIn(page, '/Client/Settings/Devices/MyDevices');
  const isAt = (heading: string) => expect(page.getByRole('heading', { name: heading })).toBeInViewport();

  await press(page, /^Apple Watch/);
  await isAt('Welcome to Tarvo for Apple Watch');
  await press(page, 'Set up later');
  await isAt('Devices');

  await press(page, /^Apple Watch/);
  await press(page, 'Get started');
  await isAt('Set up');
  await expect(page.getByRole('button', { name: 'Set up later' })).toBeHidden();
  await press(page, 'Back');
  await isAt('Welcome to Tarvo for Apple Watch');
  await press(page, 'Get started');
  await press(page, 'Cancel');
  await isAt('Devices');

  await press(page, /^Apple Watch/);
  await press(page, 'Get started');
  await press(page, 'Finish');
  await isAt('Setup completed');
  await press(page, 'Done');
  await isAt('Devices');
});
