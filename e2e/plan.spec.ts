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

test('moves the workouts of a week, and keeps the choice when the server refuses it; then those of all weeks', async ({
  page,
}) => {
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

  await page.getByRole('tab', { name: 'Me', exact: true }).click();
  await press(page, 'Settings');
  await press(page, 'Workout days');
  await expect(page.getByRole('checkbox', { checked: true })).toHaveText(['Monday', 'Wednesday', 'Friday']);
  await day('Wednesday').click();
  await day('Thursday').click();
  await press(page, 'Save');
  await press(page, 'Leave as it is');
  await rest(page);
  await expect(day('Thursday')).toBeChecked();
  await press(page, 'Save');
  await press(page, 'Change anyway');
  await page.getByRole('tab', { name: 'Plan', exact: true }).click();
  await press(page, 'Next week');
  for (const weekday of ['Monday', 'Thursday', 'Friday'])
    await expect(trainingOn(page, weekday)).toBeVisible();
  await expect(trainingOn(page, 'Wednesday')).toBeHidden();
  await press(page, 'Previous week');
  await expect(page.getByRole('button', { name: /^Today, / })).toBeVisible();
});

test('reads about other plans, and switches to one', async ({ page }) => {
  const isAt = (heading: string) =>
    expect(page.getByRole('heading', { name: heading, level: 1 })).toBeInViewport();
  await press(page, /Level \d$/);
  await press(page, 'Explore more running plans');
  await press(page, 'Start, 10K running plan');
  await press(page, 'Stay on Weight loss plan');
  // The own plan can't be started again, neither here nor on its page.
  await expect(page.getByRole('button', { name: /^Start, / })).toHaveCount(3);
  await press(page, /^Active, Weight loss plan, /);
  await isAt('Weight loss plan');
  await expect(page.getByRole('button', { name: 'Start' })).toHaveCount(0);
  await page.getByTestId('button_back').click();

  await press(page, /^10K running plan, /);
  await isAt('10K running plan');
  await expect(page.getByText('This plan is for you if you can already run 5 km')).toBeVisible();
  await press(page, 'Start');
  const question = page.getByRole('dialog', { name: 'Start a 10K running plan?' });
  await expect(question).toContainText('You’ll lose all your progress in the Weight loss plan.');
  await press(page, 'Switch to 10K running plan');
  await press(page, /^Advancing strider, Level 2$/);
  await isAt('10K running plan');
  await expect(trainingOn(page, 'Monday').last()).toBeVisible();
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

test('the full plan tells what a level asks for, down to the heart; videos come as soon as there is internet', async ({
  page,
}) => {
  await page.route('**/videos/**', (route) => route.abort('internetdisconnected'));
  await press(page, /Level \d$/);
  await press(page, /^Level 3,/);
  await expect(page.getByText('You’ll walk further and faster now.')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Week 2' })).toBeHidden();
  await press(page, 'Back to current level');
  await trainingOn(page, 'Wednesday').last().click();
  await press(page, 'Moderate walking, Information');
  const explanation = page.getByRole('dialog', { name: 'Moderate walking' });
  await expect(explanation).toContainText('a little faster than a stroll');
  await press(page, 'Got it');
  await expect(explanation).toBeHidden();
  const isMissing = page.waitForEvent('requestfailed');
  await page.getByTestId('button_exerciseExplainer').first().click();
  await isMissing;
  await page.unroute('**/videos/**');
  const clip = page.locator('video').last();
  await expect.poll(() => clip.evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(0);

  await press(page, 'Back');
  await page.getByRole('button', { name: 'Moderate walking, 5 min' }).first().click();
  await expect(page.getByRole('main')).toMatchAriaSnapshot(`
    - heading "Perceived exertion"
    - text: /3 Easy/
    - heading "Heart rate (HR) zone"
    - text: /2 Fat burn • 103 . 140 Bpm/
  `);
  await press(page, 'Learn more about HR zones');
  await expect(page.getByRole('main')).toMatchAriaSnapshot(`
    - heading "These HRZs are customized for you"
    - text: /1 Recovery • < 103 Bpm .* 2 Fat burn • 103 . 140 Bpm .* 5 Speed • 170 . 185 Bpm/
  `);
  for (const screen of [/ExerciseDescription/, /PlanWorkout/, /FullPlan/]) {
    await press(page, 'Back');
    await expect(page).toHaveURL(screen);
  }
  // Still the runner's own level, the only one that shows its weeks.
  await expect(page.getByRole('heading', { name: 'Week 2' })).toBeVisible();
});
