import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { signUp } from '../../server/testing/signUp';
import { startBackend } from '../../server/testing/startBackend';

const email = 'ada@example.com';
let backend: Awaited<ReturnType<typeof startBackend>>;
let code: string;
beforeAll(async () => {
  backend = await startBackend();
  ({ code } = await signUp(backend.url, email));
});
afterAll(() => backend.close());

/** Starts the app anew. `kept` is what the phone's safe still holds from the last time. */
async function start(kept?: string) {
  vi.resetModules();
  const { settings } = await import('@/config/settings');
  settings.firebaseAuthUrl = `${backend.url}/identity/v1`;
  settings.firebaseTokenUrl = `${backend.url}/identity/v1/`;
  settings.firebaseDatabaseUrl = `${backend.url}/database/`;
  const { phoneSafe } = await import('../../test/phone/secureStorage');
  if (kept) phoneSafe.set('identityUser', kept);
  const { FirebaseApi } = await import('./firebaseApi');
  await FirebaseApi.restore();
  return { FirebaseApi, getKept: () => phoneSafe.get('identityUser') ?? '' };
}

it('is still signed in after a restart, with a new token, and reads the flag that it has written', async () => {
  const first = await start();
  await expect(first.FirebaseApi.db.readFirstRun(code)).rejects.toMatchObject({ type: 'firebase' });
  await first.FirebaseApi.signInEmailPass(email, code);
  expect(await first.FirebaseApi.db.readFirstRun(code)).toBeNull();
  await first.FirebaseApi.db.writeFirstRun(code, true);

  const outdated = JSON.stringify({ ...JSON.parse(first.getKept()), idToken: 'old', expiresAt: 0 });
  const second = await start(outdated);
  expect(second.FirebaseApi.auth.currentUser).toMatchObject({ email });
  expect(await second.FirebaseApi.db.readFirstRun(code)).toBe(true);

  await second.FirebaseApi.signOut();
  expect((await start(second.getKept())).FirebaseApi.auth.currentUser).toBeNull();
});

it('stays signed out when somebody signs out in the middle of a sign-in', async () => {
  const { FirebaseApi, getKept } = await start();
  const { cancelAllRequests } = await import('./sendCall');
  backend.context.faults.add({ path: '/identity/*', delay: 50, times: 1 });
  const signingIn = FirebaseApi.signInEmailPass(email, code);
  cancelAllRequests();
  await FirebaseApi.signOut();
  await signingIn;
  expect(FirebaseApi.auth.currentUser).toBeNull();
  expect(getKept()).toBe('null');
});

it('says why a sign-in has failed, and forgets the user once the service renews their token no more', async () => {
  const { FirebaseApi, getKept } = await start();
  await expect(FirebaseApi.signInEmailPass(email, 'wrong')).rejects.toEqual({
    type: 'firebase',
    title: 'Error',
    message: 'INVALID_LOGIN_CREDENTIALS',
    code: 'INVALID_LOGIN_CREDENTIALS',
    status: 400,
  });
  await FirebaseApi.signInEmailPass(email, code);
  const ended = await start(JSON.stringify({ ...JSON.parse(getKept()), refreshToken: 'ended' }));
  backend.context.faults.add({ path: '/identity/v1/token', status: 503, times: 1 });
  await expect(ended.FirebaseApi.getUserToken(true)).rejects.toMatchObject({ status: 503 });
  expect(ended.FirebaseApi.auth.currentUser).not.toBeNull();
  expect(await ended.FirebaseApi.getUserToken(true)).toBeUndefined();
  expect(ended.FirebaseApi.auth.currentUser).toBeNull();
});
