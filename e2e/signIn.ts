import { expect, type Page } from '@playwright/test';
import { addDays, setHours, startOfISOWeek } from 'date-fns';
import { version } from '../package.json';
import { signIn, signUp, usualAnswers } from '../server/testing/signUp';

export const backend = `http://localhost:${process.env.BACKEND_PORT ?? 4010}`;

/**
 * Opens the app for a new person who is already signed in, and returns their address. With `hasRun`, they have done
 * their first run, and have a plan.
 */
export async function openSignedIn(
  page: Page,
  path = '/',
  {
    hasRun = false,
    level,
    answers = {},
  }: { hasRun?: boolean; level?: number; answers?: Partial<Parameters<typeof signUp>[2]> } = {},
) {
  const email = `${crypto.randomUUID()}@example.com`;
  const { code, idToken, refreshToken } = await signUp(backend, email, { ...usualAnswers, ...answers });
  if (hasRun) await markFirstRun(page, email, code);
  if (level !== undefined) {
    const headers = { authorization: `Bearer ${idToken}` };
    await page.request.patch(`${backend}/api/plan/reset`, {
      headers,
      data: { score: level, trigger: 'manual' },
    });
  }
  // On a page without the app, because the app looks for a session when it starts.
  await page.goto('/maplibre-gl.css');
  await page.evaluate(storeSession, [
    JSON.stringify({ token: idToken, refreshToken }),
    JSON.stringify({ state: { bundleVersion: version, isNewInstall: false } }),
  ]);
  await page.goto(path);
  return email;
}

/** Switches a feature on that is off at first. Call it before the app is opened. */
export const switchOn = (page: Page, feature: string) =>
  page.route('**/api/features/*', (route) =>
    route.fulfill({ json: { status: 200, features: { [feature]: { defaultValue: true } } } }),
  );

/** Sends this to the server without the app, as the same person would from another phone. */
export async function sendFromElsewhere({ request }: Page, email: string, path: string, data: object) {
  const { idToken } = await signIn(backend, email);
  const headers = { authorization: `Bearer ${idToken}` };
  const reply = await request.post(`${backend}/api/${path}`, { headers, data });
  await expect(reply).toBeOK();
  return reply;
}

/**
 * Nine o'clock on a day in the second week of a plan that is made today; day 0 is its Monday. The workouts of the first
 * week depend on the weekday on which a person signs up.
 */
export const inSecondWeek = (day: number) =>
  setHours(addDays(startOfISOWeek(addDays(new Date(), 1)), 7 + day), 9);

async function markFirstRun({ request }: Page, email: string, code: string) {
  const reply = await request.post(`${backend}/identity/v1/accounts:signInWithPassword`, {
    data: { email, password: code },
  });
  const { idToken } = await reply.json();
  await request.put(`${backend}/database/firstRuns/${code}.json?auth=${idToken}`, { data: 'true' });
}

/**
 * Runs in the page, not in the test. Puts the session where the app keeps it, and a note that the app was started
 * before: without one, the session would be that of an earlier installation.
 */
async function storeSession([session, note]: string[]) {
  const put = (name: string, store: string, options: IDBObjectStoreParameters, row: unknown, key?: string) =>
    new Promise<void>((resolve, reject) => {
      const opening = indexedDB.open(name, 1);
      opening.onerror = reject;
      opening.onupgradeneeded = () => void opening.result.createObjectStore(store, options);
      opening.onsuccess = () => {
        const transaction = opening.result.transaction(store, 'readwrite');
        transaction.objectStore(store).put(row, key);
        transaction.oncomplete = () => {
          opening.result.close();
          resolve();
        };
      };
    });
  await put('tarvo-secrets', 'secrets', {}, session, 'session');
  const row = { entry: '@Strido:state/app', number: 0, text: note };
  await put('tarvo', 'rows', { keyPath: ['entry', 'number'] }, row);
}
