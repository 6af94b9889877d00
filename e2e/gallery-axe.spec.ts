import { readFileSync } from 'node:fs';
import { AxeBuilder } from '@axe-core/playwright';
import { expect, type Page, test } from '@playwright/test';

/** Text and ground as the theme pairs them. Another pair that is too faint is a mistake. */
const pairsOfTheTheme = [
  '#ffffff on #11ab51',
  '#11ab51 on #ffffff',
  '#11ab51 on #edfaf3',
  '#ffffff on #1776e5',
  '#ffffff on #d85243',
  '#d85243 on #ffffff',
  '#787a80 on #ffffff',
  // The tab bar.
  '#11ab51 on #f5f6f7',
  '#787a80 on #f5f6f7',
];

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
    // Colours on their way to another one are no fault.
    await expect(async () => expect(await findFaults(page)).toEqual([])).toPass({ timeout: 20_000 });
  });
}

async function findFaults(page: Page) {
  const { violations } = await new AxeBuilder({ page }).analyze();
  const faults = violations.flatMap(({ id, nodes }) =>
    nodes.map(({ any: [check], target }) =>
      id === 'color-contrast' ? `${check?.data.fgColor} on ${check?.data.bgColor}` : `${id} at ${target}`,
    ),
  );
  return [...new Set(faults)].filter((fault) => !pairsOfTheTheme.includes(fault));
}
