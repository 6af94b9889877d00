import { expect, type Page, test } from '@playwright/test';
import { backend, openSignedIn } from './signIn';

test.use({ permissions: ['geolocation', 'notifications'] });

test('a history that did not come is not called empty, and comes when it is asked for again', async ({
  page,
}) => {
  await refuse(page, '/api/plan/history*');
  await openSignedIn(page, '/Client/Me/WorkoutHistory', { hasRun: true });
  const nothingYet = page.getByText('You haven’t done any workouts or runs yet');
  await expect(missing(page, 'getting your workout history')).toBeVisible();
  await expect(nothingYet).toBeHidden();
  await page.unroute(`${backend}/api/plan/history*`);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(nothingYet).toBeVisible();
});

test('the tabs say what did not come, and show it as soon as there is a connection', async ({
  context,
  page,
}) => {
  await refuse(page, '/api/plan');
  await refuse(page, '/api/v2/tips/**');
  await openSignedIn(page, '/Client/Home/PlanTab', { hasRun: true, level: 6 });
  await expect(missing(page, 'getting your running plan')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Advancing jogger, Level 7' })).toBeVisible();
  await page.getByRole('tab', { name: 'Learn' }).click();
  await expect(missing(page, 'fetching articles')).toBeVisible();

  await context.setOffline(true);
  await page.unrouteAll();
  await context.setOffline(false);
  await expect(page.getByText('Top Reads')).toBeVisible();
  await page.getByRole('tab', { name: 'Plan' }).click();
  await expect(page.getByText('This week')).toBeVisible();
});

/** Beside the alert, which says the same. */
const missing = (page: Page, text: string) => page.locator('[aria-live=polite]').getByText(text);

const refuse = (page: Page, path: string) =>
  page.route(backend + path, (route) => route.fulfill({ status: 400, json: { success: false } }));
