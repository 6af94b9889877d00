import { readFile } from 'node:fs/promises';
import { expect, type Page, test } from '@playwright/test';
import { recordTrack } from '../test/recordedTrack';
import { lookElsewhere } from './lookElsewhere';
import { press, rest } from './press';
import { backend, openSignedIn } from './signIn';

/** In America, the midnight of Greenwich still belongs to the day before. */
const timezoneId = 'America/Los_Angeles';
test.use({ timezoneId, permissions: ['geolocation', 'notifications'] });

const day = 24 * 60 * 60 * 1000;
/** Switches the card with the goal on or off. Without it, the Me tab has a chart of the weight. */
const showGoal = (page: Page, isOn: boolean) =>
  page.route('**/api/features/*', (route) =>
    route.fulfill({ json: { status: 200, features: { goal_progress: { defaultValue: isOn } } } }),
  );

test('a weight is logged, drawn, and corrected the next day', async ({ page }) => {
  await page.clock.install();
  await showGoal(page, true);
  await openSignedIn(page, '/Client/Home/MeTab', { hasRun: true });
  await expect(page.getByText(/^10 kg left until \w+ \d{4}$/)).toBeVisible();
  await press(page, '+ Log weight');
  const field = page.getByLabel('Weight (kg)');
  await expect(field).toBeFocused();
  // What is typed replaces the old weight, also after a press on it. A press on what was typed replaces nothing.
  await field.click();
  await page.keyboard.type('39');
  await field.click();
  for (let count = 0; count < 2; count++) await page.keyboard.press('ArrowRight');
  await page.keyboard.type(',9');
  await expect(field).toHaveValue('39,9');
  await expect(page.getByRole('alert')).toHaveText('Please check if the weight you entered is correct');
  await expect(page.getByRole('button', { name: 'Submit' })).toBeDisabled();
  await field.fill('77,4');
  await press(page, '+0.1 kg');
  await expect(field).toHaveValue('77.5');
  await press(page, 'Submit');
  await expect(page.getByText(/^9.5 kg left until \w+ \d{4}$/)).toBeVisible();

  await showGoal(page, false);
  await page.reload();
  await press(page, '+ Log weight');
  await press(page, '-0.1 kg');
  await press(page, 'Submit');
  await expect(page.getByText('9.4 kg left until target goal')).toBeVisible();
  // The scales have corrected the weight that was named in the questionnaire on the same day.
  await expect(page.getByText('0 kg lost', { exact: true })).toBeVisible();
  const point = page.getByTestId('button_weightPoint');
  const write = (options: Intl.DateTimeFormatOptions) =>
    new Date().toLocaleDateString('en', { timeZone: timezoneId, ...options });
  const today = write({ month: 'short', day: 'numeric' });
  await page.getByRole('radio', { name: 'Week' }).click();
  await expect(point).toHaveAccessibleName(`${write({ weekday: 'short' })}: 77.4 kg`);
  await page.getByRole('radio', { name: 'Year' }).click();
  await expect(page.getByText(`January - December ${write({ year: 'numeric' })}`)).toBeVisible();
  await expect(point).toHaveAccessibleName(`${write({ month: 'short' })}: 77.4 kg`);
  await expect(page.getByText(write({ month: 'short' }), { exact: true })).toBeVisible();
  await point.click();
  await expect(page.getByText('77.4 kg', { exact: true })).toBeVisible();

  await page.clock.setSystemTime(Date.now() + day);
  await press(page, 'See all');
  await page.getByRole('radio', { name: 'All' }).click();
  await page.getByRole('button', { name: /, 77.4 kg$/ }).click();
  // After the reload, the day in the address is all that is left of the entry.
  await page.reload();
  await field.fill('77');
  await press(page, 'Submit');
  await page.getByRole('tab', { name: 'Me', exact: true }).click();
  await press(page, 'See all');
  await page.getByRole('radio', { name: 'All' }).click();
  const entry = page.getByTestId('button_weightHistoryRecord');
  await expect(entry).toHaveCount(1);
  // On New Year’s Day, the year stands before the month in place of the weekday.
  await expect(entry).toHaveAccessibleName(new RegExp(`^[\\w,]+ ${today}, 77 kg$`));
  await entry.click();
  await press(page, '-0.1 kg');
  await press(page, 'Close');
  await press(page, '+ Log weight');
  await field.fill('76.5');
  await press(page, 'Submit');
  await expect(page.getByRole('button', { name: 'Today, 76.5 kg' })).toBeVisible();
  await expect(page.getByRole('button', { name: / 77 kg$/ })).toBeVisible();
});

test('a field of zeros takes the digits of a treadmill, however often it was pressed', async ({ page }) => {
  await openSignedIn(page, '/Client/Me/WorkoutHistory', { hasRun: true });
  await press(page, 'Add data');
  const minutes = page.getByLabel('Minutes');
  for (let count = 0; count < 2; count++) await minutes.click();
  await page.keyboard.type('25');
  await expect(minutes).toHaveValue('25');
  const distance = page.getByLabel('Distance');
  await distance.click();
  await page.keyboard.type('0.');
  await distance.click();
  for (let count = 0; count < 2; count++) await page.keyboard.press('ArrowRight');
  await page.keyboard.type('85');
  await expect(distance).toHaveValue('0.85');
});

test('while the profile can’t be fetched, neither a plan nor a lost weight is shown, and no meal plan offered', async ({
  page,
}) => {
  const profile = `${backend}/api/v2/me`;
  await page.route(profile, (route) => route.fulfill({ status: 400, json: { success: false } }));
  const answers = { would_like_meal_plan: 'meal_plan_yes' } as const;
  await openSignedIn(page, '/Client/Me/WeightLog', { hasRun: true, answers });
  await expect(page.getByLabel('Weight (kg)')).toHaveValue('');
  await page.goto('/Client/Home/MeTab');
  await expect(page.locator('[aria-live=polite]').getByText('getting your information')).toBeVisible();
  const known = page.getByText(/^Weight loss plan$|kg lost$/);
  await expect(known).toHaveCount(0);
  await page.getByRole('tab', { name: 'Eat' }).click();
  await expect(page.getByText('Oops, something went wrong while getting your meal plan')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Get meal plan' })).toBeHidden();
  await page.getByRole('tab', { name: 'Me', exact: true }).click();
  await page.unroute(profile);
  await press(page, 'Try again');
  await expect(known).toHaveCount(2);
});

test.describe(() => {
  // Before the app has told the time zone, the server makes a plan that begins on its own day. In America, that can be
  // tomorrow, and this runner needs a workout today.
  test.use({ timezoneId: undefined });

  test('a run counts for the streak, and has the same figures in the history as in its summary', async ({
    context,
    page,
  }) => {
    test.setTimeout(120_000);
    await page.clock.install();
    // With seven training days, there is a workout today, whatever day it is.
    const answers = { weekday: [1, 2, 3, 4, 5, 6, 7] };
    await openSignedIn(page, '/Client/Home/RunTab', { hasRun: true, answers });
    await page.getByTestId('button_startFreeRun').click();
    await expect(page.getByTestId('metric_time')).toHaveText('00:00:01Time');
    const track = recordTrack(new Date());
    for (const place of [...track, ...track.toReversed(), ...track]) {
      await context.setGeolocation(place);
      await page.waitForTimeout(100);
    }
    // A shorter run doesn't count as the day's workout.
    await page.clock.fastForward('15:00');
    await page.getByTestId('button_pauseRun').click();
    await page.getByTestId('button_stopRun').click();
    await press(page, 'Continue');

    await press(page, 'View splits');
    const figures = await readFigures(page);
    await press(page, 'Save activity');
    await expect(page.getByText('1-run streak!')).toBeVisible();
    await press(page, 'Continue');
    await rest(page);
    await press(page, 'Yes, I can!');
    await press(page, 'Yes');
    await expect(page.getByText('1-run streak', { exact: true })).toBeVisible();

    await page.getByRole('tab', { name: 'Me', exact: true }).click();
    await page.getByTestId('button_GoToWorkouts').click();
    await expect.poll(() => readFigures(page)).toEqual(figures);
    const download = page.waitForEvent('download');
    await press(page, 'Share');
    const picture = await readFile(await (await download).path(), 'base64');
    expect(await page.evaluate(measurePath, picture)).toBeGreaterThan(0.005);

    // If somebody goes back before the picture is ready, it isn't shared.
    await page.route('**/*.ttf', async (route) => {
      await page.waitForTimeout(1000);
      await route.continue();
    });
    let downloads = 0;
    page.on('download', () => {
      downloads += 1;
    });
    await press(page, 'Share');
    await press(page, 'Back');
    await page.waitForTimeout(2000);
    expect(downloads).toBe(0);

    // The path of a run that was opened before is still there, so the run can be shared before the server answers.
    await page.route('**/api/runs/*', () => {});
    await page.getByTestId('button_GoToWorkouts').click();
    await expect(page.getByRole('button', { name: 'Share' })).toBeVisible();
  });
});

test('a long history stays where it was scrolled to after a run was opened, and after a look at another app', async ({
  page,
}) => {
  await page.route('**/api/plan/history?page=*', async (route) => {
    const first = 10 * Number(new URL(route.request().url()).searchParams.get('page'));
    await route.fulfill({ json: Array.from({ length: 10 }, (_, index) => createRun(first + index)) });
  });
  await openSignedIn(page, '/Client/Me/WorkoutHistory', {
    hasRun: true,
    answers: { unit_system: 'imperial' },
  });
  const run = page.getByRole('button', { name: /, Run 35,/ });
  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(run).toBeInViewport({ ratio: 1, timeout: 300 });
  }).toPass();
  await rest(page);
  await expect(run).toHaveAccessibleName(
    'Saturday Afternoon Run, Dec 27, 2025, 04:00 PM, Run 35, Time 00:20:00, Distance 1.86 mi, Pace 10:44',
  );
  const place = await run.boundingBox();
  await run.click();
  await expect(page.getByText('Run 35', { exact: true }).last()).toBeVisible();
  // This run is only in the list: the server has no details of it.
  await expect(page.getByText('Avg. pace').locator('../..')).toContainText('1.86 mi');
  await press(page, 'Back');
  await expect.poll(() => run.boundingBox()).toEqual(place);

  const refresh = page.waitForResponse('**/api/plan/history?page=0*');
  await lookElsewhere(page);
  await refresh;
  await rest(page);
  expect(await run.boundingBox()).toEqual(place);
});

const createRun = (id: number) => ({
  id,
  type: 'freeRun',
  free_run_id: id,
  completion_date: new Date(Date.UTC(2026, 1, 1, -24 * id)).toISOString(),
  time_spent: 1200,
  distance: 3000,
  pace: 2.5,
  notes: `Run ${id}`,
  source: 'Tarvo 1.11.12',
});

test('a run that is typed in has the same figures in the history', async ({ page }) => {
  await openSignedIn(page, '/Client/Me/WorkoutHistory', { hasRun: true });
  await expect(page.getByText('You haven’t done any workouts or runs yet.')).toBeVisible();
  await press(page, 'Add data');
  await page.getByLabel('Minutes').fill('4');
  await page.getByLabel('Distance').fill('0.8');
  await page.getByLabel('Calories').fill('52');
  await page.getByLabel('Elevation').fill('12');
  await page.getByTestId('button_selectEffort').click();
  await press(page, 'Continue');
  await page.getByLabel('Notes').fill('New shoes');
  await press(page, 'Save');
  // The run counts for the streak, and the first goal for that is offered now.
  await press(page, 'Continue');
  await rest(page);
  await press(page, 'Yes, I can!');

  await page.getByRole('tab', { name: 'Me', exact: true }).click();
  await page.getByTestId('button_GoToWorkouts').click();
  for (const figure of ['00:04:00', '0.8 km', '5:00', '52', '+12 m', 'New shoes', '5 – Moderate'])
    await expect(page.getByText(figure, { exact: true }).last()).toBeVisible();
});

test('the figures of a treadmill are added after the run, and can be corrected in the history', async ({
  page,
}) => {
  await page.clock.install();
  // With seven training days, no question about a day of rest comes before the run.
  const weekday = [1, 2, 3, 4, 5, 6, 7];
  await openSignedIn(page, '/', { hasRun: true, answers: { weekday, unit_system: 'imperial' } });
  await page.getByTestId('button_toggleRunningMode').click();
  await page.getByTestId('button_startFreeRun').click();
  await expect(page.getByTestId('metric_time')).toHaveText(/:0[1-9]Time$/);
  await page.clock.fastForward('04:00');
  await page.getByTestId('button_pauseRun').click();
  await page.getByTestId('button_stopRun').click();
  await press(page, 'Continue');

  await press(page, 'Add data');
  await page.getByLabel('Seconds').fill('0');
  await page.getByLabel('Distance', { exact: true }).fill('0.4');
  await page.getByLabel('Calories').fill('210');
  await page.getByLabel('Elevation').fill('30');
  await press(page, 'Save');
  const expectFigures = (...figures: string[]) => expect.poll(() => readFigures(page)).toEqual(figures);
  const others = ['210\nCalories', '30 ft\nElevation gain'];
  await expectFigures('00:04:00\nTime', '0.4 mi\nDistance', '10:00\nAvg. pace', ...others);
  await press(page, 'Save activity');
  await expect(page.getByText('1-run streak!')).toBeVisible();

  await page.goto('/Client/Me/WorkoutHistory');
  await page.getByRole('button', { name: /Time 00:04:00, Distance 0.4 mi, Pace 10:00$/ }).click();
  await expectFigures('00:04:00\nTime', '0.4 mi\nDistance', '10:00\nAvg. pace', ...others);
  await press(page, 'Edit data');
  await page.getByLabel('Distance', { exact: true }).fill('0.25');
  const refusal = { success: false, error_message: 'Not today' };
  await page.route('**/api/v2/workouts/*', (route) => route.fulfill({ json: refusal }), { times: 1 });
  await press(page, 'Save');
  await expect(page.getByRole('alert')).toHaveText('Not today');
  await rest(page);
  await press(page, 'Save');
  await expectFigures('00:04:00\nTime', '0.25 mi\nDistance', '16:00\nAvg. pace', ...others);
  await press(page, 'Back');
  await expect(page.getByRole('button', { name: /Distance 0.25 mi, Pace 16:00$/ })).toBeVisible();
});

/** The figures of the run on the screen, and the pace of each split. */
async function readFigures(page: Page) {
  const inSight = (text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true });
  const names = ['Time', 'Distance', 'Avg. pace', 'Calories', 'Elevation gain'];
  const figures = names.map((name) => inSight(name).first().locator('..').innerText());
  const paces = await inSight(/^\d:\d\d$/).allInnerTexts();
  return [...(await Promise.all(figures)), ...paces].map((text) => text.replace('+', ''));
}

/**
 * Runs in the page, not in the test. How much of the map, between the logo and the figures, is as colourful as a path.
 */
async function measurePath(picture: string) {
  const file = await fetch(`data:image/png;base64,${picture}`);
  const image = await createImageBitmap(await file.blob());
  const context = new OffscreenCanvas(1080, 1080).getContext('2d');
  context?.drawImage(image, 0, 0);
  const { data } = context?.getImageData(0, 120, 1080, 720) ?? { data: [] };
  let colorful = 0;
  for (let at = 0; at < data.length; at += 4) {
    const [red = 0, green = 0, blue = 0] = data.slice(at, at + 3);
    if (Math.max(red, green) - blue > 80) colorful += 1;
  }
  return colorful / (1080 * 720);
}
