import { readFile } from 'node:fs/promises';
import { expect, type Page, test } from '@playwright/test';
import { press, rest } from './press';
import { backend, inSecondWeek, openSignedIn, sendFromElsewhere } from './signIn';

test.use({ permissions: ['geolocation', 'notifications'] });

test('a run of 10 km earns two medals', async ({ page }) => {
  const email = await openRunner(page);
  await typeInRun(page, email, '10.2');
  await expect(page.getByText('Congrats on crushing your first milestone.')).toBeVisible();
  await goOnFrom(page, 'Well done!');
  await expect(page.getByText('10K is no joke')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'You did it!' })).toBeFocused();
  await press(page, 'Share');
  await expect(page.getByText('10K is no joke')).toBeHidden();
  await expect(page.getByText('10K', { exact: true }).filter({ visible: true }).first()).toBeVisible();
  await press(page, 'Close');
  await rest(page);
  await press(page, 'Continue');
  await expect(page.getByRole('heading', { name: '1-run streak!' })).toBeFocused();
});

test('after a run, a goal for the streak can be chosen', async ({ page }) => {
  const email = await openRunner(page);
  await typeInRun(page, email, '2');
  await goOnFrom(page, '1-run streak!');
  // Here, the same button accepts a goal.
  await expect(page.getByRole('heading', { name: 'Can you make it to 6 runs?' })).toBeFocused();
  await press(page, 'I’m not sure...');
  await page.getByRole('radio', { name: '12 runs' }).click();
  await rest(page);
  await page.getByRole('button', { name: 'Commit to my goal' }).dblclick();
  await expect(page.getByText('11 more runs to 12-run streak')).toBeVisible();
  // The second press has not answered the question that comes next: whether this was the workout of the day.
  await press(page, 'No');
});

test('only a run that reaches the goal leads to a trophy and the next goal', async ({ page }) => {
  const email = await openRunner(page);
  await sendFromElsewhere(page, email, 'client/streaks', { streak_goal: 2 });
  await typeInRun(page, email, '2');
  await goOnFrom(page, '1-run streak!');
  await expect(page.getByText('1 more run to 2-run streak')).toBeVisible();

  await typeInRun(page, email, '2');
  await goOnFrom(page, '2-run streak!');
  await expect(page.getByText('Congrats on completing your 2-run streak!')).toBeVisible();
  await press(page, 'Share');
  await expect(page.getByRole('heading', { name: 'Be proud. Share it.' })).toBeVisible();
  // The figure on the trophy.
  await expect(page.getByText('2', { exact: true }).filter({ visible: true }).first()).toBeVisible();
  const download = page.waitForEvent('download');
  await press(page, 'More');
  await download;
  await press(page, 'Close');
  await rest(page);
  await press(page, 'Continue');
  await expect(page.getByRole('heading', { name: 'Can you make it to 8 runs?' })).toBeFocused();
  await rest(page);
  await press(page, 'Yes, I can!');
  await expect(page.getByText('6 more runs to 8-run streak')).toBeVisible();
});

test('the rules of the streaks game can be read', async ({ context, page }) => {
  await openAfterRun(page);
  const rules = context.waitForEvent('page');
  await press(page, 'Learn more');
  await expect((await rules).getByRole('heading')).toHaveText('Streaks game');
});

test('the picture of a medal is shared whole', async ({ page }) => {
  await openAfterRun(page);
  await page.getByTestId('button_GoToTrophies').click();
  await expect(page.getByRole('heading', { name: 'Trophy case' })).toBeVisible();
  await expect(page.getByRole('button', { name: /^10K run/ })).toBeVisible();
  await page.getByRole('button', { name: /^5K run/ }).click();
  const download = page.waitForEvent('download');
  await press(page, 'Share');
  const picture = await readFile(await (await download).path(), 'base64');
  const { size, corners, darkShare } = await inspect(page, picture);
  expect(size).toEqual([1080, 1080]);
  // The blue background reaches all corners. "5K" stands in the middle of the medal, in letters so heavy that they
  // cover much of that part.
  for (const [red = 0, , blue = 0] of corners) expect(blue - red).toBeGreaterThan(80);
  expect(darkShare).toBeGreaterThan(0.4);
});

/** Opens the app for somebody on a day with a workout in the plan: they are asked whether their run was that one. */
async function openRunner(page: Page) {
  await page.clock.install({ time: inSecondWeek(0) });
  const email = await openSignedIn(page, '/', { hasRun: true });
  await page.getByTestId('button_startFreeRun').waitFor();
  return email;
}

/** Opens the Me tab for somebody who has a streak, and has just run 10 km. */
async function openAfterRun(page: Page) {
  const email = await openSignedIn(page, '/', { hasRun: true });
  await letStreakGrow(page, email);
  await sendFromElsewhere(page, email, 'v2/workouts', {
    type: 'free-run',
    status: 'free_run',
    source: 'Tarvo 1.11.12',
    source_device: 'app',
    mode: 'outdoor',
    completion_date: new Date().toISOString(),
    runs: [{ distance: 10_200, total_time: 4800, pace: 2.1 }],
  });
  await page.getByRole('tab', { name: 'Me' }).click();
}

/** The next run makes the streak longer, whatever it was. */
const letStreakGrow = (page: Page, email: string) =>
  page.request.post(`${backend}/dev/streaks`, { data: { email, action: 'increased' } });

async function typeInRun(page: Page, email: string, distance: string) {
  await letStreakGrow(page, email);
  await page.goto('/Client/Me/WorkoutHistory');
  await page.getByTestId('button_headerRight').click();
  await page.getByRole('textbox', { name: 'Minutes' }).fill('80');
  await page.getByRole('textbox', { name: 'Distance' }).fill(distance);
  await page.getByRole('button', { name: 'How did this activity feel?' }).click();
  await page.getByTestId('button_continue').click();
  await press(page, 'Save');
}

async function goOnFrom(page: Page, title: string) {
  await expect(page.getByRole('heading', { name: title, exact: true })).toBeFocused();
  await rest(page);
  await press(page, 'Continue');
}

const inspect = (page: Page, picture: string) =>
  page.evaluate(async (base64) => {
    const image = new Image();
    image.src = `data:image/png;base64,${base64}`;
    await image.decode();
    const { width, height } = image;
    const canvas = Object.assign(document.createElement('canvas'), { width, height });
    const context = canvas.getContext('2d');
    context?.drawImage(image, 0, 0);
    const read = (x: number, y: number, w = 1, h = 1) => [...(context?.getImageData(x, y, w, h).data ?? [])];
    const letters = read(450, 390, 180, 90).filter((_, index) => index % 4 === 0);
    return {
      size: [width, height],
      corners: [read(0, 0), read(1079, 0), read(0, 1079), read(1079, 1079)],
      darkShare: letters.filter((red) => red < 110).length / letters.length,
    };
  }, picture);
