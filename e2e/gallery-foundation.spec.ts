import { expect, type Page, test } from '@playwright/test';
import { rest } from './press';

const open = async (page: Page, family: string) => {
  await page.goto(`/#/${family}`);
  await page.getByRole('heading', { level: 1 }).first().waitFor();
};

test('quick presses on a button count as one, even if it is drawn again in between; on a stepper they all count', async ({
  page,
}) => {
  await page.clock.install();
  await open(page, 'buttons');
  await page.clock.pauseAt(Date.now() + 60_000);
  const send = page.getByRole('button', { name: 'Send', exact: true });
  for (const pause of [0, 300, 400, 600]) {
    await page.clock.runFor(pause);
    await send.click();
  }
  // The presses come at 0, 300, 700 and 1300 ms. The second and the third follow another press too soon, and don't
  // count.
  await expect(page.getByTestId('sent')).toHaveText('Sent 2 times');

  const more = page.getByRole('button', { name: 'More' });
  await more.click();
  await more.click();
  await more.click();
  await expect(page.getByTestId('minutes')).toHaveText('33 min');
});

test('a press works from the keyboard, and a disabled or loading button ignores it', async ({ page }) => {
  await open(page, 'buttons');
  await page.getByRole('button', { name: 'More' }).focus();
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('minutes')).toHaveText('31 min');
  await expect(page.getByRole('button', { name: 'Disabled' }).first()).toBeDisabled();
  await expect(page.getByRole('button', { name: 'Loading' }).first()).toHaveAttribute('aria-busy', 'true');
});

test('a sheet says once that it closed, whichever way it was closed', async ({ page }) => {
  await open(page, 'sheet');
  const dialog = page.getByRole('dialog');
  const openSheet = page.getByRole('button', { name: 'Open with photo and footer' });
  const closings = page.getByTestId('closings');

  const waysToClose = [
    () => page.getByTestId('button_sheetFooter').click(),
    () => page.getByRole('button', { name: 'Close', exact: true }).click(),
    () => page.mouse.click(200, 40),
    () => page.keyboard.press('Escape'),
    async () => {
      await page.mouse.move(195, 140);
      await page.mouse.down();
      await page.mouse.move(195, 400, { steps: 5 });
      await page.mouse.move(195, 800, { steps: 5 });
      await page.mouse.up();
    },
  ];
  for (const [index, close] of waysToClose.entries()) {
    await openSheet.click();
    await expect(dialog).toBeInViewport({ ratio: 0.9 });
    await page.waitForTimeout(600);
    await close();
    await expect(dialog).toBeHidden();
    await expect(closings).toHaveText(`Closed ${index + 1} times`);
    await expect(openSheet).toBeFocused();
  }
});

test('closing a sheet that is closed changes nothing, and the focus stays in an open one', async ({
  page,
}) => {
  await open(page, 'sheet');
  await page.getByRole('button', { name: "Close what isn't open" }).click();
  await page.getByRole('button', { name: 'Open plain' }).click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toBeInViewport();
  for (let press = 0; press < 6; press++) await page.keyboard.press('Tab');
  expect(await dialog.evaluate((element) => element.contains(document.activeElement))).toBe(true);
  await expect(page.getByTestId('closings')).toHaveText('Closed 0 times');
});

test('only content that is higher than its view scrolls, and other parts can move with it', async ({
  page,
}) => {
  await open(page, 'scroll');
  const scrolled = async (box: string) => {
    await page.getByTestId(box).hover();
    await page.mouse.wheel(0, 60);
    await page.waitForTimeout(200);
    return page.getByTestId(box).evaluate((element) => element.firstElementChild?.scrollTop);
  };
  expect(await scrolled('box99')).toBe(0);
  expect(await scrolled('box100')).toBe(1);
  await scrolled('view');
  await expect(page.getByTestId('viewFading')).toHaveCSS('opacity', '0.4');
  await scrolled('list');
  await expect(page.getByTestId('listFading')).toHaveCSS('opacity', '0.4');
});

test('pages keep their order while one is missing, and only the current one can be reached', async ({
  page,
}) => {
  await open(page, 'pages');
  const next = page.getByRole('button', { name: 'Next' });
  const titles = page.getByRole('heading', { level: 1 });
  await expect(titles).toHaveText(['Streak']);
  await next.click();
  await expect(titles).toHaveText(['Offer']);
  await page.getByRole('button', { name: 'With trophy' }).click();
  await expect(titles).toHaveText(['Offer']);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(titles).toHaveText(['Trophy']);
  await page.getByRole('button', { name: 'To the last' }).click();
  await expect(titles).toHaveText(['Picker']);
  await expect(page.getByRole('button', { name: 'Choose Picker' })).toBeInViewport();
});

test('a clip that plays once says when it has ended, and plays again', async ({ page }) => {
  await open(page, 'media');
  const rounds = page.getByTestId('rounds');
  await expect(rounds).toHaveText('Ended 1 times');
  await page.getByRole('button', { name: 'Again' }).click();
  await expect(rounds).toHaveText('Ended 2 times');
});

for (const reducedMotion of ['no-preference', 'reduce'] as const) {
  test(`what is folded away can't be reached (motion: ${reducedMotion})`, async ({ page }) => {
    await page.emulateMedia({ reducedMotion });
    await open(page, 'layout');
    const inside = page.getByRole('button', { name: 'Inside' });
    await expect(inside).toBeHidden();
    await page.getByRole('button', { name: 'Open', exact: true }).click();
    await inside.click();
    await rest(page);
    await page.getByRole('button', { name: 'Close', exact: true }).click();
    await expect(inside).toBeHidden();
  });
}
