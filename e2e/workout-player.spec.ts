import { expect, type Page, test } from '@playwright/test';
import { openSignedIn } from './signIn';

test.use({ permissions: ['geolocation', 'notifications'] });

/** Each workout begins with exercises that are counted, so they wait for the runner. */
test.beforeEach(async ({ page }) => {
  await openSignedIn(page, '/Client/Home/PlanTab', { hasRun: true });
  await page.getByRole('button', { name: 'Next week' }).click();
  await page.getByRole('button', { name: /^Monday, .* min$/ }).click();
  await page.getByTestId('button_startWorkout').click();
  await page.getByTestId('button_gotIt').click();
  // Counted in and introduced.
  await expect(page.getByTestId('totalTime')).toHaveText(/^00:00:0[1-9]$/, { timeout: 20_000 });
});

const pressTwice = (page: Page, testId: string) => page.getByTestId(testId).dblclick();
const exercise = (page: Page, place: number) => page.getByTestId('button_goToExercise').nth(place);
const pauseLabel = (page: Page) => page.getByRole('status').filter({ hasText: 'Workout paused' });
const expectAt = (page: Page, place: number) =>
  expect(exercise(page, place)).toHaveAccessibleName(/^Current exercise, /);

test('the second half of a double press does nothing, least of all end the workout', async ({ page }) => {
  await pressTwice(page, 'button_skipExercise');
  await page.waitForTimeout(3000);
  await expectAt(page, 1);
  await pressTwice(page, 'button_goToNextExercise');
  await page.waitForTimeout(3000);
  await expectAt(page, 2);
  await pressTwice(page, 'button_toggleStarted');
  await expect(pauseLabel(page)).toBeVisible();
  await page.getByTestId('button_completeWorkout').click();
  await expect(page.getByRole('heading', { name: 'How did this activity feel?' })).toBeVisible();
});

test('an exercise is switched by holding it, the arrow asks, and a pause stops the clock', async ({
  page,
}) => {
  await exercise(page, 2).click();
  await expect(page.getByRole('alert')).toHaveText('Tap and hold to switch exercise');
  await expectAt(page, 0);
  await exercise(page, 2).click({ delay: 700 });
  await expectAt(page, 2);
  await exercise(page, 0).click({ delay: 700 });
  await expectAt(page, 0);

  await page.getByTestId('button_goBack').click();
  await page.getByRole('button', { name: 'Resume' }).last().click();
  await expect(pauseLabel(page)).toBeHidden();
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.goBack();
  await expect(pauseLabel(page)).toBeVisible();
  const time = await page.getByTestId('totalTime').textContent();
  await page.waitForTimeout(1500);
  await expect(page.getByTestId('totalTime')).toHaveText(time ?? '');
});
