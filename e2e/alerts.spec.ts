import { expect, type Locator, type Page, test } from '@playwright/test';
import { beginEmail, press, rest } from './press';
import { openSignedIn, switchOn } from './signIn';

test('what failed can be tried again at once, without closing the alert that says so', async ({ page }) => {
  await page.route('**/api/auth/init', (route) => route.fulfill({ status: 500, json: {} }));
  await page.goto('/');
  await page.getByLabel("What's your email?").fill(`${crypto.randomUUID()}@example.com`);
  const goOn = page.getByRole('button', { name: 'Continue', exact: true });
  await goOn.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await page.waitForTimeout(1000);
  expect(await isUncovered(page.getByRole('button', { name: 'Contact support' }))).toBe(true);
  expect(await isUncovered(goOn)).toBe(true);
  await page.unroute('**/api/auth/init');
  await goOn.click();
  await expect(page.getByRole('heading', { name: 'Welcome to the Tarvo family!' })).toBeVisible();
  await expect(page.getByRole('alert')).toBeHidden();
});

test('an alert goes without a vibration when what has failed works, and one in front of it stays', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const felt: unknown[] = [];
    Object.assign(window, { felt });
    Object.defineProperty(navigator, 'vibrate', { value: (pattern: unknown) => felt.push(pattern) });
  });
  await openSignedIn(page, '/Client/Settings');
  const choose = async (setting: string, option: string) => {
    await press(page, setting);
    const answer = page.waitForResponse('**/api/client/*');
    await page.getByRole('radio', { name: option }).click();
    await answer;
    await rest(page);
  };
  // Presses are felt as single vibrations, alerts as patterns.
  const countAlarms = () => page.evaluate(() => Object(window).felt.filter(Array.isArray).length);
  for (const path of ['language', 'units']) {
    await page.route(`**/api/client/${path}`, (route) => route.fulfill({ status: 503 }), { times: 1 });
  }
  await choose('Language', 'Deutsch');
  await press(page, 'Back');
  await choose('Units', 'Imperial');
  expect(await countAlarms()).toBe(2);
  await press(page, 'Back');
  await choose('Units', 'Imperial');
  expect(await countAlarms()).toBe(2);
  await expect(page.getByRole('alert')).toContainText('updating language');
  await press(page, 'Back');
  await choose('Language', 'Deutsch');
  await expect(page.getByRole('alert')).toBeHidden();
});

test('whoever can’t sign in can write to support', async ({ page }) => {
  await page.route('**/api/auth/init', (route) => route.fulfill({ status: 500, json: {} }));
  await page.goto('/');
  await page.getByLabel("What's your email?").fill('someone@example.com');
  await press(page, 'Continue');
  await beginEmail(page, 'Contact support', 'support@example.com');
});

test.describe('on the smallest phone, an alert doesn’t cover', () => {
  test.use({ permissions: ['geolocation', 'notifications'], viewport: { width: 320, height: 568 } });

  test('the button that starts a run', async ({ page }) => {
    await openSignedIn(page, '/Client/Home/RunTab', { hasRun: true });
    const start = page.getByTestId('button_startFreeRun');
    await expect(start).toBeVisible();
    await page.route('**/api/client/achievements', (route) => route.fulfill({ status: 500, json: {} }));
    await page.getByRole('tab', { name: 'Me', exact: true }).click();
    await waitForAlert(page);
    await page.getByRole('tab', { name: 'Run', exact: true }).click();
    await expect.poll(() => isUncovered(start)).toBe(true);
  });

  test('the button that saves a run', async ({ page }) => {
    await page.clock.install();
    await openSignedIn(page, '/Client/Home/RunTab', { hasRun: true });
    await page.getByTestId('button_startFreeRun').click();
    await expect(page.getByTestId('metric_time')).not.toHaveText('00:00:00Time');
    await page.clock.fastForward('15:00');
    await page.getByTestId('button_pauseRun').click();
    await page.getByTestId('button_stopRun').click();
    await press(page, 'Continue');
    await page.route('**/api/v2/workouts', (route) => route.fulfill({ status: 400, json: {} }));
    await press(page, 'Save activity');
    await expect(page.getByRole('alert')).toBeVisible();
    await page.waitForTimeout(1000);
    expect(await isUncovered(page.getByRole('button', { name: 'Save activity' }))).toBe(true);
  });

  test('the question whether to end a workout', async ({ page }) => {
    await page.route('**/api/client/achievements', (route) => route.fulfill({ status: 500, json: {} }));
    await openSignedIn(page, '/Client/Home/MeTab', { hasRun: true });
    await waitForAlert(page);
    await page.getByRole('tab', { name: 'Plan', exact: true }).click();
    await press(page, 'Next week');
    await page.getByRole('button', { name: /^Monday, .* min$/ }).click();
    await page.getByTestId('button_startWorkout').click();
    await press(page, 'Got it');
    await expect(page.getByTestId('totalTime')).not.toHaveText('00:00:00');
    await page.getByTestId('button_goBack').click();
    await page.waitForTimeout(1500);
    for (const name of ['End workout', 'Resume']) {
      expect(await isUncovered(page.getByRole('dialog').getByRole('button', { name }))).toBe(true);
    }
  });

  test('the button that updates the app', async ({ page }) => {
    await switchOn(page, 'force_update');
    await page.goto('/');
    const update = page.getByRole('button', { name: 'Update Tarvo' });
    await update.click();
    await waitForAlert(page);
    const { y = 0, height = 0 } = (await update.boundingBox()) ?? {};
    expect(y + height).toBeLessThan((await page.getByRole('alert').boundingBox())?.y ?? 0);
  });
});

/** Waits until the alert rests. While it slides in, it doesn't cover yet what it will. */
async function waitForAlert(page: Page) {
  const alert = page.getByRole('alert');
  await expect(alert).toBeInViewport();
  await (await alert.elementHandle())?.waitForElementState('stable');
}

/**
 * Whether a press on the middle of the button reaches it. Playwright's own click would scroll until nothing covers the
 * button.
 */
const isUncovered = (button: Locator) =>
  button.evaluate((element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
  });
