import { expect, type Page, test } from '@playwright/test';
import { press, rest } from './press';
import { openSignedIn } from './signIn';

/** A day with a workout of the plan. Other days only offer exercises. */
const trainingOn = (page: Page, weekday: string) =>
  page.getByRole('button', { name: new RegExp(`^${weekday}, .* min$`) });

/** Presses a button whose request the server refuses, and waits for the alert that says so. */
async function pressInVain(page: Page, name: string, path: string) {
  await page.route(path, (route) => route.fulfill({ status: 500, json: { success: false } }), { times: 1 });
  await press(page, name);
  await expect(page.getByRole('alert')).toBeVisible();
  await rest(page);
}

test.use({ permissions: ['geolocation', 'notifications'] });
test.beforeEach(({ page }) => openSignedIn(page, '/Client/Home/PlanTab', { hasRun: true }));

test('moves the workouts of a week, and keeps the choice when the server refuses it', async ({ page }) => {
  await press(page, 'Next week');
  await expect(trainingOn(page, 'Monday')).toBeVisible();
  await press(page, 'Reschedule workouts');
  const day = (name: string) => page.getByRole('checkbox', { name: new RegExp(`^${name}`) });
  // There are three workouts, so a fourth day can't be chosen.
  await day('Tuesday').click();
  await expect(day('Tuesday')).not.toBeChecked();
  await day('Monday').click();
  await expect(page.getByRole('button', { name: 'Reschedule week' })).toBeDisabled();
  await day('Tuesday').click();

  await pressInVain(page, 'Reschedule week', '**/api/plan/reschedule');
  await expect(day('Tuesday')).toBeChecked();
  await press(page, 'Reschedule week');
  await expect(day('Tuesday')).toBeHidden();
  await expect(trainingOn(page, 'Tuesday')).toBeVisible();
  await expect(trainingOn(page, 'Monday')).toBeHidden();
});

test('switches the level, and a late reply closes nothing that was opened since', async ({ page }) => {
  const openLevel = async (level: number) => {
    await press(page, /Level \d$/);
    await page.getByRole('button', { name: new RegExp(`^Level ${level},`) }).click();
    await press(page, `Switch to Level ${level}`);
  };
  await openLevel(3);
  await pressInVain(page, 'Switch plan to Level 3', '**/api/plan/reset');

  let answer = () => {};
  const isAsked = new Promise<void>((resolve) => {
    page.route('**/api/plan/reset', async (route) => {
      resolve();
      await new Promise<void>((reply) => {
        answer = reply;
      });
      await route.continue();
    });
  });
  await press(page, 'Switch plan to Level 3');
  await isAsked;
  await page.getByTestId('button_close').click();
  await press(page, 'Back');
  await press(page, /Monday, /);
  await expect(page).toHaveURL(/PlanWorkout/);
  const isChanged = page.waitForResponse('**/api/plan/reset');
  answer();
  await isChanged;
  await page.waitForTimeout(1000);
  await expect(page).toHaveURL(/PlanWorkout/);
  await page.goBack();

  await page.unroute('**/api/plan/reset');
  await expect(page.getByRole('button', { name: /Level 3$/ })).toBeVisible();
  await openLevel(4);
  await press(page, 'Switch plan to Level 4');
  await expect(page.getByRole('button', { name: /Level 4$/ })).toBeVisible();
  await expect(page).toHaveURL(/PlanTab/);
});

test('the video of an exercise comes as soon as there is internet', async ({ page }) => {
  await page.route('**/videos/**', (route) => route.abort('internetdisconnected'));
  await press(page, 'Next week');
  await trainingOn(page, 'Monday').click();
  const isMissing = page.waitForEvent('requestfailed');
  await page.getByTestId('button_exerciseExplainer').first().click();
  await isMissing;
  await page.unroute('**/videos/**');
  const clip = page.locator('video').last();
  await expect.poll(() => clip.evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(0);
});
