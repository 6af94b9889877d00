import { expect, type Page, test } from '@playwright/test';
import { rest } from './press';
import { openSignedIn } from './signIn';

test.use({ permissions: ['geolocation'] });

async function press(page: Page, name: string | RegExp) {
  await page.getByRole('button', { name }).click();
  await rest(page);
}

const isAt = (page: Page, heading: string) =>
  expect(page.getByRole('heading', { name: heading })).toBeInViewport();

test.beforeEach(async ({ page }) => {
  await openSignedIn(page, '/Client/Settings/Devices/MyDevices');
  await press(page, /^Apple Watch/);
  await isAt(page, 'Welcome to Tarvo for Apple Watch');
});

test('the setup of the watch can be left from any page', async ({ page }) => {
  await press(page, 'Set up later');
  await isAt(page, 'Devices');

  await press(page, /^Apple Watch/);
  await press(page, 'Get started');
  await isAt(page, 'Set up');
  await expect(page.getByRole('button', { name: 'Set up later' })).toBeHidden();
  await press(page, 'Back');
  await isAt(page, 'Welcome to Tarvo for Apple Watch');
  await press(page, 'Get started');
  await press(page, 'Cancel');
  await isAt(page, 'Devices');
});

test('a watch that has been set up counts as connected', async ({ page }) => {
  await press(page, 'Get started');
  await press(page, 'Finish');
  await isAt(page, 'Setup completed');
  await press(page, 'Done');
  await isAt(page, 'Devices');
  await expect(page.getByText('Connected')).toBeVisible();
});
