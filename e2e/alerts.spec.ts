import { expect, type Locator, test } from '@playwright/test';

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

/** Playwright's own click would look for a way around what lies over it. */
const isUncovered = (button: Locator) =>
  button.evaluate((element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
  });
