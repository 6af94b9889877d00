import type { Page } from '@playwright/test';
import { addDays, setHours, startOfISOWeek } from 'date-fns';
import { signUp, usualAnswers } from '../server/testing/signUp';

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
  // The app looks for a session when it starts. At its first start it creates its storage, so the session can only be
  // put there after that.
  await page.goto('/');
  await page.waitForURL('**/Lead/Landing');
  await page.evaluate(storeSession, JSON.stringify({ token: idToken, refreshToken }));
  await page.goto(path);
  return email;
}

/**
 * Nine o'clock on a day in the second week of a plan that is made today; day 0 is its Monday. The workouts of the first
 * week depend on the weekday on which a person signs up.
 */
export const inSecondWeek = (day: number) =>
  setHours(addDays(startOfISOWeek(addDays(new Date(), 1)), 7 + day), 9);

async function markFirstRun({ request }: Page, email: string, code: string) {
  const signIn = await request.post(`${backend}/identity/v1/accounts:signInWithPassword`, {
    data: { email, password: code },
  });
  const { idToken } = await signIn.json();
  await request.put(`${backend}/database/firstRuns/${code}.json?auth=${idToken}`, { data: 'true' });
}

/** Runs in the page, not in the test. Puts the session where the app keeps it. */
const storeSession = (session: string) =>
  new Promise<void>((resolve, reject) => {
    const opening = indexedDB.open('tarvo-secrets', 1);
    opening.onerror = reject;
    opening.onupgradeneeded = () => void opening.result.createObjectStore('secrets');
    opening.onsuccess = () => {
      const transaction = opening.result.transaction('secrets', 'readwrite');
      transaction.objectStore('secrets').put(session, 'session');
      transaction.oncomplete = () => {
        opening.result.close();
        resolve();
      };
    };
  });
