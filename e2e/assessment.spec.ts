import { rm } from 'node:fs/promises';
import { join } from 'node:path';
import { expect, type Page, test } from '@playwright/test';
import { bundle } from '../scripts/buildStepCounter.cjs';
import { type StepCounterReport, writeReport } from '../src/platform/stepCounter/messages';
import { recordRunner } from './recordRunner';
import { openSignedIn, switchOn } from './signIn';

/** What Chromium plays as its camera. */
const film = join(process.env.BUILDS ?? '.local', `runner-${process.pid}.mjpeg`);

test.use({
  permissions: ['accelerometer', 'camera', 'geolocation', 'gyroscope', 'notifications'],
  launchOptions: async ({ launchOptions }, use) =>
    use({
      ...launchOptions,
      args: [
        ...(launchOptions.args ?? []),
        '--use-fake-device-for-media-stream',
        `--use-file-for-fake-video-capture=${film}`,
      ],
    }),
});

test.afterAll(() => rm(film, { force: true }));

for (const stepsPerMinute of [100, 160]) {
  test(`${stepsPerMinute} steps a minute are counted in pictures of a runner`, async ({ page }) => {
    test.setTimeout(180_000);
    const script = bundle('e2e/pages/countPictures.ts');
    await page.route('**/*', (route) =>
      route.fulfill({ contentType: 'text/html', body: `<!doctype html><script>${script}</script>` }),
    );
    await page.goto('/');
    const steps = await page.evaluate(`countPictures(${stepsPerMinute}, 60)`);
    expect(Math.abs(Number(steps) - stepsPerMinute) / stepsPerMinute).toBeLessThan(0.05);
  });
}

test('a minute in front of the camera is the first run', async ({ page }) => {
  test.setTimeout(180_000);
  await openExercise(page);
  await expect(page.getByText('Found you!')).toBeVisible({ timeout: 30_000 });
  await expect(page.getByText('Your results are ready!')).toBeVisible({ timeout: 90_000 });
  await page.getByRole('button', { name: 'See my plan' }).click();
  await expect(page.getByText('1-run streak!')).toBeVisible();
});

test('without steps, the ordinary first run takes the place of the result', async ({ page }) => {
  const report = await openWithCounter(page);
  await report({ type: 'position' });
  await expect(countdown(page)).toBeVisible();
  await report({ type: 'steps', steps: 3, watchedSeconds: 60, followedSeconds: 60 });
  await page.clock.runFor(60_000);

  await expect(page.getByText('Something went wrong')).toBeVisible();
  await page.getByRole('button', { name: 'Run without the camera' }).click();
  await expect(page.getByRole('button', { name: 'Your first run' })).toBeVisible();
  await page.getByRole('tab', { name: 'Plan' }).click();
  await expect(page.getByText('Choose activity')).toBeVisible();
});

test('the run waits until its runner stands in the picture', async ({ page }) => {
  const report = await openWithCounter(page);
  await page.clock.runFor(40_000);
  // The runner has a minute to step back. It begins when the camera does.
  await report({ type: 'looking' });
  await page.clock.runFor(40_000);
  await expect(page.getByText('Something went wrong')).toBeHidden();
  await page.clock.runFor(60_000);
  await expect(page.getByText('The camera couldn’t see you running')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(stepBack(page)).toBeVisible();
  await report({ type: 'position' });
  await expect(page.getByText('Get ready')).toBeVisible();
  // Somebody who leaves the picture has to begin anew.
  await report({ type: 'lost' });
  await expect(stepBack(page)).toBeVisible();
  await report({ type: 'position' });
  await expect(countdown(page)).toBeVisible();
});

test('a camera that fails can be tried again', async ({ page }) => {
  const report = await openWithCounter(page);
  // It has a minute to begin.
  await page.clock.runFor(60_000);
  const failure = page.getByText('The camera can’t count your steps right now');
  await expect(failure).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(stepBack(page)).toBeVisible();
  await report({ type: 'position' });
  await expect(countdown(page)).toBeVisible();
  await report({ type: 'failed' });
  await expect(failure).toBeVisible();
});

test('a result that the server hasn’t heard of is told at the next start', async ({ page, context }) => {
  await test.step('runs until the internet is gone', async () => {
    const report = await openWithCounter(page);
    await report({ type: 'position' });
    await expect(countdown(page)).toBeVisible();
    // The camera has missed some seconds, and with them some steps. Without a correction, 138 steps would lead to
    // another level.
    await report({ type: 'steps', steps: 138, watchedSeconds: 55, followedSeconds: 55 });
    await expect(page.getByText('138', { exact: true })).toBeVisible();
    await context.setOffline(true);
    await page.clock.runFor(60_000);
  });

  await test.step('reads the results', async () => {
    await expect(page.getByText('Your results are ready!')).toBeVisible();
    await expect(page.getByText('151Steps1 minTime')).toBeVisible();
    await expect(page.getByText('Welcome to level 3!')).toBeVisible();
    // Only the summary gets through.
    await page.route('**/summary', async (route) => route.fulfill({ response: await route.fetch() }));
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(page.getByText('35.54', { exact: true })).toBeVisible();
    // The share of fat, and the lean mass.
    await expect(page.getByText('Above average', { exact: true })).toHaveCount(2);
  });

  await test.step('goes home without a word about the streak', async () => {
    await page.getByRole('button', { name: 'See my plan' }).click();
    await page.clock.runFor(10_000);
    await expect(page.getByRole('tab', { name: 'Run', exact: true, includeHidden: true })).toBeVisible();
    await expect(page.getByText('Your results are ready!')).toBeHidden();
    await expect(page.getByText('1-run streak!')).toBeHidden();
  });

  await test.step('comes back with internet', async () => {
    await context.setOffline(false);
    await page.goto('/');
    await expect(page.getByText('1-run streak')).toBeVisible();
    await expect(page.getByText('Completed')).toBeVisible();
  });
});

test('whoever refuses the camera is led to the ordinary first run', async ({ page, context }) => {
  await openIntroduction(page);
  // A second after the home screen, the app would ask for notifications again.
  await page.waitForTimeout(2000);
  await context.clearPermissions();
  await page.getByRole('button', { name: 'Let’s start' }).click();
  await expect(page.getByText('You don’t need the camera')).toBeVisible();
  await page.getByRole('button', { name: 'Run without the camera' }).click();
  await expect(page.getByRole('button', { name: 'Your first run' })).toBeVisible();
});

test('whoever has blocked the camera before can run without it, or open the settings', async ({ page }) => {
  await page.addInitScript(() => {
    const query = navigator.permissions.query.bind(navigator.permissions);
    navigator.permissions.query = async (permission) => {
      const status = await query(permission);
      if (String(permission.name) === 'camera') Object.defineProperty(status, 'state', { value: 'denied' });
      return status;
    };
  });
  await openIntroduction(page);
  const start = page.getByRole('button', { name: 'Let’s start' });
  await start.click();
  await page.getByRole('button', { name: 'Open settings' }).click();
  await expect(page.getByText('Change permissions in the site settings')).toBeVisible();
  await start.click();
  await page.getByRole('button', { name: 'Run without the camera' }).click();
  await expect(page.getByRole('button', { name: 'Your first run' })).toBeVisible();
});

const stepBack = (page: Page) => page.getByText('Move back until your');
/** What is left of the minute, once it has begun. A busy machine can miss a single second of it. */
const countdown = (page: Page) => page.getByText(/^00:[0-5]\d$/);

async function openIntroduction(page: Page) {
  await recordRunner(page, film, 150);
  // Only this page offers the assessment. All others have the ordinary first run.
  await switchOn(page, 'ml_assessment');
  // Lets the phone lean against the wall as it should.
  const phone = await page.context().newCDPSession(page);
  await phone.send('DeviceOrientation.setDeviceOrientationOverride', { alpha: 0, beta: 66, gamma: 0 });
  await openSignedIn(page);
  await page.getByRole('button', { name: 'Start assessment' }).click();
}

/** Opens the exercise, up to the moment at which the runner has to step back. */
async function openExercise(page: Page) {
  await openIntroduction(page);
  await page.getByRole('button', { name: 'Let’s start' }).click();
  await expect(stepBack(page)).toBeVisible();
}

/**
 * Opens the exercise with a clock that can be put forward, and without the page that counts the steps. The returned
 * function reports what the test wants in its place.
 */
async function openWithCounter(page: Page) {
  await page.clock.install();
  const script = `parent.postMessage('steps:{"type":"ready"}', origin)`;
  await page.route('**/*stepCounter*', (route) =>
    route.fulfill({ contentType: 'text/html', body: `<!doctype html><script>${script}</script>` }),
  );
  await openExercise(page);
  return async (report: StepCounterReport) => {
    await page
      .frameLocator('iframe')
      .locator('html')
      .evaluate((_, message) => parent.postMessage(message, origin), writeReport(report));
  };
}
