import { expect, type Page, test } from '@playwright/test';
import { lookElsewhere } from './lookElsewhere';
import { press } from './press';
import { openSignedIn } from './signIn';

/*
 * Chromium without a window refuses each permission as soon as it is asked. `grantPermissions` and `clearPermissions`
 * also reach a page that is open, as if a person changed the permission in the address bar.
 */

const permissions = '/Client/Settings/Permissions';
const location = (page: Page) => page.getByTestId('button_toggleLocation');

/** Reads why the app needs the location, and agrees. Then the browser asks. */
async function agreeToLocation(page: Page) {
  await location(page).click();
  await press(page, 'Allow location tracking');
  await expect(page.getByText('We’ll need to track your location.')).toBeHidden();
}

test('whoever has refused the location is told where the browser allows it', async ({ page }) => {
  await openSignedIn(page, permissions);
  await expect(location(page)).toHaveText(/Off/);
  await agreeToLocation(page);
  await agreeToLocation(page);
  await expect(page.getByText(/in the site settings/)).toBeVisible();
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

test('a yes isn’t asked for again if the browser keeps it until the page is left, and goes on saying “prompt”', async ({
  context,
  page,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 52.5, longitude: 13.4 });
  await page.addInitScript(() => {
    const state = Object.assign(new EventTarget(), { state: 'prompt' });
    Object.assign(Permissions.prototype, { query: async () => state });
  });
  await openSignedIn(page, permissions);
  await agreeToLocation(page);
  await expect(location(page)).toHaveText(/While using/);
  // The app then reads all permissions again.
  await lookElsewhere(page);
  await page.waitForTimeout(500);
  await expect(location(page)).toHaveText(/While using/);
  await page.reload();
  await expect(location(page)).toHaveText(/Off/);
});

test('the app can be used even if the browser never shows its question about notifications', async ({
  page,
}) => {
  await page.addInitScript(() => {
    Notification.requestPermission = () => new Promise(() => {});
  });
  // On the Run tab, there would be a question about the location as well.
  await openSignedIn(page, '/Client/Home/PlanTab');
  await page.getByRole('button', { name: 'Enable notifications' }).click();
  await page.getByRole('button', { name: 'Dismiss' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.getByRole('tab', { name: 'Me' }).click();
  await expect(page).toHaveURL(/MeTab/);
});

test('notifications that the browser allows can only be switched off in its settings', async ({
  context,
  page,
}) => {
  await openSignedIn(page, '/Client/Settings');
  await press(page, 'Notifications');
  const notifications = page.getByRole('switch', { name: 'Notifications' });
  await expect(notifications).not.toBeChecked();
  await context.grantPermissions(['notifications']);
  await expect(notifications).toBeChecked();
  await notifications.click();
  await expect(page.getByRole('alert').getByText('Change permissions in the site settings')).toBeVisible();
  await expect(notifications).toBeChecked();
  await context.clearPermissions();
  await expect(notifications).not.toBeChecked();
});
