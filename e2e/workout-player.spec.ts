import { expect, type Page, test } from '@playwright/test';
import { limitRounds, rest } from './press';
import { openSignedIn, switchOn } from './signIn';

test.use({ permissions: ['geolocation', 'notifications'] });

/** Opens the preview of a workout that ends with an optional run. */
test.beforeEach(async ({ page }) => {
  await page.clock.install();
  await switchOn(page, 'additional_run');
  await openSignedIn(page, '/Client/Home/PlanTab', { hasRun: true });
  await page.getByRole('button', { name: 'Next week' }).click();
  await page.getByRole('button', { name: /^Monday, .* min$/ }).click();
});

/**
 * Starts the workout, and moves the clock past its count-in and the introduction of its first exercise. Each workout
 * begins with exercises that are counted, such as ten circles. The app stays there until the runner says that they are
 * done.
 */
async function startWorkout(page: Page) {
  await page.getByTestId('button_startWorkout').click();
  await page.getByTestId('button_gotIt').click();
  const time = page.getByTestId('totalTime');
  for (let round = 0; (await time.textContent()) === '00:00:00'; round++) {
    await limitRounds(page, round);
    await page.clock.fastForward(1000);
  }
}

async function endWorkout(page: Page) {
  await page.getByTestId('button_completeWorkout').click();
  await expect(page.getByRole('heading', { name: 'How did this activity feel?' })).toBeVisible();
}

/** The clock stands between the two presses. On a busy machine, the second one would come too late. */
async function pressTwice(page: Page, testId: string) {
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 10_000));
  await page.getByTestId(testId).dblclick();
  await page.clock.resume();
}

const exercise = (page: Page, place: number) => page.getByTestId('button_goToExercise').nth(place);
const pauseLabel = (page: Page) => page.getByRole('status').filter({ hasText: 'Workout paused' });
const expectAt = (page: Page, place: number) =>
  expect(exercise(page, place)).toHaveAccessibleName(/^Current exercise, /);

test('a double press counts as one, and doesn’t end the workout by mistake', async ({ page }) => {
  await startWorkout(page);
  await pressTwice(page, 'button_skipExercise');
  await page.clock.fastForward(3000);
  await expectAt(page, 1);
  await pressTwice(page, 'button_goToNextExercise');
  await page.clock.fastForward(3000);
  await expectAt(page, 2);
  await pressTwice(page, 'button_toggleStarted');
  await expect(pauseLabel(page)).toBeVisible();
  await endWorkout(page);
});

test('after the last run, the runner may go on', async ({ page }) => {
  await startWorkout(page);
  const invitation = page.getByText('If you’re up for more, keep moving!');
  await page.getByRole('button', { name: /^Slow walking, / }).click({ delay: 700 });
  await page.getByRole('button', { name: /^Current exercise, Slow walking, / }).waitFor();
  await page.getByTestId('button_toggleStarted').click();
  await expect(invitation).toBeHidden();
  await page.getByTestId('button_skipExercise').click();
  const optionalRun = page.getByRole('button', { name: 'Current exercise, Optional run' });
  await expect(optionalRun.locator('..').locator('svg')).toBeInViewport();
  await expect(invitation).toBeVisible();
  await page.getByTestId('button_toggleStarted').click();
  await endWorkout(page);
});

test('an exercise has to be held to switch to it', async ({ page }) => {
  await startWorkout(page);
  for (const place of [0, 2]) {
    await exercise(page, place).click();
    await expect(page.getByRole('alert')).toHaveText('Tap and hold to switch exercise');
    await expect(page.getByRole('alert')).toBeHidden();
  }
  await expectAt(page, 0);
  await exercise(page, 2).click({ delay: 700 });
  await expectAt(page, 2);
  // With a keyboard, too.
  await exercise(page, 0).focus();
  await page.keyboard.down('Enter');
  await expectAt(page, 2);
  await page.keyboard.down('Enter');
  await expectAt(page, 0);
  await page.keyboard.up('Enter');
});

test('going back doesn’t end a workout by mistake', async ({ page }) => {
  // Who leaves the tip without reading it stays at the preview, and gets it again.
  await page.getByTestId('button_startWorkout').click();
  await page.getByTestId('button_gotIt').waitFor();
  await page.goBack();
  await expect(page.getByTestId('button_gotIt')).toBeHidden();
  await rest(page);
  await startWorkout(page);
  // The arrow asks first, and the phone's own button only pauses.
  await page.getByTestId('button_goBack').click();
  await page.getByRole('button', { name: 'Resume' }).last().click();
  await expect(pauseLabel(page)).toBeHidden();
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.goBack();
  await expect(pauseLabel(page)).toBeVisible();
});

test('in a pause, the clock stands still, whatever else is pressed', async ({ page }) => {
  await startWorkout(page);
  await page.getByTestId('button_toggleStarted').click();
  await expect(pauseLabel(page)).toBeVisible();
  const time = await page.getByTestId('totalTime').textContent();
  const coach = page.getByRole('switch', { name: 'Audio guide' });
  await coach.click();
  await expect(coach).not.toBeChecked();
  // The clip plays once more, and can then be watched again.
  const review = page.getByTestId('button_clickToReview');
  await review.click();
  const isAtEnd = (clip: HTMLVideoElement) => clip.paused && clip.currentTime === clip.duration;
  await expect.poll(() => page.locator('video').evaluate(isAtEnd)).toBe(true);
  await expect(review.locator('..')).toHaveCSS('opacity', '1');
  await expect(page.getByTestId('totalTime')).toHaveText(time ?? '');
});
