import { configureStore } from '@reduxjs/toolkit';
import axios, { AxiosError } from 'axios';
import { Platform } from 'react-native';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import { dispatchService } from '@/core/dispatchService';
import { reducers } from '@/core/rootState';
import { signIn, signUp } from '../../server/testing/signUp';
import { startBackend } from '../../server/testing/startBackend';
import { Api } from './Api';
import {
  apiClient,
  cancelAllRequests,
  changeBaseUrl,
  removeAuthorizationHeader,
  setLanguageHeader,
} from './apiClient';
import { mayPassLater } from './mayPassLater';

const email = 'ada@example.com';
const store = dispatchService.register(
  configureStore({ reducer: reducers, middleware: (defaults) => defaults({ serializableCheck: false }) }),
);
const dispatched = vi.spyOn(store, 'dispatch');
const countSignOuts = () =>
  dispatched.mock.calls.filter(([action]) => actions.session.expire.match(action)).length;

let backend: Awaited<ReturnType<typeof startBackend>>;
/** The paths that were asked for. */
let asked: string[] = [];

beforeAll(async () => {
  backend = await startBackend();
  backend.app.get('/api/headers', (c) => c.json(c.req.header()));
  backend.app.get('/api/nulls', (c) =>
    c.json({ status: null, data: [null, { id: 1, notes: null, newer: { id: 2, notes: null } }] }),
  );
  backend.app.get('/api/refused', (c) => c.json({ error_message: 'Not for you' }, 401));
  backend.app.get('/api/page/:status', (c) =>
    c.html('<h1>Welcome to the Grand Hotel</h1>', Number(c.req.param('status')) as 200),
  );
  backend.app.get('/api/text', (c) => c.text('401 Unauthorized', 401));
  const { take } = backend.context.faults;
  backend.context.faults.take = (method, path) => {
    asked.push(path);
    return take(method, path);
  };
  await signUp(backend.url, email);
});
afterAll(() => backend.close());

beforeEach(async () => {
  const { idToken, refreshToken } = await signIn(backend.url, email);
  removeAuthorizationHeader();
  changeBaseUrl(`${backend.url}/`);
  store.dispatch(actions.session.setSessionToken(idToken, refreshToken));
  dispatched.mockClear();
  asked = [];
});
afterEach(() => backend.context.faults.clear());

const expire = (refreshTokensToo = false) =>
  backend.call('POST', '/dev/sessions/expire', { email, refreshTokensToo });

describe('an expired token', () => {
  it('is renewed once, however many calls were sent with it', async () => {
    await expire();
    const { refreshToken } = store.getState().session;
    // This call is refused only after the token has been renewed for the others.
    backend.context.faults.add({ path: '/api/client/weights', delay: 150, times: 1 });
    const replies = await Promise.all([
      Api.getMe(),
      Api.getUserGoal(),
      Api.getWeightEntries(),
      Api.getConfig(),
    ]);
    expect(replies.map(({ status }) => status)).toEqual([200, 200, 200, 200]);
    expect(asked.filter((path) => path === '/api/auth/refresh')).toHaveLength(1);
    expect(store.getState().session.refreshToken).not.toBe(refreshToken);
    expect(countSignOuts()).toBe(0);
  });

  it('signs the person out, once, if the server refuses to renew it', async () => {
    await expire(true);
    // The renewal answers late, so all three calls have been refused by then.
    backend.context.faults.add({ path: '/api/auth/refresh', delay: 150 });
    const calls = await Promise.allSettled([Api.getMe(), Api.getUserGoal(), Api.getWeightEntries()]);
    expect(calls.map((call) => call.status)).toEqual(['rejected', 'rejected', 'rejected']);
    expect(countSignOuts()).toBe(1);
  });

  it.each([
    ['a fault of the server', { status: 503 }],
    ['a dead connection', { lost: 'request' as const }],
    ['a lost answer', { lost: 'reply' as const }],
    ['a missing address', { status: 404 }],
  ])('does not sign the person out if it can’t be renewed because of %s', async (_, fault) => {
    await expire();
    backend.context.faults.add({ path: '/api/auth/refresh', times: 1, ...fault });
    // Otherwise a run that waits to be saved would be given up, as if it had been refused.
    expect(mayPassLater(await Api.getMe().catch((error: unknown) => error))).toBe(true);
    expect(countSignOuts()).toBe(0);
    expect((await Api.getMe()).data.email).toBe(email);
  });

  it('is renewed only once: if the call is refused again, it fails', async () => {
    await expect(apiClient.get('/api/refused')).rejects.toMatchObject({ message: 'Not for you' });
    expect(asked).toEqual(['/api/refused', '/api/auth/refresh', '/api/refused']);
    expect(countSignOuts()).toBe(0);
  });
});

describe('after a sign-out', () => {
  it('calls under way fail, and a late renewal doesn’t sign the person in again', async () => {
    await expire();
    backend.context.faults.add({ path: '/api/auth/refresh', delay: 100 });
    backend.context.faults.add({ path: '/api/client/weights', delay: 100 });
    const calls = [Api.getMe(), Api.getWeightEntries()];
    const outcomes = Promise.allSettled(calls);
    await vi.waitFor(() => expect(asked).toContain('/api/auth/refresh'));
    cancelAllRequests();
    removeAuthorizationHeader();
    store.dispatch(actions.session.resetSession());
    for (const outcome of await outcomes) {
      expect(outcome).toMatchObject({ status: 'rejected', reason: { isCancel: true } });
    }
    await new Promise((resolve) => setTimeout(resolve, 150));
    expect(store.getState().session).toEqual({ token: null, refreshToken: null });
    await expect(Api.getMe()).rejects.toMatchObject({ message: 'No authorization token', isCancel: true });
    expect((await Api.getFunnels()).status).toBe(200);
  });
});

describe('a call that has failed', () => {
  it.each([
    ['the server gives a reason', () => Api.getSessionToken('1', email), 'AUTH_FAILED_INVALID_OTP', 400],
    ['there is no such address', () => apiClient.get('/nowhere/else'), 'There is nothing here', 404],
    [
      'the answer takes too long',
      () => apiClient.get('/api/slow', { limit: 50 }),
      'timeout of 50ms exceeded',
    ],
    ["a hotel's Wi-Fi answers with its log-in page", () => apiClient.get('/api/page/200'), 'Network Error'],
    [
      'a server that is being set up answers with a page',
      () => apiClient.get('/api/page/404'),
      'Network Error',
    ],
    [
      'the server’s own proxy finds it too large',
      () => apiClient.get('/api/page/413'),
      'Request failed with status code 413',
      413,
    ],
    ['a proxy answers in the server’s place', () => apiClient.get('/api/text'), 'Network Error'],
    // Without `responseStatus`: an error with a 401 would be taken for an expired session, and people are told nothing
    // of those.
    [
      'the server refuses something that needs no session',
      () => apiClient.get('/api/refused', { needsAuth: false }),
      'Not for you',
    ],
  ])('has a fitting message when %s', async (_, send, message, responseStatus = undefined) => {
    backend.context.faults.add({ path: '/api/slow', delay: 10_000 });
    const error = await send().catch((reason: unknown) => reason);
    expect(error).toMatchObject({ message, responseStatus, overrideMessageWithFallback: true });
    expect(JSON.stringify(error) + String(Object(error).stack)).not.toContain('Bearer');
  });

  it('has the app’s own message when there is no connection, whatever the system calls that', async () => {
    changeBaseUrl('http://127.0.0.1:1');
    await expect(Api.getMe()).rejects.toMatchObject({ message: 'Network Error', isManualError: true });
  });

  it('isn’t taken for a dead connection if it ran out of time on Android', async () => {
    const reported = new AxiosError('Network Error', 'ERR_NETWORK', undefined, { responseText: 'timeout' });
    vi.spyOn(axios, 'request').mockRejectedValueOnce(reported);
    await expect(Api.getMe()).rejects.toMatchObject({ message: 'timeout of 30000ms exceeded' });
  });
});

it('doesn’t let Android keep an answer for the next person', async () => {
  const system = vi.spyOn(Platform, 'OS', 'get').mockReturnValue('android');
  const { data } = await apiClient.get<Record<string, string>>('api/headers');
  system.mockRestore();
  expect(data['cache-control']).toBe('no-store');
});

it('leaves out fields that are null, but keeps the body’s own fields and the items of lists', async () => {
  const { data } = await apiClient.get('/api/nulls');
  expect(data).toStrictEqual({ status: null, data: [null, { id: 1, newer: { id: 2 } }] });
});

it('sends the phone’s name, the language and the token to the backend, but no token to other servers', async () => {
  setLanguageHeader('fr');
  const { data } = await apiClient.get<Record<string, string>>('api/headers');
  expect(data).toMatchObject({
    'accept-language': 'fr',
    authorization: `Bearer ${store.getState().session.token}`,
  });
  expect(JSON.parse(data['x-device-info'] ?? '')).toMatchObject({
    deviceModel: 'Testphone 4',
    system: 'TestOS 17',
  });
  const elsewhere = await apiClient.get<Record<string, string>>(`${backend.url}/api/headers`);
  expect(elsewhere.data.authorization).toBeUndefined();
});
