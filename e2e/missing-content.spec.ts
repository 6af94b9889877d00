import { expect, type Page, test } from '@playwright/test';
import { backend, openSignedIn } from './signIn';

test.use({ permissions: ['geolocation', 'notifications'] });

test('a history that can’t be fetched isn’t called empty, and “Try again” fetches it', async ({ page }) => {
  await refuse(page, '/api/plan/history*');
  await openSignedIn(page, '/Client/Me/WorkoutHistory', { hasRun: true });
  const nothingYet = page.getByText('You haven’t done any workouts or runs yet');
  await expect(missing(page, 'getting your workout history')).toBeVisible();
  await expect(nothingYet).toBeHidden();
  await page.unroute(`${backend}/api/plan/history*`);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(nothingYet).toBeVisible();
});

test('the tabs say what could not be fetched, and show it as soon as there is internet', async ({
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

  await loseConnection(page);
  await page.unrouteAll();
  await context.setOffline(false);
  await expect(page.getByText('Top Reads')).toBeVisible();
  await page.getByRole('tab', { name: 'Plan' }).click();
  await expect(page.getByText('This week')).toBeVisible();
});

test('without internet, screens that nobody has opened yet show what is stored, pictures included', async ({
  context,
  page,
}) => {
  const missed: string[] = [];
  page.on('requestfailed', (request) => missed.push(new URL(request.url()).pathname));
  const readMissedFiles = () => missed.filter((path) => path.startsWith('/_expo/'));
  const eatView = '**/EatView*';
  await page.route(eatView, (route) => route.abort());
  const lastFile = page.waitForResponse('**/pose_workout_tutorial*');
  await openSignedIn(page, '/', { hasRun: true });
  await lastFile;
  expect(readMissedFiles()).toEqual([expect.stringContaining('EatView')]);
  await page.getByRole('tab', { name: 'Eat' }).click();
  await expect(page.getByRole('alert')).toHaveText('No Internet connection');

  await loseConnection(page);
  await page.unroute(eatView);
  const missedFile = page.waitForResponse(eatView);
  await context.setOffline(false);
  await missedFile;
  await context.setOffline(true);
  missed.length = 0;
  await page.getByRole('button', { name: 'Try again' }).click();
  const texts = { Eat: 'Get meal plan', Plan: 'This week', Learn: 'Top Reads', Me: 'Running plan' };
  for (const [tab, text] of Object.entries(texts)) {
    await page.getByRole('tab', { name: tab }).click();
    await expect(page.getByText(text, { exact: true }).filter({ visible: true })).toBeVisible();
  }
  await page.getByText('Weight loss plan').click();
  await expect(page.getByRole('heading', { name: 'Running plans' })).toBeVisible();
  expect(readMissedFiles()).toEqual([]);
});

/** Cuts the connection, and waits until the app has noticed that. Otherwise the connection could be back before. */
async function loseConnection(page: Page) {
  const news = await page.evaluateHandle(() => ({
    heard: new Promise<void>((resolve) => addEventListener('offline', () => resolve(), { once: true })),
  }));
  await page.context().setOffline(true);
  await news.evaluate(({ heard }) => heard);
}

/** The text on the page, not the one in the alert, which says the same. */
const missing = (page: Page, text: string) => page.locator('[aria-live=polite]').getByText(text);

const refuse = (page: Page, path: string) =>
  page.route(backend + path, (route) => route.fulfill({ status: 400, json: { success: false } }));
