import { expect, type Locator, test } from '@playwright/test';
import { openSignedIn } from './signIn';

test('what failed can be tried again at once, without closing the alert that says so', async ({ page }) => {
  await page.route('**/api/auth/init', (route) => route.fulfill({ status: 500, json: {} }));
  await page.goto('/');
  await page.getByLabel("What's your email?").fill(`${crypto.randomUUID()}@example.com`);
  const goOn = page.getByRole('button', { name: 'Continue', exact: true });
  await goOn.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await page.waitForTimeout(1000);
  expect(await isUncovered(page.getByRole('button', { name: 'Contact support' }))).toBe(true);
  expect(await isUncovered(goOn)).toBe(true);
  await page.unroute('**/api/auth/init');
  await goOn.click();
  await expect(page.getByRole('heading', { name: 'Welcome to the Tarvo family!' })).toBeVisible();
  await expect(page.getByRole('alert')).toBeHidden();
});

test('on the smallest phone, the runs to start make room for an alert', async ({ context, page }) => {
  await context.grantPermissions(['geolocation', 'notifications']);
  await page.setViewportSize({ width: 320, height: 568 });
  await openSignedIn(page, '/Client/Home/RunTab', { hasRun: true });
  const start = page.getByTestId('button_startFreeRun');
  await expect(start).toBeVisible();
  await page.route('**/api/plan/history*', (route) => route.fulfill({ status: 500, json: {} }));
  await page.getByRole('tab', { name: 'Me', exact: true }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await page.getByRole('tab', { name: 'Run', exact: true }).click();
  await expect.poll(() => isUncovered(start)).toBe(true);
});

/** Playwright's own click would look for a way around what lies over it. */
const isUncovered = (button: Locator) =>
  button.evaluate((element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
  });
