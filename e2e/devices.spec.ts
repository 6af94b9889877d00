import { expect, type Page, test } from '@playwright/test';
import { rest } from './press';
import { openSignedIn } from './signIn';

test.use({ permissions: ['geolocation'] });

async function press(page: Page, name: string | RegExp) {
  await page.getByRole('button', { name }).click();
  await rest(page);
}

test('the setup of the watch can be left from any page, and finished', async ({ page }) => {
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
  await expect(page.getByText('Connected')).toBeVisible();
});
