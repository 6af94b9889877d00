import { expect, type Page, test } from '@playwright/test';
import { signUp } from '../server/testing/signUp';
import { backend, openSignedIn } from './signIn';

/** Without these permissions, questions about them would cover the tabs. */
test.use({ permissions: ['notifications', 'geolocation'] });

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

test('the browser’s back button leads from the code back to the e-mail address', async ({ page }) => {
  const email = `${crypto.randomUUID()}@example.com`;
  await signUp(backend, email);
  await page.goto('/');
  const emailField = page.getByTestId('input_emailField');
  await emailField.fill(email);
  await page.getByTestId('button_continue').click();
  await expect(page.getByTestId('input_codeField')).toBeVisible();
  // The history and the site's log mustn't tell who signs in. The page itself still knows when it is loaded again.
  await expect(page).toHaveURL('/Lead/OTP?isRegistering=false');
  await page.reload();
  await expect(page.getByText(email)).toBeVisible();
  await page.goBack();
  await expect(emailField).toBeVisible();
  await expect(page).toHaveURL('/Lead/Landing');
});

test('Back leads out of the questions, but Forward doesn’t lead into them again', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('input_emailField').fill(`${crypto.randomUUID()}@example.com`);
  await page.getByTestId('button_continue').click();
  await page.getByRole('button', { name: 'Running for men' }).click();
  await expect(heading(page, 'Have you done any running in the last 6 months?')).toBeVisible();
  await page.goBack();
  await expect(heading(page, 'Welcome to the Tarvo family!')).toBeVisible();
  await expect(page).toHaveURL('/Shared/Quiz');
  await page.goBack();
  await expect(page).toHaveURL('/Lead/Landing');
  await page.goForward();
  await expect(page).toHaveURL('/Lead/Landing');
  await expect(page.getByTestId('input_emailField')).toBeVisible();
});

test('after a sign-out, nothing leads back into the account', async ({ page }) => {
  await openSignedIn(page);
  await expect(page).toHaveURL('/Client/Home/RunTab');
  await page.goto('/Shared/DevPanel');
  await page.getByTestId('button_logout').click();
  await expect(page).toHaveURL('/Lead/Landing');
  await page.goBack();
  await expect(page.getByTestId('input_emailField')).toBeVisible();
  await page.goForward();
  await page.reload();
  await expect(page.getByTestId('input_emailField')).toBeVisible();
  await expect(page).toHaveURL('/Lead/Landing');
});

test('the address follows the tabs', async ({ page }) => {
  await openSignedIn(page);
  await expect(page).toHaveURL('/Client/Home/RunTab');
  await page.getByRole('tab', { name: 'Eat' }).click();
  await expect(heading(page, 'Eat')).toBeVisible();
  await expect(page).toHaveURL('/Client/Home/EatTab');
});

test('a screen that a link has opened leads back to the one before it', async ({ page }) => {
  await openSignedIn(page, '/Shared/DevPanel');
  await page.getByTestId('button_close').click();
  await expect(page).toHaveURL('/Client/Home/RunTab');

  // From a mail, whose sender adds where the person has come from.
  await page.goto('/Client/Settings/Permissions?utm_source=mail');
  await expect(heading(page, 'Permissions')).toBeVisible();
  await expect(page).toHaveURL('/Client/Settings/Permissions');
  await page.getByTestId('button_headerGoBack').last().click();
  await expect(heading(page, 'Settings')).toBeVisible();
  await expect(page).toHaveURL('/Client/Settings/SettingsHome');
  await page.reload();
  await expect(heading(page, 'Settings')).toBeVisible();
});

test('Back and Forward lead to a screen and back in a browser that doesn’t tell which way they went', async ({
  page,
}) => {
  await page.addInitScript(() => Object.defineProperty(window, 'navigation', { value: undefined }));
  await openSignedIn(page, '/Client/Home/MeTab');
  await page.getByRole('button', { name: 'Settings' }).click();
  for (const _time of ['first', 'second']) {
    await expect(heading(page, 'Settings')).toBeVisible();
    await page.goBack();
    await expect(heading(page, 'Me')).toBeVisible();
    await page.goForward();
  }
});

test('a hostile link opens the app and nothing else', async ({ page }) => {
  await openSignedIn(page, '/Client/Plan/PlanWorkout');
  for (const link of ['/Client/Eat/Meal?mealId=%3Cb%3E', '/Shared/Quiz']) {
    await expect(page).toHaveURL('/Client/Home/RunTab');
    await expect(heading(page, 'Run')).toBeVisible();
    await page.goto(link);
  }
  await expect(page).toHaveURL('/Client/Home/RunTab');
});

test('a screen whose file can’t be loaded says so, and opens with “Try again”', async ({ page }) => {
  await openSignedIn(page);
  await expect(page).toHaveURL('/Client/Home/RunTab');
  const files = /DevicesView.*\.js/;
  await page.route(files, (route) => route.abort());
  await page.goto('/Client/Settings/Devices/MyDevices');
  await expect(page.getByRole('alert')).toHaveText('No Internet connection');
  await page.unroute(files);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(heading(page, 'Devices')).toBeVisible();
});

test('a sheet that is open on another tab takes neither Escape nor the back button', async ({ page }) => {
  await openSignedIn(page, '/Client/Home/LearnTab', { hasRun: true });
  await page.getByTestId('button_sources').click();
  const sheet = page.getByRole('dialog', { name: 'Sources' });
  // Waits until the sheet has slid in: before that, the key does nothing anyway.
  await sheet.hover();
  await page.getByRole('tab', { name: 'Me' }).click();
  await expect(sheet).toBeHidden();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Settings' }).click();
  await expect(page).toHaveURL(/Settings/);
  await page.goBack();
  await expect(page).toHaveURL('/Client/Home/MeTab');
  await page.getByRole('tab', { name: 'Learn' }).click();
  await expect(sheet).toBeVisible();
  // While the sheet still slides in, the key does nothing.
  await expect(async () => {
    await page.keyboard.press('Escape');
    await expect(sheet).toBeHidden({ timeout: 1000 });
  }).toPass();
});
