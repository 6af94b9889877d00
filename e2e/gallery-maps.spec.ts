import { expect, type Page, type Route, test } from '@playwright/test';

test('the picture of a run shows its path, its ends and the town around', async ({ page }) => {
  await page.goto('/#/maps');
  await page.getByText('Draw', { exact: true }).click();
  await expect(page.getByTestId('picture').locator('img')).toBeAttached({ timeout: 30_000 });
  const colors = await readColors(page);
  const [start, end, river, street] = ['17,171,81', '216,82,67', '195,220,241', '255,255,255'];
  expect(colors).toEqual(expect.arrayContaining([start, end, river, street]));
});

test('without internet, a drawing is shown instead of the map, which comes as soon as there is internet', async ({
  page,
}) => {
  const faults: string[] = [];
  page.on('pageerror', ({ message }) => faults.push(message));
  await page.route('**/map/style.json', (route) => route.abort());
  await page.goto('/#/maps');
  const placeholders = page.getByRole('main').locator('svg[viewBox="0 0 390 520"]');
  await expect(placeholders).toHaveCount(3);
  await page.getByText('Draw', { exact: true }).click();
  await expect(page.getByText(/^TypeError/)).toBeVisible();

  await page.unroute('**/map/style.json');
  await page.evaluate(() => dispatchEvent(new Event('online')));
  // One of the three maps on the page has nothing to show. There, the drawing stays.
  await expect(placeholders).toHaveCount(1);
  expect(faults).toEqual([]);
});

for (const [missing, address] of [
  ['streets', '**/map/*/*/*'],
  ['the list of all streets', '**/map/list.json'],
] as const) {
  test(`if ${missing} couldn’t be loaded, the maps ask again when there is internet`, async ({ page }) => {
    let list = {};
    await page.route('**/map/style.json', async (route) => {
      const response = await route.fetch();
      const { sources, ...style } = await response.json();
      list = { tilejson: '3.0.0', ...sources.town };
      const town = { type: 'vector', url: new URL('list.json', response.url()).href };
      await route.fulfill({ json: { ...style, sources: { town } } });
    });
    await page.route('**/map/list.json', (route) => route.fulfill({ json: list }));
    const fail = (route: Route) => route.abort();
    await page.route(address, fail);
    const failure = page.waitForEvent('requestfailed');
    await page.goto('/#/maps');
    const failed = (await failure).url();
    // Until all maps on the page have asked in vain.
    await page.waitForTimeout(2000);
    await page.unroute(address, fail);
    const arrival = page.waitForResponse(failed);
    await page.evaluate(() => dispatchEvent(new Event('online')));
    await arrival;
  });
}

test('after all maps were closed, the next one can be drawn without loading the map’s program again', async ({
  page,
}) => {
  const draw = async () => {
    await page.goto('/#/maps');
    await page.getByText('Draw', { exact: true }).click();
    await expect(page.getByTestId('picture').locator('img')).toBeAttached();
  };
  await draw();
  await page.route('**/*.mjs', (route) => route.abort());
  await page.goto('/#/');
  await expect(page.getByText('Draw', { exact: true })).toHaveCount(0);
  await draw();
});

/** The colours that cover more than a hundred pixels of the drawn picture. */
function readColors(page: Page) {
  return page
    .getByTestId('picture')
    .locator('img')
    .evaluate(async (picture: HTMLImageElement) => {
      await picture.decode();
      const canvas = document.createElement('canvas');
      canvas.width = picture.naturalWidth;
      canvas.height = picture.naturalHeight;
      const pen = canvas.getContext('2d');
      pen?.drawImage(picture, 0, 0);
      const { data = [] } = pen?.getImageData(0, 0, canvas.width, canvas.height) ?? {};
      const counts = new Map<string, number>();
      for (let place = 0; place < data.length; place += 4) {
        const color = data.slice(place, place + 3).join();
        counts.set(color, (counts.get(color) ?? 0) + 1);
      }
      return [...counts].filter(([, count]) => count > 100).map(([color]) => color);
    });
}
