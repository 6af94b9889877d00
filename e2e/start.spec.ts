import { expect, test } from '@playwright/test';

test('the app opens, and keeps a phone’s width in a wide window', async ({ page }) => {
  await page.setViewportSize({ width: 1400, height: 900 });
  await page.goto('/');
  await expect(page.getByRole('img', { name: 'Tarvo' })).toBeVisible();
  const frame = await page.locator('#root').boundingBox();
  expect(frame).toMatchObject({ x: 485, width: 430 });
});

test('the app goes on storing after the browser has closed its database', async ({ context, page }) => {
  await page.goto('/');
  await expect(page.getByTestId('input_emailField')).toBeVisible();
  const browser = await context.newCDPSession(page);
  const { origin } = new URL(page.url());
  await browser.send('Storage.clearDataForOrigin', { origin, storageTypes: 'indexeddb' });
  await page.getByTestId('input_emailField').fill(`${crypto.randomUUID()}@example.com`);
  await page.getByTestId('button_continue').click();
  await page.getByRole('button', { name: 'Running for men' }).click();
  const question = page.getByRole('heading', { name: 'Have you done any running in the last 6 months?' });
  await expect(question).toBeVisible();
  await page.goto('/');
  await expect(question).toBeVisible();
});
