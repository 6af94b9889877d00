import { expect, type Page, test } from '@playwright/test';
import { press } from './press';
import { backend, openSignedIn } from './signIn';

test.use({ permissions: ['geolocation', 'notifications'] });

/** What a page lacks, where that comes from, and what stands there once it has been fetched. */
const pages = {
  'in the tabs': [
    ['/Client/Home/MeTab', 'getting your information', '/api/v2/me', 'Weight loss plan'],
    ['/Client/Home/PlanTab', 'getting your running plan', '/api/plan', 'This week'],
    ['/Client/Home/EatTab', 'getting your meal plan', '/api/meals', 'Breakfast'],
    ['/Client/Home/LearnTab', 'fetching articles', '/api/v2/tips/**', 'Top Reads'],
  ],
  'on other pages': [
    ['/Client/Settings/User/MyDetails', 'getting your information', '/api/v2/me', '168 cm'],
    ['/Client/Me/WeightHistory', 'getting your weight history', '/api/client/weights', '78 kg'],
    [
      '/Client/Me/WorkoutHistory',
      'getting your workout history',
      '/api/plan/history*',
      'You haven’t done any workouts or runs yet',
    ],
    [
      '/Client/Learn/ArticleCategory?categoryId=1',
      'fetching articles',
      '/api/v2/tips/categories',
      'Finding shoes that fit',
    ],
    ['/Client/Learn/Article/3', 'fetching articles', '/api/v2/tips/3', 'No shoe protects everybody'],
  ],
} as const;

for (const [where, rows] of Object.entries(pages)) {
  test(`what can’t be fetched isn’t called empty, and “Try again” fetches it: ${where}`, async ({ page }) => {
    test.slow();
    for (const [, , endpoint] of rows) await refuse(page, endpoint);
    await openSignedIn(page, '/', { hasRun: true, answers: { would_like_meal_plan: 'meal_plan_yes' } });
    for (const [path, failure, endpoint, text] of rows) {
      const refuseNow = await holdBack(page, endpoint);
      await page.goto(path);
      const paleRows = page.locator('[aria-live=polite] > [aria-hidden=true]');
      await expect(paleRows, `${path}: what is still coming hasn’t failed`).toHaveCSS('opacity', '1');
      refuseNow();
      const content = page.getByText(text).filter({ visible: true }).first();
      await expect(missing(page, failure)).toBeVisible();
      await expect(content).toBeHidden();
      await page.unroute(backend + endpoint);
      await press(page, 'Try again');
      await expect(content).toBeVisible();
    }
  });
}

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
  // Of all files of the app, only this one has not arrived.
  expect(readMissedFiles()).toEqual([expect.stringContaining('EatView')]);
  await page.getByRole('tab', { name: 'Eat' }).click();
  await expect(page.getByRole('alert')).toHaveText('No Internet connection');

  await loseConnection(page);
  await page.unroute(eatView);
  const missedFile = page.waitForResponse(eatView);
  await context.setOffline(false);
  await missedFile;
  await context.setOffline(true);
  // From here on, no file of the app is missing any more.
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

const refuse = (page: Page, path: string, when?: Promise<void>) =>
  page.route(backend + path, async (route) => {
    await when;
    await route.fulfill({ status: 400, json: { success: false } });
  });

/** Lets the page wait for a reply. Returns a function that refuses the request. */
async function holdBack(page: Page, path: string) {
  let refuseNow = () => {};
  const when = new Promise<void>((resolve) => {
    refuseNow = resolve;
  });
  await refuse(page, path, when);
  return refuseNow;
}
