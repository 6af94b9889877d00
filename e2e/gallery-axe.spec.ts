import { AxeBuilder } from '@axe-core/playwright';
import { expect, test } from '@playwright/test';

test('x', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button').first().waitFor();
  const families = await page.getByRole('button').allInnerTexts();
  for (const family of families) {
    await page.goto(`/#/${family}`);
    await page.waitForTimeout(800);
    const { violations } = await new AxeBuilder({ page }).analyze();
    for (const v of violations) console.log(family, v.id, v.nodes.length, v.nodes.slice(0, 6).map((n) => n.any[0]?.data?.fgColor ? `${n.any[0].data.fgColor} on ${n.any[0].data.bgColor}` : n.html.slice(0, 200) + n.failureSummary).join('\n   '));
  }
  expect(1).toBe(1);
});
