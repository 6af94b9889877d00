import { expect, type Page, test } from '@playwright/test';
import { keepPace } from './keepPace';
import { openSignedIn } from './signIn';

test.use({ permissions: ['geolocation', 'notifications'] });

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();

/** Lets time pass until the workout is over, and does what it asks the runner to do. Returns its exercises. */
async function follow(page: Page) {
  const request = page.getByRole('button', { name: /^(Start|Done)$/ });
  const current = page.getByRole('button', { name: /^Current exercise, / });
  const summary = page.getByTestId('button_saveRun');
  const exercises: string[] = [];
  while (!(await summary.isVisible())) {
    const [label] = await current.evaluateAll((cards) => cards.map((card) => card.getAttribute('aria-label')));
    const exercise = label?.replace('Current exercise, ', '');
    if (exercise && exercise !== exercises.at(-1)) exercises.push(exercise);
    await page.clock.runFor(6000);
    if (await request.isVisible()) await request.click();
  }
  return exercises;
}

/** The summary asks for the effort first. */
async function save(page: Page) {
  await press(page, 'Continue');
  await press(page, 'Save activity');
}

/** Each page after a saved run, by some of its text, and the button that leads on. */
async function leaf(page: Page, pages: Record<string, string>) {
  for (const [text, button] of Object.entries(pages)) {
    await page.getByText(text).waitFor();
    // Sooner, a press would count as the second half of the one before.
    await page.clock.runFor(1000);
    await press(page, button);
  }
}

test('the first run is led by its guide, and the plan begins with it at the level that it speaks for', async ({
  page,
}) => {
  test.setTimeout(120_000);
  const readCues = await keepPace(page, 1.5);
  await page.clock.install();
  // Somebody who begins at level 5 and trains every day, today among them.
  const answers = { estimated_distance: 'up_to_5_km', weekday: [1, 2, 3, 4, 5, 6, 7] };
  await openSignedIn(page, '/', { answers });
  await press(page, 'Your first run');
  await press(page, 'Walk, 10 min');
  await page.getByText('10 minutes').click();
  await press(page, 'Start workout');
  await press(page, 'Got it');
  expect(await follow(page)).toEqual(['Walking, 10:00']);
  const files = [1, 3, 5, 6, 7, 12, 13];
  await expect.poll(readCues).toEqual(files.map((file) => `guides/fr_10min/guide_fr_walk_${file}`));

  await page.getByRole('slider').press('Home');
  await expect(page.getByText('1 – Easy').first()).toBeVisible();
  await save(page);
  await leaf(page, {
    '1-run streak!': 'Continue',
    'Well done!': 'Continue',
    'Can you make it to 14 runs?': 'Yes, I can!',
    'Congratulations on finishing your first run!': 'See my plan',
  });
  await expect(page.getByRole('button', { name: /Level 7$/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Today, .+, Completed$/ })).toBeVisible();
  await page.getByRole('tab', { name: 'Run' }).click();
  await expect(page.getByRole('button', { name: /, Completed$/ })).toBeVisible();
});

test('the coach leads through a workout of the plan, which is then ticked off', async ({ page }) => {
  test.setTimeout(180_000);
  const readCues = await keepPace(page, 4);
  // The second Monday: the first week of a plan has no intervals.
  const monday = new Date();
  monday.setDate(monday.getDate() - monday.getDay() + 8);
  await page.clock.install({ time: monday.setHours(9, 0) });
  await openSignedIn(page, '/', { hasRun: true, level: 6 });

  await press(page, 'Speed & strength training');
  await press(page, 'Start workout');
  await press(page, 'Got it');
  const round = ['Fast run, 200 m', 'Squats, 10 Reps', 'Lunges, 10 Reps', 'Rest, 01:00'];
  expect(await follow(page)).toEqual([
    ...['Hip circles, 10 Reps', 'Knee circles, 10 Reps', 'Ankle circles, 10 Reps', 'Moderate walking, 05:00'],
    ...[...round, ...round, ...round, ...round],
    ...['Slow walking, 05:00', 'Quad stretch, 2 Reps', 'Hamstring stretch, 2 Reps', 'Hip flexor stretch, 2 Reps'],
  ]);
  console.log(await readCues());
  await save(page);
  await leaf(page, { '1-run streak!': 'Continue', 'Can you make it to 6 runs?': 'Yes, I can!' });
  await expect(page.getByRole('button', { name: 'Speed & strength training, Completed' })).toBeVisible();
  await page.getByRole('tab', { name: 'Plan' }).click();
  await expect(page.getByRole('button', { name: /^Today, Monday, .+, Completed$/ })).toBeVisible();
});
