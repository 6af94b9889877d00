import { readFileSync } from 'node:fs';
import { expect, test } from '@playwright/test';
import { findFaults } from './findFaults';

const index = readFileSync(`${__dirname}/../gallery/pages/index.ts`, 'utf8');
const families = [...index.matchAll(/\w+ as (\w+)/g)].map(([, family = '']) => family);

test('no page of the gallery is left out', async ({ page }) => {
  await page.goto('/');
  const links = page.getByRole('button');
  await links.first().waitFor();
  expect((await links.allTextContents()).sort()).toEqual([...families].sort());
});

for (const family of families) {
  test(`${family}: people who don’t see the screen can use it`, async ({ page }) => {
    await page.goto(`/#/${family}`);
    await page.getByRole('main').locator('*').first().waitFor();
    // A colour that is just changing may be hard to read for a moment, so this is tried again.
    await expect(async () => expect(await findFaults(page)).toEqual([])).toPass({ timeout: 40_000 });
  });
}
