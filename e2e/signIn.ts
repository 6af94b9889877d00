import type { Page } from '@playwright/test';
import { signUp, usualAnswers } from '../server/testing/signUp';

export const backend = `http://localhost:${process.env.BACKEND_PORT ?? 4010}`;

/**
 * Opens the app for a new person who has just signed in, without the way there, and gives their address. Who has run
 * already has a plan.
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
  // The first start stores what it finds; only then is a session looked for.
  await page.goto('/');
  await page.waitForURL('**/Lead/Landing');
  await page.evaluate(storeSession, JSON.stringify({ token: idToken, refreshToken }));
  await page.goto(path);
  return email;
}

async function markFirstRun({ request }: Page, email: string, code: string) {
  const signIn = await request.post(`${backend}/identity/v1/accounts:signInWithPassword`, {
    data: { email, password: code },
  });
  const { idToken } = await signIn.json();
  await request.put(`${backend}/database/firstRuns/${code}.json?auth=${idToken}`, { data: 'true' });
}

/** Runs in the page, and puts the session where the app keeps it. */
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
