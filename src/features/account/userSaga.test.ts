import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { GrowthbookClient } from '@/analytics/GrowthbookClient';
import { Api } from '@/api/Api';
import { cancelAllRequests, changeBaseUrl, removeAuthorizationHeader } from '@/api/apiClient';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { locale } from '@/locales';
import { deviceLocale } from '@/platform/deviceLocale';
import { signUp } from '../../../server/testing/signUp';
import { startBackend } from '../../../server/testing/startBackend';
import { phoneLocale } from '../../../test/phone/deviceLocale';
import { startStore } from '../../../test/startStore';
import { userSaga } from './userSaga';

let backend: Awaited<ReturnType<typeof startBackend>>;
let person: Awaited<ReturnType<typeof signUp>>;

beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());
beforeEach(async () => {
  person = await signUp(backend.url, `${Math.random()}@example.org`);
  changeBaseUrl(backend.url);
  removeAuthorizationHeader();
});
afterEach(async () => {
  vi.restoreAllMocks();
  backend.context.faults.clear();
  await locale.changeLanguage('en');
});

const start = () => startStore(userSaga, { session: { token: person.idToken } });

async function refresh(store: ReturnType<typeof start>) {
  store.dispatch(actions.user.refreshUser());
  await vi.waitFor(() => expect(store.getState().ui.onSync.userRefresh.loading).toBe(false));
  await vi.waitFor(() => expect(store.getState().ui.onSync.settings.loading).toBe(false));
}

const readRecord = async () =>
  (await backend.call<object>('GET', '/api/v2/me', undefined, person.idToken)).body;

it('brings the profile and what follows from it up to date', async () => {
  const store = start();
  await refresh(store);
  const { user, experiments, appleWatch } = store.getState();
  expect(user.userInfo).toMatchObject({ code: person.code, age: 34, height: 168 });
  expect(user.userInfo).not.toHaveProperty('locale');
  expect(user.userHRZones).toEqual([103, 140, 155, 170, 185]);
  expect(appleWatch.appContext.hrZones).toEqual(user.userHRZones);
  expect(experiments.attributes).toMatchObject({
    funnel_number: 6,
    segment: user.userInfo.training_group,
    client_creation_timestamp: expect.any(Number),
  });
  expect(store.dispatchedOf(actions.user.updateUserProfileData)).toHaveLength(1);
  expect(store.dispatchedOf(actions.user.fetchWeightEntries)).toHaveLength(1);
});

it('stores a part of the profile that is refreshed by itself', async () => {
  const store = start();
  store.dispatch(actions.user.refreshClientDetails());
  store.dispatch(actions.user.refreshLeadDetails());
  await vi.waitFor(() => expect(store.dispatchedOf(actions.user.updateUserProfileData)).toHaveLength(2));
  expect(store.getState().user.userInfo.code).toBe(person.code);
});

it.each([
  ['US', undefined, {}, { timezone: 'Europe/Berlin', week_start_day: 'sunday' }],
  // Some can't tell, for example in American English. Then the country decides.
  ['DK', undefined, {}, { timezone: 'Europe/Berlin', week_start_day: 'monday' }],
  [undefined, undefined, {}, { timezone: 'Europe/Berlin', week_start_day: 'sunday' }],
  ['AR', true, {}, { timezone: 'Europe/Berlin', week_start_day: 'monday' }],
  ['DE', false, { timezone: 'Asia/Tokyo' }, { timezone: 'Europe/Berlin', week_start_day: 'sunday' }],
  ['US', true, { week_start_day: 'sunday' }, { timezone: 'Europe/Berlin', week_start_day: 'sunday' }],
])(
  'tells the server once what only a phone in %s can know, whose weeks begin on Monday: %s',
  async (country, beginsWeekOnMonday, known, expected) => {
    Object.assign(phoneLocale, { country, beginsWeekOnMonday });
    await backend.call('PATCH', '/api/client/settings', known, person.idToken);
    const store = start();
    await refresh(store);
    await vi.waitFor(async () => expect(await readRecord()).toMatchObject(expected));
    expect(store.getState().user.userInfo).toMatchObject(expected);
    await refresh(store);
    expect(store.dispatchedOf(actions.user.updateUserBESettings)).toHaveLength(1);
  },
);

it('tells nobody of a setting that the app has sent by itself and that couldn’t be saved', async () => {
  vi.spyOn(deviceLocale, 'getTimeZone').mockReturnValue('Asia/Tokyo');
  backend.context.faults.add({ path: '/api/client/settings', method: 'PATCH', status: 500, times: 1 });
  const store = start();
  await refresh(store);
  await vi.waitFor(() => expect(store.dispatchedOf(actions.app.tryLogHandledCriticalError)).toHaveLength(1));
  expect(store.dispatchedOf(actions.ui.handleError)).toEqual([]);
});

it('keeps its language if the account has one that the app doesn’t speak', () => {
  const store = startStore(userSaga, { user: { settings: { locale: 'de' } } });
  store.dispatch(actions.user.createUserSettings({ locale: 'pt' as never }));
  expect(selectors.user.getLocale(store.getState())).toBe('de');
});

it('sends the phone’s time zone once whenever the profile has another', async () => {
  const timezone = 'Asia/Tokyo';
  const store = start();
  await refresh(store);
  vi.spyOn(deviceLocale, 'getTimeZone').mockReturnValue(timezone);
  // After a journey, and after another phone has sent its own.
  for (const _time of [1, 2]) {
    store.dispatch(actions.app.refreshHome());
    store.dispatch(actions.user.refreshUser());
    await vi.waitFor(async () => expect(await readRecord()).toMatchObject({ timezone }));
    await refresh(store);
    await backend.call('PATCH', '/api/client/settings', { timezone: 'Europe/Berlin' }, person.idToken);
  }
  expect(store.dispatchedOf(actions.user.updateUserBESettings).slice(1)).toMatchObject([
    { payload: { timezone } },
    { payload: { timezone } },
  ]);
});

it('changes to the language that was chosen on another phone, also in its requests', async () => {
  await backend.call('POST', '/api/client/language', { language: 'de' }, person.idToken);
  const store = start();
  await refresh(store);
  await vi.waitFor(() => expect(store.getState().user.settings.locale).toBe('de'));
  expect(locale.language).toBe('de');
  expect(store.dispatchedOf(actions.app.refreshHome)).toHaveLength(1);

  const languages: unknown[] = [];
  const listener = createServer((request, response) => {
    languages.push(request.headers['accept-language']);
    response.end('{}');
  }).listen(0);
  changeBaseUrl(`http://127.0.0.1:${(listener.address() as AddressInfo).port}`);
  await Api.getFunnels();
  listener.close();
  expect(languages).toEqual(['de']);
});

it('takes the account’s language while the texts of the stored one are still loading', async () => {
  const store = startStore(userSaga, {
    session: { token: person.idToken },
    user: { settings: { locale: 'it' } },
  });
  await refresh(store);
  expect(store.getState().user.settings.locale).toBe('en');
});

it('keeps a weight that was changed while the profile was on its way', async () => {
  const store = start();
  await refresh(store);
  const late = await Api.getMe();
  vi.spyOn(Api, 'getMe').mockImplementationOnce(async () => {
    const { data } = await Api.postUserPersonalData({ weight: 71 });
    store.dispatch(actions.user.updateUserProfileData({ weight: data.weight }));
    return late;
  });
  await refresh(store);
  expect(store.getState().user.userInfo.weight).toBe(71);
});

it.each([actions.user.refreshUser, actions.user.refreshClientSettings])(
  'keeps units that were chosen while the profile was on its way: %#',
  async (ask) => {
    const store = start();
    await refresh(store);
    const late = await Api.getMe();
    const answerLate = async () => {
      await Api.updateUnits('imperial');
      store.dispatch(actions.user.updateUserSettings({ unit: 'imperial' }));
      return late;
    };
    vi.spyOn(Api, 'getMe').mockImplementationOnce(answerLate);
    vi.spyOn(Api, 'getClientSettings').mockImplementationOnce(answerLate);
    store.dispatch(ask());
    await vi.waitFor(() => expect(store.getState().user.settings.unit).toBe('imperial'));
    await vi.waitFor(() => expect(store.getState().ui.onSync.clientSettingsRefresh.loading).toBe(false));
    await vi.waitFor(() => expect(store.getState().ui.onSync.userRefresh.loading).toBe(false));
    expect(store.getState().user.settings.unit).toBe('imperial');
  },
);

it('removes what is left of somebody else before it stores the new person’s profile', async () => {
  const store = startStore(userSaga, {
    session: { token: person.idToken },
    user: { userInfo: { code: 'of Ann', name: 'Ann' } },
    workoutsPlan: { planId: 7 },
  });
  store.dispatch(actions.user.refreshLeadDetails());
  await vi.waitFor(() => expect(store.getState().user.userInfo.code).toBe(person.code));
  expect(store.getState().user.userInfo).not.toHaveProperty('name', 'Ann');
  expect(store.getState().workoutsPlan.planId).toBeUndefined();
  await vi.waitFor(() => expect(store.dispatchedOf(actions.app.refreshHome)).toHaveLength(1));
});

it('doesn’t refresh the home screen for a profile without a code, as from a server in trouble', async () => {
  const store = start();
  await refresh(store);
  const profile = await Api.getMe();
  delete profile.data.code;
  vi.spyOn(Api, 'getMe').mockResolvedValue(profile);
  await refresh(store);
  expect(store.dispatchedOf(actions.app.refreshHome)).toEqual([]);
});

it('introduces whoever has come back without a profile to the experiment service, and only once', async () => {
  const { code, idToken } = person;
  const introduce = vi.spyOn(GrowthbookClient, 'login');
  const store = startStore(userSaga, { session: { token: idToken }, user: { userInfo: { code } } });
  for (const _refresh of [1, 2]) await refresh(store);
  expect(introduce).toHaveBeenCalledExactlyOnceWith(expect.any(String), code);
  expect(store.getState().experiments.attributes).toMatchObject({ id: code, loggedIn: true });
});

it('fetches nothing during a run, or while nobody is signed in', async () => {
  const idle = startStore(userSaga);
  const running = startStore(userSaga, {
    session: { token: person.idToken },
    run: { suspendInterruptions: true },
  });
  for (const store of [idle, running]) {
    await refresh(store);
    expect(store.dispatchedOf(actions.app.fetchConfigData)).toHaveLength(0);
  }
});

it('shows a message when the profile can’t be fetched', async () => {
  backend.context.faults.add({ path: '/api/v2/me', status: 503 });
  const store = start();
  await refresh(store);
  expect(store.getState().user.userInfo.code).toBeUndefined();
  expect(store.dispatchedOf(actions.ui.handleError)).toMatchObject([
    { payload: { fallback_message: 'unexpected_info' } },
  ]);
});

it('shows no message when the home screen couldn’t fetch the profile', async () => {
  backend.context.faults.add({ path: '/api/v2/me', status: 503 });
  const store = start();
  store.dispatch(actions.user.refreshUser(true));
  await vi.waitFor(() => expect(store.getState().ui.onSync.userRefresh.loading).toBe(false));
  expect(store.dispatchedOf(actions.ui.handleError)).toHaveLength(0);
});

it('opens the questionnaire once for a client who has not answered it, if the sign-in hasn’t done so', async () => {
  const email = 'late@example.org';
  await backend.call('POST', '/dev/clients', { email });
  await backend.call('POST', '/api/auth/init', { email });
  const { code: otp } = (await backend.call<{ code: string }>('GET', `/dev/codes/${email}`)).body;
  const { body } = await backend.call<{ id_token: string }>('POST', '/api/auth', { email, otp });
  const store = startStore(userSaga, { session: { token: body.id_token } });
  for (const _start of [1, 2]) await refresh(store);
  expect(store.dispatchedOf(actions.ui.handleError)).toHaveLength(0);
  expect(store.getState().user.needsQuiz).toBe(true);
  expect(store.dispatchedOf(actions.quiz.openQuiz)).toHaveLength(1);
});

it('drops a profile that arrives after the sign-out', async () => {
  backend.context.faults.add({ path: '/api/v2/me', delay: 50 });
  const store = start();
  store.dispatch(actions.user.refreshUser());
  cancelAllRequests();
  store.dispatch(actions.session.resetSession());
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(store.getState().user.userInfo.code).toBeUndefined();
  expect(store.getState().ui.onSync.userRefresh.loading).toBe(false);
});
