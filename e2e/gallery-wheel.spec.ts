import { expect, test } from '@playwright/test';

test.beforeEach(({ page }) => page.goto('/#/wheel'));

test('a wheel shows what is chosen, and chooses where it comes to rest', async ({ page }) => {
  const inches = page.getByRole('slider', { name: 'Inches' });
  await expect(inches).toHaveAttribute('aria-valuetext', '11');
  await expect(inches.getByText('11')).toBeInViewport();
  await inches.hover();
  await page.mouse.wheel(0, -100);
  await expect(inches).toHaveAttribute('aria-valuetext', '8');
  await expect(page.getByRole('slider', { name: 'Feet' })).toHaveAttribute('aria-valuetext', '5');
});

test('a press on a value chooses it', async ({ page }) => {
  const inches = page.getByRole('slider', { name: 'Inches' });
  await inches.getByText('9').click();
  await expect(inches).toHaveAttribute('aria-valuetext', '9');
});

test('the arrow keys turn a wheel, too, from nothing chosen to the last value', async ({ page }) => {
  const minutes = page.getByRole('slider', { name: 'Minutes' });
  await minutes.press('ArrowDown');
  await expect(minutes).toHaveAttribute('aria-valuetext', '0');
  await minutes.press('ArrowDown');
  await expect(minutes).toHaveAttribute('aria-valuetext', '1');
  await minutes.press('End');
  await expect(minutes.getByText('11')).toBeInViewport();
  await minutes.press('ArrowDown');
  await expect(minutes).toHaveAttribute('aria-valuetext', '11');
});
