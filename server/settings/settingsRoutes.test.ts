import { afterAll, beforeAll, expect, it } from 'vitest';
import { signUp } from '../testing/signUp';
import { startBackend } from '../testing/startBackend';

let backend: Awaited<ReturnType<typeof startBackend>>;
let token = '';
beforeAll(async () => {
  backend = await startBackend();
  token = (await signUp(backend.url, 'settings@example.org')).idToken;
});
afterAll(() => backend.close());

const ask = <Reply>(method: string, path: string, body?: unknown) =>
  backend.call<Reply>(method, path, body, token);
const getProfile = async () => (await ask('GET', '/api/v2/client/details')).body;

it.each([
  ['PATCH', '/api/client/settings', { timezone: 'Asia/Tokyo' }, { timezone: 'Asia/Tokyo' }],
  [
    'PATCH',
    '/api/client/settings',
    { week_start_day: 'sunday' },
    { timezone: 'Asia/Tokyo', week_start_day: 'sunday' },
  ],
  ['POST', '/api/client/language', { language: 'fr' }, { locale: 'fr' }],
  ['POST', '/api/client/units', { units: 'imperial' }, { unit: 'imperial' }],
  [
    'POST',
    '/api/client/personal-data',
    { name: 'Ann Lee', age: 35 },
    { name: 'Ann Lee', age: 35, height: 168 },
  ],
  ['POST', '/api/client/personal-data', { name: 'n'.repeat(201) }, { name: 'n'.repeat(201), age: 35 }],
])('%s %s keeps %o', async (method, path, body, expected) => {
  expect(await ask(method, path, body)).toMatchObject({ status: 200 });
  expect(await getProfile()).toMatchObject(expected);
});

it.each([
  ['PATCH', '/api/client/settings', { timezone: 'Moon/Tranquility' }],
  ['PATCH', '/api/client/settings', { week_start_day: 'friday' }],
  ['POST', '/api/client/language', { language: 'xx' }],
  ['POST', '/api/client/units', {}],
  ['POST', '/api/client/personal-data', { height: 0 }],
  ['POST', '/api/client/personal-data', { name: 'n'.repeat(202) }],
  ['POST', '/api/client/submit-issue', { email: 'a@b.c', subject: 'x', feature: null, note: ' ' }],
  ['POST', '/api/client/weights', { weight: 0, date: '2026-03-02' }],
  ['POST', '/api/client/weights', { weight: 70, date: '2026-02-30' }],
  ['POST', '/api/client/weights', { weight: 70, date: '2026-03-04' }],
])('%s %s refuses %o, and any request without a session', async (method, path, body) => {
  const before = await getProfile();
  expect(await ask(method, path, body)).toMatchObject({
    status: 400,
    body: { error_message: expect.any(String) },
  });
  expect(await backend.call(method, path, body)).toMatchObject({ status: 401 });
  expect(await getProfile()).toEqual(before);
});

it('settings that are saved at the same moment are all kept', async () => {
  await Promise.all([
    ask('PATCH', '/api/client/settings', { timezone: 'Europe/Paris' }),
    ask('POST', '/api/client/language', { language: 'it' }),
    ask('POST', '/api/client/units', { units: 'metric' }),
    ask('POST', '/api/client/personal-data', { name: 'Ann' }),
  ]);
  expect(await getProfile()).toMatchObject({
    timezone: 'Europe/Paris',
    locale: 'it',
    unit: 'metric',
    name: 'Ann',
  });
});

it('a day has one weight, the newest is the current one, and people have started with the oldest', async () => {
  const save = (weight: number, date: string) => ask('POST', '/api/client/weights', { weight, date });
  await save(77, '2026-03-01');
  await save(76.5, '2026-03-02');
  await save(76, '2026-03-01');
  expect((await ask('GET', '/api/client/weights')).body).toEqual([
    { weight: 76.5, date: '2026-03-02' },
    { weight: 76, date: '2026-03-01' },
  ]);
  expect(await getProfile()).toMatchObject({ weight: 76.5, starting_weight: 76 });
});

it('a weight changed in the profile is logged for today, as the calendar shows it where the person is', async () => {
  await ask('PATCH', '/api/client/settings', { timezone: 'Pacific/Kiritimati' });
  expect(await ask('POST', '/api/client/personal-data', { weight: 76.1 })).toMatchObject({
    body: { weight: 76.1 },
  });
  expect((await ask<unknown[]>('GET', '/api/client/weights')).body[0]).toEqual({
    weight: 76.1,
    date: '2026-03-03',
  });
});

it.each([
  ['America/Los_Angeles', '2026-03-01'],
  ['Pacific/Kiritimati', '2026-03-02'],
])(
  'the weight from the questionnaire is of the day on which it was answered in %s',
  async (timezone, date) => {
    const { clock } = backend;
    const { now } = clock;
    clock.now = new Date('2026-03-02T05:00:00Z');
    const { idToken } = await signUp(backend.url, `${timezone}@example.org`);
    await backend.call('PATCH', '/api/client/settings', { timezone }, idToken);
    expect((await backend.call('GET', '/api/client/weights', undefined, idToken)).body).toEqual([
      { weight: 78, date },
    ]);
    clock.now = now;
  },
);

it('the weight goal tells how the person is doing', async () => {
  const client = await signUp(backend.url, 'goals@example.org');
  const getGoal = async (weight: number, date: string) => {
    await backend.call('POST', '/api/client/weights', { weight, date }, client.idToken);
    const { body } = await backend.call<{ data: { priority: string; status: string }[] }>(
      'GET',
      '/api/v2/client/goals/progression',
      undefined,
      client.idToken,
    );
    return body.data.find(({ priority }) => priority === 'primary');
  };
  expect(await getGoal(78, '2026-03-02')).toMatchObject({
    type: 'weight-loss',
    status: 'on_track',
    progress: 78,
    target: 68,
    milestones: [
      { value: 78, status: 'completed' },
      { value: 75.5, status: 'pending' },
      { value: 73, status: 'pending' },
      { value: 70.5, status: 'pending' },
      { value: 68, status: 'pending' },
    ],
  });
  const statuses = [];
  for (const weight of [79, 75.4, 68]) statuses.push((await getGoal(weight, '2026-03-03'))?.status);
  expect(statuses).toEqual(['regressed', 'ahead', 'completed']);
  // Nobody who weighs too little is asked to weigh less.
  expect(await getGoal(52, '2026-03-03')).toMatchObject({ type: 'distance' });
});

it('deleting an account deletes all that belongs to it', async () => {
  const { code, idToken, refreshToken } = await signUp(backend.url, 'leaves@example.org');
  const remove = (body: unknown) => backend.call('DELETE', '/api/client', body, idToken);
  expect(await remove({})).toMatchObject({ status: 400 });
  expect(await remove({ reason: 'other' })).toMatchObject({ status: 200 });
  expect(await backend.call('GET', '/api/v2/me', undefined, idToken)).toMatchObject({ status: 401 });
  expect(await backend.call('POST', '/api/auth/refresh', { refresh_token: refreshToken })).toMatchObject({
    status: 401,
  });
  expect(await backend.call('POST', '/api/auth/init', { email: 'leaves@example.org' })).toMatchObject({
    status: 404,
  });
  expect(await backend.call('GET', `/api/leads/${code}/summary`)).toMatchObject({ status: 404 });
});
