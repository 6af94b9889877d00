import { expect, test } from '@playwright/test';

test('the app opens, and keeps a phone’s width in a wide window', async ({ page }) => {
  await page.setViewportSize({ width: 1400, height: 900 });
  await page.goto('/');
  await expect(page.getByRole('img', { name: 'Tarvo' })).toBeVisible();
  const frame = await page.locator('#root').boundingBox();
  expect(frame).toMatchObject({ x: 485, width: 430 });
});
