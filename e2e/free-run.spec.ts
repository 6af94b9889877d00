import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type BrowserContext, chromium, expect, type Page, test } from '@playwright/test';
import { applyChange, type Plain } from '@/core/persistence/changes';
import type { HistoryRun, HistoryWorkoutItem } from '@/records/history';
import type { TarvoLocation } from '@/records/run';
import { signIn } from '../server/testing/signUp';
import { recordTrack } from '../test/recordedTrack';
import { countDrawings } from './countDrawings';
import { limitRounds } from './press';
import { backend, openSignedIn } from './signIn';
import { startChromium } from './startChromium';

type Place = Pick<TarvoLocation, 'latitude' | 'longitude' | 'accuracy'>;

const track = recordTrack(new Date());
/** Runs to and fro on the track, without end. */
function* runOn(): Generator<Place, never> {
  while (true) {
    yield* track.slice(1);
    yield* track.slice(0, -1).reverse();
  }
}
/** The length of the track: the sum of all its steps. */
const kilometres = 0.497;

/** Opens the Run tab for somebody who has done their first run, and allows the location. */
async function openRunTab(context: BrowserContext, page: Page) {
  await context.grantPermissions(['geolocation', 'notifications']);
  const email = await openSignedIn(page, '/', { hasRun: true });
  await page.getByTestId('button_startFreeRun').waitFor();
  return email;
}

/** Starts a free run for somebody new, and moves the clock past its count-in. Returns their address. */
async function startRun(context: BrowserContext, page: Page) {
  await page.clock.install();
  const email = await openRunTab(context, page);
  await page.getByTestId('button_startFreeRun').click();
  for (let round = 0; (await readFigures(page)).time === 0; round++) {
    await limitRounds(page, round);
    await page.clock.fastForward(1000);
  }
  return email;
}

/** Does a free run along the way. Afterwards some minutes pass, because nobody can save a run of a few seconds. */
async function runAlong(context: BrowserContext, page: Page, way: Place[]) {
  const email = await startRun(context, page);
  // The page of the splits has no map, which takes long to follow so fast a runner.
  await page.getByTestId('button_viewSplits').click();
  await move(context, page, way);
  await page.getByTestId('button_back').click();
  await page.clock.fastForward('08:00');
  return email;
}

/**
 * Moves the phone along the way, much faster than anybody runs, and rests for some milliseconds at each place. A busy
 * browser would leave out places, so each is waited for.
 */
async function move(context: BrowserContext, page: Page, way: Iterable<Place>, restTime = 0) {
  const phone = await context.newCDPSession(page);
  await page.evaluate(followPhone);
  for (const { latitude, longitude, accuracy } of way) {
    await phone.send('Emulation.setGeolocationOverride', { latitude, longitude, accuracy });
    const arrival = page.waitForFunction(`globalThis.latitude === ${latitude}`);
    await Promise.all([arrival, page.waitForTimeout(restTime)]);
  }
}

/** Runs in the page, not in the test. */
const followPhone = () =>
  void navigator.geolocation.watchPosition(({ coords: { latitude } }) =>
    Object.assign(globalThis, { latitude }),
  );

/** What the screen of the run shows: the time, also in seconds, and the distance. */
async function readFigures(page: Page) {
  const [clock = ''] = (await page.getByTestId('metric_time').innerText()).split('\n');
  const distance = Number.parseFloat(await page.getByTestId('metric_distance').innerText());
  return { clock, time: toSeconds(clock), distance };
}

const toSeconds = (clock: string) => clock.split(':').reduce((sum, part) => 60 * sum + Number(part), 0);

/** The only run that the server has of this person, with its points. */
async function readSavedRun(email: string) {
  const { idToken } = await signIn(backend, email);
  const ask = async <Reply>(path: string): Promise<Reply> => {
    const headers = { authorization: `Bearer ${idToken}` };
    return (await fetch(`${backend}${path}`, { headers })).json();
  };
  const history = await ask<HistoryWorkoutItem[]>('/api/plan/history');
  expect(history).toHaveLength(1);
  const { runs } = await ask<{ runs: HistoryRun[] }>(`/api/workouts/${history[0]?.id}`);
  return { ...history[0], run: runs[0] };
}

/** What is stored of a slice: first its whole state, then changes of it. */
async function readStored<Kept extends Plain>(page: Page, slice: string): Promise<Kept> {
  const texts = await page.evaluate(readRows, `@Strido:state/${slice}`);
  const [whole, ...later] = texts.map((text) => JSON.parse(text));
  for (const { changes } of later) for (const change of changes) applyChange(whole.state, change);
  return whole.state;
}

/** The places of the run under way, as they are stored. */
async function readStoredPlaces(page: Page) {
  const { trackableRun } = await readStored<{ trackableRun: { path: Place[] } }>(page, 'location');
  return placesOf(trackableRun.path);
}

/** Runs in the page, not in the test. */
const readRows = (entry: string) =>
  new Promise<string[]>((resolve, reject) => {
    const opening = indexedDB.open('tarvo', 1);
    opening.onerror = reject;
    opening.onsuccess = () => {
      const range = IDBKeyRange.bound([entry, 0], [entry, Number.MAX_SAFE_INTEGER]);
      const reading = opening.result.transaction('rows').objectStore('rows').getAll(range);
      reading.onsuccess = () => resolve(reading.result.map(({ text }) => text));
    };
  });

const placesOf = (points: readonly Place[] = []) =>
  points.map(({ latitude, longitude }) => `${latitude} ${longitude}`);

test('each second of a free run, only its clock is drawn again', async ({ context, page }) => {
  const readDrawings = await countDrawings(page);
  await startRun(context, page);
  await expect(page.getByText('Go!')).toBeHidden();
  const readTime = async () => (await readFigures(page)).time;
  const start = await readTime();
  await readDrawings('metric_time');
  await expect.poll(readTime).toBeGreaterThan(start + 2);
  const { inside, outside } = await readDrawings('metric_time');
  expect([inside > 0, outside]).toEqual([true, 0]);
});

test('a free run is measured, and its summary shows the same figures', async ({ context, page }) => {
  test.setTimeout(120_000);
  await runAlong(context, page, [...track, ...track.slice(0, -1).reverse(), ...track.slice(1)]);
  await page.getByTestId('button_pauseRun').click();
  const { clock, time, distance } = await readFigures(page);
  expect(Math.abs(distance / (3 * kilometres) - 1)).toBeLessThan(0.02);

  await page.getByRole('button', { name: 'End workout' }).click();
  await page.getByTestId('button_continue').click();
  const shown = (text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true });
  await expect(shown(clock)).toBeVisible();
  await expect(shown(`${distance} km`)).toBeVisible();
  const pace = await shown(/^\d:\d\d$/).innerText();
  expect(Math.abs(toSeconds(pace) - time / distance)).toBeLessThan(2);
  await page.getByTestId('button_toggleSplits').click();
  await expect(shown('1')).toBeVisible();
  await expect(shown(String(distance))).toBeVisible();
});

test('the screen of a free run can be locked', async ({ context, page }) => {
  await startRun(context, page);
  const lock = page.getByRole('button', { name: 'Tap & hold to lock run screen' });
  await lock.click();
  await expect(page.getByRole('alert')).toHaveText('Tap & hold to lock run screen');
  await lock.click({ delay: 700 });
  await expect(page.getByText('Screen locked')).toBeVisible();
  const unlock = page.getByRole('button', { name: 'Tap & hold to unlock run screen' });
  await unlock.click();
  await expect(page.getByRole('alert')).toHaveText('Tap & hold to unlock run screen');
  await expect(page.getByTestId('button_viewSplits')).toBeDisabled();
  // The finger of a runner doesn't keep still.
  await unlock.hover();
  await page.mouse.down();
  await unlock.hover({ position: { x: 20, y: 20 } });
  await page.waitForTimeout(700);
  await page.mouse.up();
  await expect(page.getByTestId('button_viewSplits')).toBeEnabled();
  await page.getByTestId('button_pauseRun').click({ delay: 700 });
  await expect(page.getByText('Paused')).toBeInViewport();
});

test('the phone’s back button only pauses a free run, and a double press on Stop begins no other one', async ({
  context,
  page,
}) => {
  await startRun(context, page);
  await page.getByTestId('button_viewSplits').click();
  await page.goBack();
  await expect(page.getByText('Paused')).toBeInViewport();
  const paused = await readFigures(page);
  await page.waitForTimeout(1500);
  expect(await readFigures(page)).toEqual(paused);

  const { x = 0, y = 0 } = (await page.getByTestId('button_stopRun').boundingBox()) ?? {};
  await page.mouse.click(x + 30, y + 30);
  await page.waitForTimeout(150);
  await page.mouse.click(x + 30, y + 30);
  await page.waitForTimeout(1000);
  await expect(page).toHaveURL('/Client/Home/RunTab');
  await expect(page.getByTestId('button_startFreeRun')).toBeInViewport();
});

test('a free run that ends without internet reaches the server later', async ({ context, page }) => {
  test.setTimeout(120_000);
  const email = await runAlong(context, page, track);
  await context.setOffline(true);
  await page.getByTestId('button_pauseRun').click();
  const { distance } = await readFigures(page);
  await page.getByTestId('button_stopRun').click();
  await page.getByTestId('button_continue').click();
  await expect(page.getByText(`${distance} km`, { exact: true }).filter({ visible: true })).toBeVisible();
  // The map shows the way, not the drawing that stands in its place.
  await expect(page.locator('svg[viewBox="0 0 390 520"]').filter({ visible: true })).toHaveCount(0);
  await page.getByTestId('button_saveRun').click();
  await expect(page.getByRole('alert')).toContainText('Your activity is kept on this phone');
  await expect(page).not.toHaveURL(/RunSummary/);
  // The alert covers no button of the next run.
  await page.getByTestId('button_startFreeRun').click();
  await page.getByTestId('button_pauseRun').click();
  await page.getByTestId('button_viewSplits').click();
  await page.getByTestId('button_back').click();
  await expect(page.getByTestId('button_play')).toBeInViewport();

  await context.setOffline(false);
  await expect(async () => {
    expect(placesOf((await readSavedRun(email)).run?.points)).toEqual(placesOf(track));
  }).toPass();
});

test('if the server ends the session during a run, the run can be saved after signing in again', async ({
  context,
  page,
}) => {
  test.setTimeout(120_000);
  const email = await runAlong(context, page, track);
  await page.request.post(`${backend}/dev/sessions/expire`, { data: { email, refreshTokensToo: true } });
  await page.getByTestId('button_pauseRun').click();
  const { distance } = await readFigures(page);
  await page.getByTestId('button_stopRun').click();
  await page.getByTestId('button_continue').click();
  await page.getByTestId('button_saveRun').click();

  await expect(page.getByRole('alert')).toHaveText('You’ve been signed out. Sign in again to save your run.');
  // Somebody who reads this may close the app and try again.
  await page.reload();
  await page.getByLabel("What's your email?").fill(email);
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  await page.getByText('Welcome back!').waitFor();
  const { code } = await (await page.request.get(`${backend}/dev/codes/${email}`)).json();
  await page.getByLabel('Code').fill(code);

  await page.getByTestId('button_continue').click();
  await expect(page.getByText(`${distance} km`, { exact: true })).toBeVisible();
  await page.getByTestId('button_saveRun').click();
  await expect(page).not.toHaveURL(/RunSummary/);
  const saved = Number((await readSavedRun(email)).distance);
  expect(Math.abs(saved / 1000 - distance)).toBeLessThan(0.01);
});

test('a free run loses nothing, however often and whenever the browser is killed', async ({
  baseURL,
  launchOptions,
}) => {
  test.setTimeout(600_000);
  const app = String(baseURL);
  const profile = await mkdtemp(join(tmpdir(), 'tarvo-run-'));
  const first = await chromium.launchPersistentContext(profile, { ...launchOptions, baseURL });
  const email = await openRunTab(first, first.pages()[0] ?? (await first.newPage()));
  await first.close();

  async function open() {
    const { context, kill } = await startChromium(profile);
    const page = await context.newPage();
    await context.grantPermissions(['geolocation', 'notifications'], { origin: app });
    await page.goto(app);
    const resume = page.getByRole('button', { name: 'Resume workout' });
    return { context, page, kill, resume, summary: page.getByTestId('button_saveRun') };
  }
  const soon = (page: Page, milliseconds: number) => page.waitForTimeout(Math.random() * milliseconds);

  const way = runOn();
  const take = (count: number) => Array.from({ length: count }, () => way.next().value);
  let confirmed = { time: 0, distance: 0, places: [] as string[], splits: [] as { distance: number }[] };
  /** Milliseconds for which the run may have gone on since then. While the browser is closed, it doesn't. */
  let sinceConfirmed = 0;

  await test.step('the browser is killed while the run is counted in, under way or paused', async () => {
    for (let life = 1; life <= 8; life++) {
      const { context, page, kill, resume } = await open();
      let start = Date.now();
      await (life === 1 ? page.getByTestId('button_startFreeRun') : resume).click();
      if (life % 4 === 0) {
        // Still in the count-in.
        await soon(page, 2500);
        await kill();
        sinceConfirmed += Date.now() - start;
        continue;
      }
      await page.waitForTimeout(3200);
      const { time, distance } = await readFigures(page);
      expect(time).toBeGreaterThanOrEqual(confirmed.time);
      expect(time).toBeLessThan(confirmed.time + 1 + (sinceConfirmed + Date.now() - start) / 1000);
      expect(distance).toBeGreaterThanOrEqual(confirmed.distance);

      await move(context, page, take(30), 200);
      if (life % 3 === 0) await page.getByTestId('button_pauseRun').click();
      start = Date.now();
      const figures = await readFigures(page);
      await page.waitForTimeout(100);
      const places = await readStoredPlaces(page);
      const { splits } = await readStored<{ splits: { distance: number }[] }>(page, 'freeRun');
      confirmed = { ...figures, splits, places };
      const end = move(context, page, take(8), 200).catch(() => {});
      await soon(page, 1500);
      await kill();
      sinceConfirmed = Date.now() - start;
      await end;
    }
    expect(confirmed.splits.length).toBeGreaterThan(0);
  });

  // The server has the run long before the app gets its answer. Each life may last longer than the one before it, so
  // that a slow machine gets to the end, too.
  const close = await test.step('it is killed while the run is stopped and saved', async () => {
    for (let life = 1; ; life++) {
      const { page, kill, resume, summary } = await open();
      const home = page.getByTestId('button_startFreeRun');
      await home.or(summary).filter({ visible: true }).first().waitFor();
      const rest = resume.or(summary).waitFor({ timeout: 10_000 });
      const isSaved = await rest.then(
        () => false,
        () => true,
      );
      if (isSaved) return kill;
      await limitRounds(page, life, 15);
      if (await resume.isVisible()) {
        await resume.click();
        await page.waitForTimeout(3200);
        await page.getByTestId('button_pauseRun').click();
        await page.getByTestId('button_stopRun').click();
        await soon(page, 200 * life);
      } else {
        await page.route('**/api/v2/**', async (route) => {
          try {
            const response = await route.fetch();
            if (life > 4) await route.fulfill({ response });
          } catch {
            // The browser was killed meanwhile.
          }
        });
        await page.getByTestId('button_continue').click();
        await summary.click();
        await soon(page, 500 * life);
      }
      await kill();
    }
  });

  await test.step('the server has the whole run', async () => {
    // If the browser was killed while it sent the points, the app sends them again a minute after its next start.
    await expect(async () => {
      const { time_spent, distance = 0, splits = [], run: saved } = await readSavedRun(email);
      expect(time_spent).toBeGreaterThanOrEqual(confirmed.time);
      expect(distance / 1000).toBeGreaterThanOrEqual(confirmed.distance - 0.005);
      expect(splits.slice(0, confirmed.splits.length)).toMatchObject(
        confirmed.splits.map((split) => ({ distance: split.distance })),
      );
      expect(placesOf(saved?.points).slice(0, confirmed.places.length)).toEqual(confirmed.places);
    }).toPass({ timeout: 90_000 });
  });
  await close();
  await rm(profile, { recursive: true, force: true });
});
