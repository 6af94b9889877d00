import { expect, type Page, test } from '@playwright/test';
import { expectScreen, press, rest } from './press';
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
/** The runner trains on Monday, Wednesday and Friday. */
test.beforeEach(({ page }) => openSignedIn(page, '/Client/Home/PlanTab', { hasRun: true }));

test('all days but the chosen ones are optional', async ({ page }) => {
  await press(page, 'Next week');
  const days = page.getByRole('button', { name: /^\w+day, / });
  await expect(days).toHaveCount(7);
  await expect(days.filter({ hasText: 'Optional' })).toHaveText([
    /Sunday/,
    /Tuesday/,
    /Thursday/,
    /Saturday/,
  ]);
});

test('one press leads from next week back to today', async ({ page }) => {
  await press(page, 'Next week');
  await expect(trainingOn(page, 'Monday')).toBeVisible();
  await press(page, 'Previous week');
  await expect(page.getByRole('button', { name: /^Today, / })).toBeVisible();
});

async function openUsualDays(page: Page) {
  await page.getByRole('tab', { name: 'Me', exact: true }).click();
  await press(page, 'Settings');
  await press(page, 'Workout days');
  await expect(page.getByRole('checkbox', { checked: true })).toHaveText(['Monday', 'Wednesday', 'Friday']);
}

test('the workouts of a single week can be moved', async ({ page }) => {
  await press(page, 'Next week');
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
  await openUsualDays(page);
});

test('the workout days of all weeks can be changed', async ({ page }) => {
  await openUsualDays(page);
  const thursday = page.getByRole('checkbox', { name: 'Thursday' });
  await page.getByRole('checkbox', { name: 'Wednesday' }).click();
  await thursday.click();
  await press(page, 'Save');
  await press(page, 'Leave as it is');
  await rest(page);
  await expect(thursday).toBeChecked();
  await press(page, 'Save');
  await press(page, 'Change anyway');
  await page.getByRole('tab', { name: 'Plan', exact: true }).click();
  await press(page, 'Next week');
  for (const weekday of ['Monday', 'Thursday', 'Friday'])
    await expect(trainingOn(page, weekday)).toBeVisible();
  await expect(trainingOn(page, 'Wednesday')).toBeHidden();
});

test('the own plan can’t be started again', async ({ page }) => {
  await page.goto('/Client/Plan/PlanSelection');
  await expect(page.getByRole('button', { name: /^Start, / })).toHaveCount(3);
  await press(page, /^Active, Weight loss plan, /);
  await expectScreen(page, 'Weight loss plan');
  await expect(page.getByRole('button', { name: 'Start' })).toHaveCount(0);
  await page.getByTestId('button_back').click();
  await expect(page.getByRole('button', { name: /^Start, / })).toHaveCount(3);
});

test('people can switch to another plan', async ({ page }) => {
  await press(page, /Level \d$/);
  await press(page, 'Explore more running plans');
  await press(page, 'Start, 10K running plan');
  await press(page, 'Stay on Weight loss plan');
  await press(page, /^10K running plan, /);
  await expectScreen(page, '10K running plan');
  await expect(page.getByText('This plan is for you if you can already run 5 km')).toBeVisible();
  await press(page, 'Start');
  const question = page.getByRole('dialog', { name: 'Start a 10K running plan?' });
  await expect(question).toContainText('You’ll lose all your progress in the Weight loss plan.');
  await press(page, 'Switch to 10K running plan');
  await press(page, /^Advancing strider, Level 2$/);
  await expectScreen(page, '10K running plan');
  await expect(trainingOn(page, 'Monday').last()).toBeVisible();
});

async function chooseLevel(page: Page, level: number) {
  await press(page, /Level \d$/);
  await page.getByRole('button', { name: new RegExp(`^Level ${level},`) }).click();
  await press(page, `Switch to Level ${level}`);
}

test('people can switch to another level', async ({ page }) => {
  await chooseLevel(page, 4);
  await pressInVain(page, 'Switch plan to Level 4', '**/api/plan/reset');
  await press(page, 'Switch plan to Level 4');
  await expect(page.getByRole('button', { name: /Level 4$/ })).toBeVisible();
  await expect(page).toHaveURL(/PlanTab/);
});

test('a switch to another level that takes long closes nothing that was opened since', async ({ page }) => {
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
  await chooseLevel(page, 3);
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
  await expect(page.getByRole('button', { name: /Level 3$/ })).toBeVisible();
  // The next switch doesn't wait for anything any more.
  await page.unroute('**/api/plan/reset');
  await chooseLevel(page, 4);
  await press(page, 'Switch plan to Level 4');
  await expect(page).toHaveURL(/PlanTab/);
});

test('whoever reads about another level finds back to their own', async ({ page }) => {
  await press(page, /Level \d$/);
  // Only the runner's own level shows its weeks.
  const ownWeek = page.getByRole('heading', { name: 'Week 2' });
  await press(page, /^Level 3,/);
  await expect(page.getByText('You’ll walk further and faster now.')).toBeVisible();
  await expect(ownWeek).toBeHidden();
  await press(page, 'Back to current level');
  // Opened while the levels still slide back.
  await trainingOn(page, 'Wednesday').last().click();
  await expect(page).toHaveURL(/PlanWorkout/);
  await press(page, 'Back');
  await expect(page).toHaveURL(/FullPlan/);
  await expect(ownWeek).toBeVisible();
});

test.describe('a workout', () => {
  test.beforeEach(async ({ page }) => {
    await press(page, 'Next week');
    await trainingOn(page, 'Wednesday').click();
  });

  test('tells what it is good for', async ({ page }) => {
    await press(page, 'Moderate walking, Information');
    const explanation = page.getByRole('dialog', { name: 'Moderate walking' });
    await expect(explanation).toContainText('a little faster than a stroll');
    await press(page, 'Got it');
    await expect(explanation).toBeHidden();
  });

  test('shows the video of an exercise as soon as there is internet', async ({ page }) => {
    await page.route('**/videos/**', (route) => route.abort('internetdisconnected'));
    const isMissing = page.waitForEvent('requestfailed');
    await page.getByTestId('button_exerciseExplainer').first().click();
    await isMissing;
    await page.unroute('**/videos/**');
    const clip = page.locator('video').last();
    await expect.poll(() => clip.evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(0);
  });

  test('tells how fast the heart should beat', async ({ page }) => {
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
    for (const screen of [/ExerciseDescription/, /PlanWorkout/, /PlanTab/]) {
      await press(page, 'Back');
      await expect(page).toHaveURL(screen);
    }
  });
});
