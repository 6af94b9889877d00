import { signIn, signUp, usualAnswers } from './signUp';
import type { startBackend } from './startBackend';

/** Somebody who has signed up in Berlin, where weeks begin on Monday. */
export async function startPerson(
  backend: Awaited<ReturnType<typeof startBackend>>,
  answers: Partial<Parameters<typeof signUp>[2]> = {},
  email = 'ann@example.org',
) {
  let { idToken } = await signUp(backend.url, email, { ...usualAnswers, ...answers });
  const ask = <Reply>(method: string, path: string, body?: unknown) =>
    backend.call<Reply>(method, path, body, idToken);
  await ask('PATCH', '/api/client/settings', { timezone: 'Europe/Berlin', week_start_day: 'monday' });
  return {
    ask,
    get: async <Reply>(path: string) => (await ask<Reply>('GET', path)).body,
    /** Lets days pass. The session has expired by then, so the person signs in again. */
    pass: async (days: number) => {
      backend.pass(days * 24 * 60);
      ({ idToken } = await signIn(backend.url, email));
    },
  };
}
