import { expect, type Page, test } from '@playwright/test';

test.beforeEach(async ({ page }) => {
  await page.goto('/#/overlays');
  await page.getByRole('heading', { level: 1 }).first().waitFor();
});

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const logOf = (page: Page) => page.getByTestId('log');
const toastOf = (page: Page) => page.getByRole('alert');
const signIn = '**/api/auth/init';

test.describe('alerts', () => {
  test('a failed request ends in a toast that says what did not work', async ({ page }) => {
    await page.route(signIn, (route) => route.fulfill({ status: 500, json: { error_message: 'SQL error' } }));
    await press(page, 'Failed request');
    await expect(toastOf(page)).toHaveText('Oops, something went wrong while getting your workout history');
    await page.getByTestId('button_closeToast').click();
    await expect(page.getByText('Alerts: 0 in the queue')).toBeVisible();
  });

  test('without internet people are told that, once, until it is back', async ({ page, context }) => {
    await context.setOffline(true);
    await press(page, 'Failed request');
    await press(page, 'Three at once');
    await expect(toastOf(page)).toHaveText('No Internet connection');
    await expect(page.getByText('Alerts: 1 in the queue')).toBeVisible();
    await context.setOffline(false);
    await expect(page.getByText('No Internet connection')).toBeHidden();
  });

  test('those that arrive together are shown one at a time, and one that comes late is not lost', async ({
    page,
  }) => {
    await press(page, 'One more in a moment');
    await press(page, 'Three at once');
    const close = page.getByTestId('button_closeToast');
    await expect(toastOf(page)).toContainText('workout history');
    await page.waitForTimeout(1100);
    await expect(page.getByText('Alerts: 4 in the queue')).toBeVisible();
    await expect(toastOf(page)).toContainText('workout history');
    await close.click();
    await expect(toastOf(page)).toContainText('trophies');
    await expect(async () => {
      await flingDown(page);
      await expect(toastOf(page)).toContainText('articles', { timeout: 2000 });
    }).toPass();
    await close.click();
    await expect(toastOf(page)).toHaveText('One more');
    await close.click();
    await expect(page.getByText('Alerts: 0 in the queue')).toBeVisible();
  });

  test('one that arrives while another slides out follows it', async ({ page }) => {
    await press(page, 'Three at once');
    await press(page, 'One more in a moment');
    await expect(toastOf(page)).toContainText('workout history');
    await page.waitForTimeout(900);
    await page.getByTestId('button_closeToast').click();
    await expect(toastOf(page)).toContainText('trophies');
    await page.waitForTimeout(600);
    await expect(toastOf(page)).toContainText('trophies');
    await expect(page.getByText('Alerts: 3 in the queue')).toBeVisible();
  });
});

async function flingDown(page: Page) {
  const box = await toastOf(page).boundingBox();
  if (!box) throw new Error('No toast');
  const [x, y] = [box.x + box.width / 2, box.y];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x, y + 60, { steps: 4 });
  await page.mouse.up();
}

test.describe('dialogs', () => {
  test('only the first answer counts, and the dialog leaves before anything follows', async ({ page }) => {
    await press(page, 'Interrupted workout');
    const dialog = page.getByRole('dialog', { name: 'Your workout was interrupted' });
    await expect(dialog).toBeVisible();
    // Both in one go, before anything can be drawn.
    await dialog.getByTestId('button_primary').evaluate((resume) => {
      resume.click();
      document.querySelector<HTMLElement>('[data-testid=button_secondary]')?.click();
    });
    await expect(dialog).toBeHidden();
    await expect(logOf(page)).toHaveText('resumed, hidden');
  });

  test('one that is opened while another closes is shown after it, and left alone by its late workflow', async ({
    page,
  }) => {
    await page.getByRole('button', { name: 'Another while it closes' }).first().click();
    await expect(page.getByRole('dialog', { name: 'Your workout was interrupted' })).toBeVisible();
    const next = page.getByRole('dialog', { name: 'Connect Apple Watch' });
    await expect(next).toBeVisible();
    await expect(logOf(page)).toHaveText('hidden', { useInnerText: true });
    await page.waitForTimeout(1500);
    await expect(next.getByTestId('button_primary')).toBeInViewport({ ratio: 1 });
    await next.getByTestId('button_secondary').click();
    await expect(next).toBeHidden();
    await expect(page.getByRole('button', { name: 'Watch', exact: true })).toBeEnabled();
  });

  test('one that lets others go first comes when they have been answered', async ({ page }) => {
    await press(page, 'Permission waits for the answer');
    const interrupted = page.getByRole('dialog', { name: 'Your workout was interrupted' });
    const permission = page.getByRole('dialog', { name: 'We’ll need to track your location.' });
    await expect(interrupted).toBeVisible();
    await expect(permission).toBeHidden();
    await interrupted.getByRole('button', { name: 'Dismiss workout' }).click();
    await expect(permission).toBeVisible();
    await expect(logOf(page)).toHaveText('dismissed, hidden');
  });

  test('a chain keeps its background, and gives the screen back at its end', async ({ page }) => {
    await press(page, 'Two over one background');
    await page.getByTestId('button_dialogFrameless').click();
    const last = page.getByRole('dialog', { name: 'Connect Apple Watch' });
    await last.getByRole('button', { name: 'Set up later' }).click();
    await expect(logOf(page)).toHaveText('both hidden');
    await press(page, 'Interrupted workout');
    await expect(page.getByRole('dialog', { name: 'Your workout was interrupted' })).toBeVisible();
  });

  test('it takes the focus, hides the screen from screen readers, and gives both back', async ({ page }) => {
    const opener = page.getByRole('button', { name: 'Interrupted workout' });
    await opener.focus();
    await page.keyboard.press('Enter');
    const dialog = page.getByRole('dialog');
    await expect(dialog).toBeFocused();
    await expect(page.getByRole('button')).toHaveText(['Resume workout', 'Dismiss workout']);
    for (let step = 0; step < 3; step++) await page.keyboard.press('Tab');
    expect(await dialog.evaluate((element) => element.contains(document.activeElement))).toBe(true);
    await page.goBack().catch(() => {});
    await expect(dialog).toBeVisible();
    await dialog.getByRole('button', { name: 'Resume workout' }).press('Enter');
    await expect(opener).toBeFocused();
  });
});
