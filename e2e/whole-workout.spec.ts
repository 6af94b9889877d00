import { expect, type Page, test } from '@playwright/test';
import { keepPace } from './keepPace';
import { limitRounds, press } from './press';
import { inSecondWeek, openSignedIn } from './signIn';

test.use({ permissions: ['geolocation', 'notifications'] });

/** All files of the app and of the coach have to load. */
const longLoad = { timeout: 60_000 };

type Phone = Awaited<ReturnType<typeof keepPace>>;

/** Opens the Run tab, and waits for the last file that the app loads. Until then, its cards can still move. */
async function openRunTab(page: Page, phone: Phone, person: Parameters<typeof openSignedIn>[2]) {
  await openSignedIn(page, '/', person);
  await expect
    .poll(phone.readFetched, longLoad)
    .toContainEqual(expect.stringMatching(/^pose_workout_tutorial/));
}

/**
 * Does a workout without internet, from its preview to the question about the effort. The clock is moved forward, and
 * the runner presses the buttons that wait for them. The coach has to say exactly these cues.
 */
async function play(page: Page, phone: Phone, cues: string[]) {
  await expect.poll(phone.readHeld, longLoad).toEqual(expect.arrayContaining(cues));
  // The runner leaves the house before the workout begins.
  await page.context().setOffline(true);
  await press(page, 'Start workout');
  await press(page, 'Got it');
  const request = page.getByRole('button', { name: /^(Start|Done)$/ });
  const effort = page.getByRole('slider');
  for (let round = 0; !(await effort.isVisible()); round++) {
    await limitRounds(page, round);
    await page.clock.runFor(6000);
    if (!(await request.isVisible())) continue;
    // The runner listens to the coach before they press the button.
    await page.clock.runFor(6000);
    await request.click();
  }
  await expect.poll(phone.readHeard).toEqual(cues);
  await page.context().setOffline(false);
  // A finger that comes while the sheet still slides in would miss the slider.
  await page.clock.runFor(1000);
}

/** What the coach says at the beginning of an exercise, and in the middle of a timed one. */
const counted = (name: string, reps: number) => [`names/name_${name}`, `reps/reps_${reps}`];
const timed = (name: string, seconds: number) => [
  `names/name_${name}`,
  `durations/duration_${seconds}`,
  'others/other_youre_half_way',
];
const warmUp = (way: string) => [
  ...[...counted('hip_circles', 10), ...counted('knee_circles', 10), ...counted('ankle_circles', 10)],
  ...[...timed(way, 300), 'others/other_warmup_completed'],
];

/** Goes through pages that follow each other: finds each one by some of its text, and presses one of its buttons. */
async function leaf(page: Page, pages: Record<string, string>) {
  for (const [text, button] of Object.entries(pages)) {
    await page.getByText(text).last().waitFor();
    // A press that comes sooner would be taken for the second half of the one before.
    await page.clock.runFor(1000);
    await press(page, button);
  }
}

/** Checks that today's workout is marked as done, on the Run tab and in the plan. */
async function expectTickedOff(page: Page, level: string) {
  await page.getByRole('tab', { name: 'Run' }).click();
  await expect(page.getByRole('button', { name: /, Completed$/ })).toBeVisible();
  await page.getByRole('tab', { name: 'Plan' }).click();
  await expect(page.getByRole('button', { name: level })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Today, .+, Completed$/ })).toBeVisible();
}

test('the first run leads to a plan of the right level', async ({ page }) => {
  test.setTimeout(240_000);
  const phone = await keepPace(page, { time: new Date().setHours(9, 0), speed: 1.5 });
  // These answers alone would lead to level 5. With seven training days, there is a workout today, whatever day it is.
  const answers = { estimated_distance: 'up_to_5_km', weekday: [1, 2, 3, 4, 5, 6, 7] };
  await openRunTab(page, phone, { answers });

  await test.step('a guide leads through a walk of 10 minutes', async () => {
    await page.getByRole('tab', { name: 'Plan' }).click();
    await press(page, 'Walk, 10 min');
    await page.getByRole('dialog', { name: 'Walk' }).getByText('10 minutes').click();
    const files = [1, 3, 5, 6, 7, 12, 13];
    const cues = files.map((file) => `guides/fr_10min/guide_fr_walk_${file}`);
    await play(page, phone, cues);
  });

  await test.step('the runner says how hard it was, with keys or a finger', async () => {
    const effort = page.getByRole('slider');
    const keys = ['Home', 'ArrowRight', 'ArrowUp', 'ArrowUp', 'ArrowUp', 'ArrowLeft', 'ArrowDown'];
    for (const key of keys) await effort.press(key);
    await expect(effort).toHaveAttribute('aria-valuetext', /^3 – /);
    await effort.press('End');
    await expect(effort).toHaveAttribute('aria-valuetext', '10 – Maximum effort');
    await effort.click({ position: { x: 20, y: 20 } });
  });

  await test.step('the run is saved and praised', async () => {
    await leaf(page, {
      '1 – Easy': 'Continue',
      'Activity details': 'Save activity',
      '1-run streak!': 'Continue',
      'Well done!': 'Continue',
      'Can you make it to 14 runs?': 'Yes, I can!',
      'Congratulations on finishing your first run!': 'See my plan',
      'Do you like Tarvo?': 'Yes',
    });
  });

  await test.step('the plan has a higher level', async () => {
    await expect(page.getByRole('tab', { name: 'Plan' })).toHaveAttribute('aria-selected', 'true');
    await expectTickedOff(page, 'Advancing jogger, Level 7');
  });
});

test('the coach leads through a whole workout, which is then ticked off', async ({ page }) => {
  test.setTimeout(240_000);
  // With these training days, the second Wednesday of a plan always has the same intervals.
  const phone = await keepPace(page, { time: inSecondWeek(2).getTime(), speed: 4 });
  await openRunTab(page, phone, { hasRun: true, level: 6, answers: { weekday: [3, 6] } });

  await test.step('the coach says each exercise', async () => {
    await press(page, 'Run/walk');
    const round = [...timed('sp_slow_run', 180), ...timed('sp_moderate_walking', 60)];
    const cues = [
      ...warmUp('sp_moderate_walking'),
      ...[...Array<string[]>(6).fill(round).flat(), 'others/other_workout_completed'],
      ...timed('sp_walking', 300),
      ...[
        ...counted('quad_stretch', 2),
        ...counted('hamstring_stretch', 2),
        ...counted('hip_flexor_stretch', 2),
      ],
      'others/other_training_session_completed',
    ];
    await play(page, phone, cues);
  });

  await test.step('the workout is saved and praised', async () => {
    await leaf(page, {
      '5 – Moderate': 'Continue',
      'Activity details': 'Save activity',
      // This page comes after a run of more than 5 km.
      'Well done!': 'Continue',
      '1-run streak!': 'Continue',
      'Can you make it to 4 runs?': 'Yes, I can!',
    });
  });

  await test.step('it is ticked off', () => expectTickedOff(page, 'Advancing jogger, Level 7'));
});

test('an assessment leads to a harder plan', async ({ page }) => {
  test.setTimeout(240_000);
  // With these training days, a plan ends with an assessment on its second Saturday.
  const phone = await keepPace(page, { time: inSecondWeek(5).getTime(), speed: 5 });
  await openRunTab(page, phone, {
    hasRun: true,
    level: 10,
    answers: { weekday: [3, 6], unit_system: 'imperial' },
  });

  await test.step('the assessment ends after its distance', async () => {
    await press(page, 'Assessment');
    await expect(page.getByText('3.48 mi')).toBeVisible();
    await page.getByRole('switch', { name: 'Cool-down' }).click();
    await play(page, phone, [
      ...warmUp('sp_slow_run'),
      ...['names/name_sp_moderate_run', 'others/other_youre_half_way', 'others/other_youre_doing_good'],
      ...['others/other_youre_almost_there', 'others/other_training_session_completed'],
    ]);
  });

  await test.step('it is saved, and leads to the next level', async () => {
    const effort = page.getByRole('slider');
    await effort.dragTo(effort, { targetPosition: { x: 60, y: 24 }, steps: 5 });
    await leaf(page, {
      '2 – Easy': 'Continue',
      'Activity details': 'Save activity',
      'Well done!': 'Continue',
      '1-run streak!': 'Continue',
      'Can you make it to 4 runs?': 'Yes, I can!',
      'have reached level 12': 'See my plan',
      'Do you like Tarvo?': 'Yes',
    });
  });

  await test.step('the next plan ends with a longer assessment', async () => {
    await press(page, 'Next week');
    await page.getByRole('button', { name: /, Assessment/ }).click();
    await expect(page.getByText('3.73 mi')).toBeVisible();
    await press(page, 'Back');
  });

  await test.step('the runs of the assessment can be looked up', async () => {
    await page.getByRole('tab', { name: 'Me', exact: true }).click();
    await page.getByTestId('button_GoToWorkouts').click();
    await press(page, 'Show exercises');
    const runs = page.getByTestId('button_toggleExercises').locator('..');
    for (const figures of [
      /00:0\d:\d\d\sTime\s0\.9\d mi\sDistance\s\+\d+ ft\sElevation\s5:2\d\sPace/,
      /00:18:\d\d\sTime\s3\.4\d mi\sDistance\s\+\d+ ft\sElevation\s5:2\d\sPace/,
    ])
      await expect(runs).toHaveText(figures, { useInnerText: true });
  });
});
