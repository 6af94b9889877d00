import { expect, test } from '@playwright/test';

test('an icon that doesn’t exist in a colour leaves an empty space of its size', async ({ page }) => {
  await page.goto('/#/icons');
  const place = page.getByTestId('emptyPlace').locator('> div');
  await expect(place).toHaveCSS('width', '24px');
  await expect(place).toHaveCSS('height', '24px');
  await expect(place.locator('svg')).toHaveCount(0);
});

test('every picture is drawn, and a screen reader only hears of the one with a label', async ({ page }) => {
  const faults: string[] = [];
  page.on('console', (message) => message.type() === 'error' && faults.push(message.text()));
  page.on('pageerror', (error) => faults.push(error.message));

  await page.goto('/#/images');
  await expect(page.getByTestId('AppleWatchSideGraphic').locator('svg')).toBeVisible();
  await page.waitForLoadState('networkidle');
  const empty = await page
    .locator('[data-testid][aria-hidden]')
    .evaluateAll((pictures) =>
      pictures
        .filter((picture) => !picture.querySelector('svg > *'))
        .map((picture) => picture.getAttribute('data-testid')),
    );
  expect(empty).toEqual([]);
  await expect(page.getByRole('img')).toHaveCount(1);
  await expect(page.getByRole('img', { name: 'A woman runs through a park' })).toBeVisible();
  expect(faults).toEqual([]);
});

test('a picture that cannot be loaded keeps its place, and is drawn once the connection is back', async ({
  page,
}) => {
  const faults: string[] = [];
  page.on('pageerror', (error) => faults.push(error.message));
  await page.route('**/LandingGraphic-*.js', (route) => route.abort());
  await page.goto('/#/images');
  const landing = page.getByTestId('LandingGraphic');
  await expect(page.getByTestId('TarvoLogo').locator('svg')).toBeVisible();
  await expect(landing.locator('svg')).toHaveCount(0);
  expect((await landing.boundingBox())?.height).toBeGreaterThan(200);

  await page.unroute('**/LandingGraphic-*.js');
  await page.evaluate(() => {
    location.hash = '#/icons';
  });
  await expect(page.getByTestId('emptyPlace')).toBeAttached();
  await page.evaluate(() => {
    location.hash = '#/images';
  });
  await expect(landing.locator('svg')).toBeVisible();
  expect(faults).toEqual([]);
});
