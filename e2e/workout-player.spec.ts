import { expect, type Page, test } from '@playwright/test';
import { openSignedIn } from './signIn';

test.use({ permissions: ['geolocation', 'notifications'] });

/** The first exercises of any day are counted, so they wait for the runner. */
test.beforeEach(async ({ page }) => {
  await openSignedIn(page, '/Client/Home/PlanTab', { hasRun: true });
  await page
    .getByRole('button', { name: /^\w+, .* min$/ })
    .first()
    .click();
  await page.getByTestId('button_startWorkout').last().click();
  await page.getByTestId('button_gotIt').click();
  await expect(page.getByText('Go!')).toBeVisible();
  await expect(page.getByText('Go!')).toBeHidden();
});

const pressTwice = (page: Page, testId: string) => page.getByTestId(testId).dblclick();
const current = (page: Page) => page.getByRole('button', { name: /^Current exercise, / });
const exercise = (page: Page, place: number) => page.getByTestId('button_goToExercise').nth(place);
