import { expect, type Page, test } from '@playwright/test';
import { openSignedIn } from './signIn';

/*
 * Chromium without a window refuses at once when it is asked. Giving a permission, and taking it back, reaches a
 * page that is open, as when a person does it beside the address.
 */

const permissions = '/Client/Settings/Permissions';
const location = (page: Page) => page.getByTestId('button_toggleLocation');

test('the location is asked for behind its explanation, and its refusal leads to the browser’s own settings', async ({
  page,
}) => {
  await openSignedIn(page, permissions);
  await expect(location(page)).toHaveText(/Off/);
  await location(page).click();
  await page.getByRole('button', { name: 'Allow location tracking' }).click();
  await expect(page.getByText('We’ll need to track your location.')).toBeHidden();

  await location(page).click();
  await page.getByRole('button', { name: 'Allow location tracking' }).click();
  await expect(page.getByText(/in the site settings/)).toBeVisible();
  await expect(page.getByText('We’ll need to track your location.')).toBeHidden();
  await expect(location(page)).toHaveText(/Off/);
});

test('the app follows a permission that is given and taken back while it runs', async ({ context, page }) => {
  await context.grantPermissions(['geolocation']);
  await openSignedIn(page, permissions);
  await expect(location(page)).toHaveText(/While using/);
  await context.clearPermissions();
  await expect(location(page)).toHaveText(/Off/);
  await context.grantPermissions(['geolocation']);
  await expect(location(page)).toHaveText(/While using/);
});

test('a browser that keeps its question back keeps nobody from the app', async ({ page }) => {
  await page.addInitScript(() => {
    Notification.requestPermission = () => new Promise(() => {});
  });
  // The Run tab would ask for the location, too.
  await openSignedIn(page, '/Client/Home/PlanTab');
  await page.getByRole('button', { name: 'Enable notifications' }).click();
  await page.getByRole('button', { name: 'Dismiss' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.getByRole('tab', { name: 'Me' }).click();
  await expect(page).toHaveURL(/MeTab/);
});

test('notifications are switched on by asking, and off in the browser', async ({ context, page }) => {
  await openSignedIn(page, '/Client/Settings/Notifications');
  const notifications = page.getByRole('switch', { name: 'Notifications' });
  await expect(notifications).not.toBeChecked();
  await context.grantPermissions(['notifications']);
  await expect(notifications).toBeChecked();
  await notifications.click();
  await expect(page.getByText(/in the site settings/)).toBeVisible();
  await expect(notifications).toBeChecked();
  await context.clearPermissions();
  await expect(notifications).not.toBeChecked();
});
