import { readFile } from 'node:fs/promises';
import { expect, type Page, test } from '@playwright/test';
import { recordTrack } from '../test/recordedTrack';
import { lookElsewhere } from './lookElsewhere';
import { press, rest } from './press';
import { backend, openSignedIn, sendFromElsewhere } from './signIn';

/** In America, the midnight of Greenwich still belongs to the day before. */
const timezoneId = 'America/Los_Angeles';
test.use({ timezoneId, permissions: ['geolocation', 'notifications'] });

test('what is typed replaces the zeros of a new run, however often the field was pressed', async ({
  page,
}) => {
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

test('while a profile can’t be fetched, the app guesses neither weight nor plans', async ({ page }) => {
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

test('a run has the same figures in the history as in its summary', async ({ context, page }) => {
  test.setTimeout(120_000);
  await page.clock.install();
  await startRun(page);
  const track = recordTrack(new Date()).filter((_, index) => index % 2 === 0);
  for (const place of [...track, ...track.toReversed(), ...track]) {
    await context.setGeolocation(place);
    await page.waitForTimeout(100);
  }
  await endRun(page, '04:00');
  await press(page, 'View splits');
  const figures = await readFigures(page);
  await press(page, 'Save activity');
  await leaveStreak(page);

  await page.getByRole('tab', { name: 'Me', exact: true }).click();
  await page.getByTestId('button_GoToWorkouts').click();
  await expect.poll(() => readFigures(page)).toEqual(figures);
  // Its path is there, too.
  await expect(page.getByRole('button', { name: 'Share' })).toBeVisible();
});

test.describe(() => {
  // Before the app has told the time zone, the server makes a plan that begins on its own day. In America, that can be
  // tomorrow, and this runner needs a workout today.
  test.use({ timezoneId: undefined });

  test('a run can count as today’s workout', async ({ page }) => {
    await page.clock.install();
    await startRun(page);
    // A shorter run doesn't count.
    await endRun(page, '15:00');
    await press(page, 'Save activity');
    await leaveStreak(page);
    await press(page, 'Yes');
    await expect(page.getByText('1-run streak', { exact: true })).toBeVisible();
    // What the workout would have been can still be read.
    await press(page, /, Completed$/);
    await expect(page).toHaveURL(/PlanWorkout/);
  });
});

test('the picture of a run shows its path', async ({ page }) => {
  await openPastRun(page, 'outdoor');
  const download = page.waitForEvent('download');
  await press(page, 'Share');
  const picture = await readFile(await (await download).path(), 'base64');
  expect(await page.evaluate(measurePath, picture)).toBeGreaterThan(0.005);
});

test('if somebody goes back before the picture of a run is ready, it isn’t shared', async ({ page }) => {
  await openPastRun(page, 'outdoor');
  // The letters are the last thing that the picture needs.
  await page.route('**/*.ttf', async (route) => {
    await page.waitForTimeout(1000);
    await route.continue();
  });
  const letters = page.waitForRequest('**/*.ttf');
  let downloads = 0;
  page.on('download', () => {
    downloads += 1;
  });
  await press(page, 'Share');
  await letters;
  await press(page, 'Back');
  await page.waitForTimeout(2000);
  expect(downloads).toBe(0);
});

test('a run that was opened before can be shared before the server answers', async ({ page }) => {
  await openPastRun(page, 'outdoor');
  const share = page.getByRole('button', { name: 'Share' });
  await expect(share).toBeVisible();
  await press(page, 'Back');
  await page.route('**/api/runs/*', () => {});
  await page.getByTestId('button_goToWorkoutCard').click();
  await expect(share).toBeVisible();
});

test('a long history stays where it was scrolled to', async ({ page }) => {
  await openLongHistory(page);
  const run = page.getByRole('button', { name: /, Run 35,/ });
  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(run).toBeInViewport({ ratio: 1, timeout: 300 });
  }).toPass();
  await rest(page);
  const place = await run.boundingBox();
  await run.click();
  await expect(page.getByText('Run 35', { exact: true }).last()).toBeVisible();
  await press(page, 'Back');
  await expect.poll(() => run.boundingBox()).toEqual(place);

  const refresh = page.waitForResponse('**/api/plan/history?page=0*');
  await lookElsewhere(page);
  await refresh;
  await rest(page);
  expect(await run.boundingBox()).toEqual(place);
});

test('a run of which the server has no details shows what the list says', async ({ page }) => {
  await openLongHistory(page);
  const run = page.getByRole('button', { name: /, Run 3,/ });
  await expect(run).toHaveAccessibleName(
    'Wednesday Afternoon Run, Jan 28, 2026, 04:00 PM, Run 3, Time 00:20:00, Distance 1.86 mi, Pace 10:44',
  );
  await run.click();
  await expect(page.getByText('Avg. pace').locator('../..')).toContainText('1.86 mi');
});

/** Opens a history without end. Its runs are only in the list: the server has no details of them. */
async function openLongHistory(page: Page) {
  await page.route('**/api/plan/history?page=*', async (route) => {
    const first = 10 * Number(new URL(route.request().url()).searchParams.get('page'));
    await route.fulfill({ json: Array.from({ length: 10 }, (_, index) => createRun(first + index)) });
  });
  const answers = { unit_system: 'imperial' } as const;
  await openSignedIn(page, '/Client/Me/WorkoutHistory', { hasRun: true, answers });
}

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
  await leaveStreak(page);

  await page.getByRole('tab', { name: 'Me', exact: true }).click();
  await page.getByTestId('button_GoToWorkouts').click();
  for (const figure of ['00:04:00', '0.8 km', '5:00', '52', '+12 m', 'New shoes', '5 – Moderate'])
    await expect(page.getByText(figure, { exact: true }).last()).toBeVisible();
});

/** What the screen shows of four minutes on a treadmill. */
const treadmillFigures = (distance: string, pace: string) => [
  '00:04:00\nTime',
  `${distance}\nDistance`,
  `${pace}\nAvg. pace`,
  '210\nCalories',
  '30 ft\nElevation gain',
];

test('the figures of a treadmill are added after the run', async ({ page }) => {
  await page.clock.install();
  await startRun(page, 'treadmill');
  await endRun(page, '04:00');
  await press(page, 'Add data');
  await page.getByLabel('Seconds').fill('0');
  await page.getByLabel('Distance', { exact: true }).fill('0.4');
  await page.getByLabel('Calories').fill('210');
  await page.getByLabel('Elevation').fill('30');
  await press(page, 'Save');
  const figures = treadmillFigures('0.4 mi', '10:00');
  await expect.poll(() => readFigures(page)).toEqual(figures);
  await press(page, 'Save activity');
  await expect(page.getByText('1-run streak!')).toBeVisible();

  await page.goto('/Client/Me/WorkoutHistory');
  await page.getByRole('button', { name: /Time 00:04:00, Distance 0.4 mi, Pace 10:00$/ }).click();
  await expect.poll(() => readFigures(page)).toEqual(figures);
});

test('the figures of a treadmill can be corrected in the history', async ({ page }) => {
  await openPastRun(page, 'treadmill');
  await expect.poll(() => readFigures(page)).toEqual(treadmillFigures('0.4 mi', '10:00'));
  await press(page, 'Edit data');
  await page.getByLabel('Distance', { exact: true }).fill('0.25');
  const refusal = { success: false, error_message: 'Not today' };
  await page.route('**/api/v2/workouts/*', (route) => route.fulfill({ json: refusal }), { times: 1 });
  await press(page, 'Save');
  await expect(page.getByRole('alert')).toHaveText('Not today');
  await rest(page);
  await press(page, 'Save');
  await expect.poll(() => readFigures(page)).toEqual(treadmillFigures('0.25 mi', '16:00'));
  await press(page, 'Back');
  await expect(page.getByRole('button', { name: /Distance 0.25 mi, Pace 16:00$/ })).toBeVisible();
});

/** Begins a run without a plan. */
async function startRun(page: Page, mode?: 'treadmill') {
  // With seven training days, there is a workout today, whatever day it is.
  const weekday = [1, 2, 3, 4, 5, 6, 7];
  const answers = { weekday, unit_system: mode ? 'imperial' : 'metric' } as const;
  await openSignedIn(page, '/Client/Home/RunTab', { hasRun: true, answers });
  if (mode) await page.getByTestId('button_toggleRunningMode').click();
  await page.getByTestId('button_startFreeRun').click();
  await expect(page.getByTestId('metric_time')).toHaveText(/:0[1-9]Time$/);
}

/** Ends the run after some more minutes, which pass at once. */
async function endRun(page: Page, minutes: string) {
  await page.clock.fastForward(minutes);
  await page.getByTestId('button_pauseRun').click();
  await page.getByTestId('button_stopRun').click();
  await press(page, 'Continue');
}

/** The run counts for the streak, and the first goal for that is offered now. */
async function leaveStreak(page: Page) {
  await expect(page.getByText('1-run streak!')).toBeVisible();
  await press(page, 'Continue');
  await rest(page);
  await press(page, 'Yes, I can!');
}

/** Opens the history of somebody who has run for four minutes, and that run. */
async function openPastRun(page: Page, mode: 'outdoor' | 'treadmill') {
  const email = await openSignedIn(page, '/', { hasRun: true, answers: { unit_system: 'imperial' } });
  const figures = { total_time: 240, distance: 643.7, pace: 2.682, calories: 210, elevation_gain: 9.1 };
  const reply = await sendFromElsewhere(page, email, 'v2/workouts', {
    type: 'free-run',
    status: 'free_run',
    source: 'Tarvo 1.11.12',
    source_device: 'app',
    mode,
    completion_date: new Date().toISOString(),
    time_spent: 240,
    calories: 210,
    runs: [figures],
  });
  const { runs } = await reply.json();
  if (mode === 'outdoor')
    await sendFromElsewhere(page, email, `v2/runs/${runs[0].id}/points`, recordTrack(new Date()));
  await page.goto('/Client/Me/WorkoutHistory');
  await page.getByTestId('button_goToWorkoutCard').click();
}

/** The figures of the run on the screen, and the pace of each split. */
async function readFigures(page: Page) {
  // The picture for others has texts, too. Those are no `div`.
  const inSight = (text: string | RegExp) =>
    page.getByText(text, { exact: true }).filter({ visible: true }).and(page.locator('div'));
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
