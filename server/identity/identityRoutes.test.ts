import { afterAll, beforeAll, expect, it } from 'vitest';
import { signUp } from '../testing/signUp';
import { startBackend } from '../testing/startBackend';

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());

const signInWith = (email: string, password: string) =>
  backend.call<{ idToken: string; refreshToken: string }>(
    'POST',
    '/identity/v1/accounts:signInWithPassword?key=k',
    {
      email,
      password,
      returnSecureToken: true,
    },
  );

it('a client signs in with its code, and can read and write its own flag, but nobody else’s', async () => {
  const ann = await signUp(backend.url, 'ann@example.org');
  const bob = await signUp(backend.url, 'bob@example.org');
  expect(await signInWith('ann@example.org', bob.code)).toMatchObject({
    status: 400,
    body: { error: { message: 'INVALID_LOGIN_CREDENTIALS' } },
  });
  const { idToken } = (await signInWith('ann@example.org', ann.code)).body;
  const flag = (code: string, auth = idToken) =>
    `/database/firstRuns/${code}.json?auth=${encodeURIComponent(auth)}`;

  expect(await backend.call('GET', flag(ann.code))).toEqual({ status: 200, body: null });
  expect(await backend.call('PUT', flag(ann.code), true)).toEqual({ status: 200, body: true });
  expect(await backend.call('GET', flag(ann.code))).toEqual({ status: 200, body: true });
  expect(await backend.call('PUT', flag(ann.code), { hack: 1 })).toMatchObject({ status: 400 });
  for (const path of [flag(bob.code), flag(ann.code, ''), flag(ann.code, ann.idToken)]) {
    expect(await backend.call('GET', path)).toEqual({ status: 401, body: { error: 'Permission denied' } });
    expect(await backend.call('PUT', path, false)).toMatchObject({ status: 401 });
  }
});

it('a session can be renewed with a form or with JSON', async () => {
  const { code } = await signUp(backend.url, 'renewed@example.org');
  const { refreshToken } = (await signInWith('renewed@example.org', code)).body;
  const grant = { grant_type: 'refresh_token', refresh_token: refreshToken };
  for (const body of [new URLSearchParams(grant), JSON.stringify(grant)]) {
    const response = await fetch(`${backend.url}/identity/v1/token?key=k`, { method: 'POST', body });
    const reply = await response.json();
    expect(reply).toMatchObject({ user_id: code, expires_in: '3600', token_type: 'Bearer' });
    const read = await backend.call('GET', `/database/firstRuns/${code}.json?auth=${reply.id_token}`);
    expect(read.status).toBe(200);
  }
  expect(
    await backend.call('POST', '/identity/v1/token', { ...grant, refresh_token: 'made/up/token' }),
  ).toMatchObject({ status: 400, body: { error: { message: 'INVALID_REFRESH_TOKEN' } } });
});
