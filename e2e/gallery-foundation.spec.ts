import { expect, type Page, test } from '@playwright/test';
import { rest } from './press';

const open = async (page: Page, family: string) => {
  await page.goto(`/#/${family}`);
  await page.getByRole('heading', { level: 1 }).first().waitFor();
};

test.describe('quick presses', () => {
  test.beforeEach(async ({ page }) => {
    await page.clock.install();
    await open(page, 'buttons');
    await page.clock.pauseAt(Date.now() + 60_000);
  });

  test('on a button count as one, even if it is drawn again in between', async ({ page }) => {
    const send = page.getByRole('button', { name: 'Send', exact: true });
    for (const pause of [0, 300, 400, 600]) {
      await page.clock.runFor(pause);
      await send.click();
    }
    // The presses come at 0, 300, 700 and 1300 ms. The second and the third follow another press too soon, and don't
    // count.
    await expect(page.getByTestId('sent')).toHaveText('Sent 2 times');
  });

  test('on a stepper all count', async ({ page }) => {
    const more = page.getByRole('button', { name: 'More' });
    await more.click();
    await more.click();
    await more.click();
    await expect(page.getByTestId('minutes')).toHaveText('33 min');
  });
});

test('a button can be pressed with the keyboard', async ({ page }) => {
  await open(page, 'buttons');
  await page.getByRole('button', { name: 'More' }).focus();
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('minutes')).toHaveText('31 min');
});

test('a screen reader learns that a button is disabled or loading', async ({ page }) => {
  await open(page, 'buttons');
  await expect(page.getByRole('button', { name: 'Disabled' }).first()).toBeDisabled();
  await expect(page.getByRole('button', { name: 'Loading' }).first()).toHaveAttribute('aria-busy', 'true');
});

test('a sheet says once that it closed, whichever way it was closed', async ({ page }) => {
  await open(page, 'sheet');
  const dialog = page.getByRole('dialog');
  const openSheet = page.getByRole('button', { name: 'Open with photo and footer' });
  const closings = page.getByTestId('closings');

  const waysToClose = {
    'the button in its footer': () => page.getByTestId('button_sheetFooter').click(),
    'the button in its corner': () => page.getByRole('button', { name: 'Close', exact: true }).click(),
    'a press beside it': () => page.mouse.click(200, 40),
    'the Escape key': () => page.keyboard.press('Escape'),
    'a pull downwards': async () => {
      await page.mouse.move(195, 140);
      await page.mouse.down();
      await page.mouse.move(195, 400, { steps: 5 });
      await page.mouse.move(195, 800, { steps: 5 });
      await page.mouse.up();
    },
  };
  let closed = 0;
  for (const [way, close] of Object.entries(waysToClose)) {
    await openSheet.click();
    await expect(dialog).toBeInViewport({ ratio: 0.9 });
    await page.waitForTimeout(600);
    await close();
    closed += 1;
    await expect(dialog, way).toBeHidden();
    await expect(closings, way).toHaveText(`Closed ${closed} times`);
    await expect(openSheet, way).toBeFocused();
  }
});

test('closing a sheet that is closed changes nothing', async ({ page }) => {
  await open(page, 'sheet');
  await page.getByRole('button', { name: "Close what isn't open" }).click();
  await page.getByRole('button', { name: 'Open plain' }).click();
  await expect(page.getByRole('dialog')).toBeInViewport();
  await expect(page.getByTestId('closings')).toHaveText('Closed 0 times');
});

test('the keyboard stays in an open sheet', async ({ page }) => {
  await open(page, 'sheet');
  await page.getByRole('button', { name: 'Open plain' }).click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toBeInViewport();
  for (let press = 0; press < 6; press++) await page.keyboard.press('Tab');
  expect(await dialog.evaluate((element) => element.contains(document.activeElement))).toBe(true);
});

test.describe('a scroll view', () => {
  test.beforeEach(({ page }) => open(page, 'scroll'));

  const turnWheelOver = async (page: Page, box: string) => {
    await page.getByTestId(box).hover();
    await page.mouse.wheel(0, 60);
  };

  test('only scrolls if its content is higher than itself', async ({ page }) => {
    const scrolled = async (box: string) => {
      await turnWheelOver(page, box);
      await page.waitForTimeout(200);
      return page.getByTestId(box).evaluate((element) => element.firstElementChild?.scrollTop);
    };
    expect(await scrolled('box99')).toBe(0);
    expect(await scrolled('box100')).toBe(1);
  });

  test('tells other parts of its screen how far it has scrolled', async ({ page }) => {
    for (const box of ['view', 'list']) {
      await turnWheelOver(page, box);
      await expect(page.getByTestId(`${box}Fading`)).toHaveCSS('opacity', '0.4');
    }
  });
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

test('a page comes into sight although somebody presses Tab while it slides in', async ({ page }) => {
  await open(page, 'pages');
  await page.getByRole('button', { name: 'With trophy' }).click();
  const choose = page.getByRole('button', { name: 'Choose Trophy', includeHidden: true });
  // The slide is over in a quarter of a second. A real press on Tab could come too late.
  await choose.evaluate(async (button: HTMLElement) => {
    document.querySelector<HTMLElement>('[aria-label=Next]')?.click();
    await new Promise(requestAnimationFrame);
    button.focus();
  });
  await expect(choose).toBeFocused();
  await expect(choose).toBeInViewport({ ratio: 1 });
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
