import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { signIn, signUp } from '../testing/signUp';
import { startBackend } from '../testing/startBackend';

const testCode = '111222';
let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend({ testCode });
});
afterAll(() => backend.close());

const askForCode = async (email: string) => {
  await backend.call('POST', '/api/auth/init', { email });
  return (await backend.call<{ code: string }>('GET', `/dev/codes/${email}`)).body.code;
};
const enterCode = (email: string, otp: string) => backend.call('POST', '/api/auth', { email, otp });
const getMe = async (token: string) => (await backend.call('GET', '/api/v2/me', undefined, token)).status;
const refresh = (refresh_token: string) =>
  backend.call<{ id_token: string; refresh_token: string }>('POST', '/api/auth/refresh', { refresh_token });

const wrongCode = { status: 400, body: { success: false, error_message: 'AUTH_FAILED_INVALID_OTP' } };

it('an unknown address is refused, a known one gets a code, even if typed with capitals and blanks', async () => {
  expect(await backend.call('POST', '/api/auth/init', { email: 'new@example.org' })).toEqual({
    status: 404,
    body: { success: false, error_message: 'AUTH_INIT_CLIENT_NOT_FOUND' },
  });
  const impossible = `${'a'.repeat(250)}@example.org`;
  expect(await backend.call('POST', '/api/auth/init', { email: impossible })).toMatchObject({ status: 400 });
  await signUp(backend.url, 'Typed@Example.org');
  expect(await backend.call('POST', '/api/auth/init', { email: ' typed@example.ORG ' })).toMatchObject({
    status: 200,
  });
  expect(backend.lines.at(-1)).toMatch(/typed@example\.org is \d{6}$/);
});

it('only the newest code signs in, for ten minutes at most, and for one minute after its first use', async () => {
  await signUp(backend.url, 'codes@example.org');
  const first = await askForCode('codes@example.org');
  const second = await askForCode('codes@example.org');
  if (first !== second) expect(await enterCode('codes@example.org', first)).toEqual(wrongCode);
  expect(await enterCode('codes@example.org', second)).toMatchObject({ status: 200 });
  // The first reply may have got lost.
  expect(await enterCode('codes@example.org', second)).toMatchObject({ status: 200 });
  backend.pass(1);
  expect(await enterCode('codes@example.org', second)).toEqual(wrongCode);

  const late = await askForCode('codes@example.org');
  backend.pass(10);
  expect(await enterCode('codes@example.org', late)).toEqual(wrongCode);
});

it('five wrong tries end a code', async () => {
  await signUp(backend.url, 'guessed@example.org');
  const code = await askForCode('guessed@example.org');
  const wrong = code === '000000' ? '000001' : '000000';
  for (let attempt = 0; attempt < 5; attempt += 1) {
    expect(await enterCode('guessed@example.org', wrong)).toEqual(wrongCode);
  }
  expect(await enterCode('guessed@example.org', code)).toEqual(wrongCode);
});

it('if the backend has a fixed test code, it signs in, too, but only after a code was asked for', async () => {
  await signUp(backend.url, 'tester@example.org');
  backend.pass(1);
  expect(await enterCode('tester@example.org', testCode)).toEqual(wrongCode);
  await askForCode('tester@example.org');
  expect(await enterCode('tester@example.org', testCode)).toMatchObject({ status: 200 });
});

it.each([
  ['POST', '/api/auth/init', '{"email":'],
  ['POST', '/api/auth/init', {}],
  ['POST', '/api/auth/init', null],
  ['POST', '/api/auth', { email: 'a@b.c', otp: 123456 }],
  ['POST', '/api/auth', ['a@b.c', '123456']],
  ['POST', '/api/auth/refresh', { refresh_token: null }],
])('%s %s refuses %j with a reason', async (method, path, body) => {
  expect(await backend.call(method, path, body)).toEqual({
    status: 400,
    body: { success: false, error_message: expect.stringMatching(/./) },
  });
});

it('a session ends after an hour and goes on with a refresh, even eleven months later', async () => {
  const { idToken, refreshToken } = await signUp(backend.url, 'hour@example.org');
  backend.pass(59);
  expect(await getMe(idToken)).toBe(200);
  backend.pass(1);
  expect(await getMe(idToken)).toBe(401);
  backend.pass(330 * 24 * 60);
  const { body } = await refresh(refreshToken);
  expect(await getMe(body.id_token)).toBe(200);
});

it('a refresh whose reply was lost can be repeated days later, until a minute after the new tokens were used', async () => {
  const { refreshToken } = await signUp(backend.url, 'lost@example.org');
  await refresh(refreshToken);
  backend.pass(3 * 24 * 60);
  const { body } = await refresh(refreshToken);
  expect(await getMe(body.id_token)).toBe(200);
  expect(await refresh(refreshToken)).toMatchObject({ status: 200 });
  backend.pass(1);
  expect(await refresh(refreshToken)).toMatchObject({ status: 401 });
  expect(await refresh(body.refresh_token)).toMatchObject({ status: 200 });
});

it('forged tokens are refused, and so are those that were issued for something else', async () => {
  const { idToken, refreshToken, code } = await signUp(backend.url, 'forged@example.org');
  const forged = `${idToken.slice(0, -1)}${idToken.endsWith('A') ? 'B' : 'A'}`;
  for (const token of ['', 'x', '//', `${code}//`, forged, refreshToken])
    expect(await getMe(token)).toBe(401);
  expect(await refresh(idToken)).toMatchObject({ status: 401 });
  const identity = await backend.call<{ idToken: string }>(
    'POST',
    '/identity/v1/accounts:signInWithPassword',
    {
      email: 'forged@example.org',
      password: code,
    },
  );
  expect(await getMe(identity.body.idToken)).toBe(401);
});

it('a client without answers is sent to the questionnaire, and is complete after it', async () => {
  await backend.call('POST', '/dev/clients', { email: 'empty@example.org' });
  const { idToken } = await signIn(backend.url, 'empty@example.org');
  const getRecord = () => backend.call('GET', '/api/v2/me', undefined, idToken);
  expect(await getRecord()).toMatchObject({ status: 409, body: { error_message: 'NO_QUIZ_ANSWERS' } });
  const data = { age: 50, height: 170, weight: 70, desired_weight: 65 };
  expect(await backend.call('POST', '/api/client/quiz-answers', { data }, idToken)).toMatchObject({
    body: { code: expect.any(String) },
  });
  expect(await getRecord()).toMatchObject({
    body: { email: 'empty@example.org', age: 50, workout_days: [1, 3, 5] },
  });
});

it('accounts and sessions outlive a restart, and the file holds no token', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'backend-'));
  const dataFile = join(folder, 'data.json');
  const first = await startBackend({ dataFile });
  const { idToken, refreshToken } = await signUp(first.url, 'stays@example.org');
  await first.close();
  const second = await startBackend({ dataFile });
  expect(await second.call('GET', '/api/v2/me', undefined, idToken)).toMatchObject({
    body: { email: 'stays@example.org' },
  });
  expect(await second.call('POST', '/api/auth/refresh', { refresh_token: refreshToken })).toMatchObject({
    status: 200,
  });
  await second.close();
  const text = readFileSync(dataFile, 'utf8');
  for (const token of [idToken, refreshToken]) expect(text).not.toContain(token.split('/').at(-1));
  rmSync(folder, { recursive: true });
});
