import { fork } from 'typed-redux-saga';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { Analytics } from '@/analytics/Analytics';
import { GrowthbookClient } from '@/analytics/GrowthbookClient';
import { Api } from '@/api/Api';
import { changeBaseUrl } from '@/api/apiClient';
import { FirebaseApi } from '@/api/firebaseApi';
import { queryClient } from '@/api/queryClient';
import { settings } from '@/config/settings';
import { TarvoAlertTypes } from '@/constants/alerts';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { locale } from '@/locales';
import { navigate } from '@/navigation/navigationService';
import { fire } from '@/overlays/callbackOrActions';
import { GlobalDialog } from '@/overlays/GlobalDialog';
import { markPerson } from '@/utils/markPerson';
import { signUp, usualAnswers } from '../../../server/testing/signUp';
import { startBackend } from '../../../server/testing/startBackend';
import { startStore } from '../../../test/startStore';
import { sessionSaga } from './sessionSaga';
import { userFirstRunSaga } from './userFirstRunSaga';

vi.mock('@/navigation/navigationService', () => ({ navigate: vi.fn(), reset: vi.fn() }));

const email = 'ada@example.com';
let backend: Awaited<ReturnType<typeof startBackend>>;
let code: string;

beforeAll(async () => {
  backend = await startBackend();
  ({ code } = await signUp(backend.url, email));
  changeBaseUrl(backend.url);
  settings.firebaseAuthUrl = `${backend.url}/identity/v1/`;
  settings.firebaseTokenUrl = `${backend.url}/identity/v1/`;
  settings.firebaseDatabaseUrl = `${backend.url}/database/`;
});
afterAll(() => backend.close());

/** A start of the app, with what an earlier one has left. */
const start = (left?: Parameters<typeof startStore>[1]) =>
  startStore(function* () {
    yield* fork(sessionSaga);
    yield* fork(userFirstRunSaga);
  }, left);

let store: ReturnType<typeof start>;
beforeEach(async () => {
  store = start();
  store.dispatch(actions.session.logOut());
  await isIdle();
  store.kill();
  store = start();
  vi.mocked(navigate).mockClear();
});
afterEach(() => {
  vi.restoreAllMocks();
  store.kill();
  backend.context.faults.clear();
});

const isIdle = () => vi.waitFor(() => expect(store.getState().ui.onSync.session.loading).toBe(false));

async function askForCode(address = email) {
  await backend.call('POST', '/api/auth/init', { email: address });
  return (await backend.call<{ code: string }>('GET', `/dev/codes/${address}`)).body.code;
}

async function signIn(address = email) {
  store.dispatch(actions.session.loginUser(await askForCode(address), address));
  await isIdle();
  // The questionnaire's answers are removed a moment after the sign-in.
  await new Promise((resolve) => setTimeout(resolve));
}

describe('signing in', () => {
  it('asks for a code, opens its screen, and ends with a prepared app', async () => {
    store.dispatch(actions.session.initAuth(email));
    await isIdle();
    expect(navigate).toHaveBeenCalledWith('OTP', { email, isRegistering: false });
    store.dispatch(actions.session.initAuth(email, false, 'Code has been resent'));
    await isIdle();
    expect(navigate).toHaveBeenCalledOnce();
    expect(store.getState().ui.alerts).toMatchObject([{ title: 'Code has been resent' }]);

    await signIn();
    const { session, user, ui } = store.getState();
    expect(ui.alerts).toEqual([]);
    expect(session).toEqual({ token: expect.any(String), refreshToken: expect.any(String) });
    expect(user).toMatchObject({ userInfo: { code, email }, firstRunCompleted: false, needsQuiz: false });
    expect(user.userInfo).not.toHaveProperty('unit');
    expect(await FirebaseApi.db.readFirstRun(code)).toBe(false);
    expect(store.dispatched.at(-5)).toMatchObject(
      actions.session.setSessionToken(session.token, session.refreshToken),
    );
  });

  it.each([
    ['a wrong code', undefined, 'AUTH_FAILED_INVALID_OTP'],
    ['a broken server', { path: '/api/auth', status: 500 }, 'unexpected'],
    ['a dead connection', { path: '/api/auth', lost: 'request' as const }, 'networkError'],
  ])('shows a message under the code field after %s', async (_, fault, fallback_message) => {
    if (fault) backend.context.faults.add(fault);
    store.dispatch(actions.session.loginUser('000', email));
    await isIdle();
    expect(store.getState().session.token).toBeNull();
    expect(store.dispatchedOf(actions.ui.handleError)).toMatchObject([
      { payload: { fallback_message, type: TarvoAlertTypes.OTP } },
    ]);
  });

  it('succeeds even if neither the profile nor the identity service can be reached', async () => {
    backend.context.faults.add({ path: '/api/v2/me', status: 503 });
    backend.context.faults.add({ path: '/identity/*', status: 503 });
    await signIn();
    expect(store.getState().session.token).toEqual(expect.any(String));
  });

  it('doesn’t wait for the texts of the person’s language when they are late', async () => {
    const { idToken } = await signUp(backend.url, 'lea@example.com');
    await backend.call('POST', '/api/client/language', { language: 'fr' }, idToken);
    vi.spyOn(locale, 'loadCatalogue').mockRejectedValueOnce(new Error('Not done in time'));
    await signIn('lea@example.com');
    expect(store.getState().session.token).toEqual(expect.any(String));
    expect(locale.language).toBe('en');
    expect(store.dispatchedOf(actions.user.refreshClientSettings)).toMatchObject([
      { payload: { locale: 'fr' } },
    ]);
  });

  it('leads an unknown e-mail into the questionnaire, after ending a session that was left open', async () => {
    store.dispatch(actions.session.setSessionToken('somebody', 'else'));
    store.dispatch(actions.session.initAuth('new@example.com'));
    await isIdle();
    expect(store.getState()).toMatchObject({
      session: { token: null },
      user: { lead: { email: 'new@example.com' } },
    });
    expect(store.dispatchedOf(actions.quiz.openQuiz)).toMatchObject([{ payload: { quizType: 'general' } }]);
    expect(store.dispatchedOf(actions.ui.handleError)).toEqual([]);
  });

  it('opens the questionnaire for a client who has not answered it', async () => {
    await backend.call('POST', '/dev/clients', { email: 'late@example.com' });
    await backend.call('POST', '/api/auth/init', { email: 'late@example.com' });
    const { body } = await backend.call<{ code: string }>('GET', '/dev/codes/late@example.com');
    store.dispatch(actions.session.loginUser(body.code, 'late@example.com'));
    await isIdle();
    expect(store.getState()).toMatchObject({
      user: { needsQuiz: true },
      session: { token: expect.any(String) },
    });
    expect(store.dispatchedOf(actions.quiz.openQuiz)).toHaveLength(1);
  });

  it('removes what somebody else has left on the phone', async () => {
    store.dispatch(actions.user.updateUserProfileData({ code: 'of Ada', height: 191 }));
    store.dispatch(actions.freeRun.addSplit({ distance: 1000, speedMS: 3, duration: 333 }));
    await signIn();
    const { user, freeRun } = store.getState();
    expect(user.userInfo.code).toBe(code);
    expect(user.userInfo.height).not.toBe(191);
    expect(freeRun.splits).toEqual([]);
  });

  it.each([
    [
      'keeps the unsaved run of a person who comes back, even if their profile doesn’t come',
      'Ada@example.com',
      'ada',
      503,
      true,
    ],
    ['keeps it if their profile has never come before', email, undefined, 200, true],
    ['keeps it if they have another address by now', 'old@example.com', 'own', 200, true],
    ['doesn’t give it to anybody else', 'bob@example.com', undefined, 200, false],
  ])('%s', async (_, heldEmail, heldCode, status, isKept) => {
    const held = { email: heldEmail, code: heldCode === 'own' ? code : heldCode };
    store.dispatch(actions.user.updateUserProfileData(held));
    store.dispatch(actions.run.setCurrentRunResults({ totalTime: 3600 } as never));
    if (status !== 200) backend.context.faults.add({ path: '/api/v2/me', status });
    await signIn();
    expect(store.getState().run.currentRunResults?.totalTime).toBe(isKept ? 3600 : undefined);
  });

  it('is given up if the person signs out in the meantime', async () => {
    backend.context.faults.add({ path: '/identity/*', delay: 100 });
    store.dispatch(actions.session.loginUser(await askForCode(), email));
    await vi.waitFor(() => expect(store.getState().user.userInfo.code).toBe(code));
    store.dispatch(actions.session.logOut());
    await new Promise((resolve) => setTimeout(resolve, 250));
    expect(store.getState()).toMatchObject({ session: { token: null }, user: { firstRunCompleted: true } });
    expect(store.getState().user.userInfo.code).toBeUndefined();
  });
});

describe('a code that was sent and not used yet', () => {
  const later = (minutes: number) => vi.setSystemTime(Date.now() + minutes * 60_000);
  beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
  afterEach(() => void vi.useRealTimers());

  it.each<[string, Parameters<typeof actions.session.initAuth>, number, boolean]>([
    ['isn’t sent again, even if the address is typed in capitals', [' Ada@Example.com'], 9, false],
    ['is too old after ten minutes', [email], 10, true],
    ['is followed by another if the person asks for one', [email, false, 'Code has been resent'], 1, true],
    ['doesn’t count for another address', ['bob@example.com'], 1, true],
  ])('%s', async (_, payload, minutes, isOrdered) => {
    await signUp(backend.url, 'bob@example.com');
    const order = vi.spyOn(Api, 'initAuth');
    store.dispatch(actions.session.initAuth(email));
    await isIdle();
    const { session, user } = store.getState();
    store.kill();
    store = start({ session, user });
    later(minutes);
    store.dispatch(actions.session.initAuth(...payload));
    await isIdle();
    expect(order).toHaveBeenCalledTimes(isOrdered ? 2 : 1);
    expect(store.getState().user.lead.email).toBe(payload[0]);
  });
});

describe('an address with a typing error in it', () => {
  /** Somebody has answered, seen their summary, and waits for a code that can't come. */
  async function answerAs(address: string) {
    const { body } = await backend.call<{ code: string }>('POST', '/api/funnels/6/quiz-data', usualAnswers);
    await backend.call('PATCH', `/api/leads/${body.code}`, { email: address });
    const lead = { email: address, code: body.code, surveySummary: { bmi: 27 } };
    store.kill();
    const nutrition = { allergies: { answer: ['nuts'], email: address } };
    store = start({
      user: { lead },
      quiz: { email: address, leadCode: body.code, answers: { age: 47 } },
      nutrition,
    });
    return body.code;
  }
  /** Says that the answers are theirs. */
  async function correctTo(address: string) {
    const ask = vi.spyOn(GlobalDialog, 'open');
    store.dispatch(actions.session.initAuth(address));
    await isIdle();
    fire(ask.mock.lastCall?.[0]?.onPress);
    await new Promise((resolve) => setTimeout(resolve));
    await isIdle();
  }
  const create = () => `${crypto.randomUUID()}@example.com`;
  const mistype = (address: string) => address.replace('example', 'exmaple');

  it('can be corrected without answering the questions again', async () => {
    const corrected = create();
    const leadCode = await answerAs(mistype(corrected));
    await correctTo(corrected);
    expect(navigate).toHaveBeenCalledExactlyOnceWith('OTP', { email: corrected, isRegistering: true });
    await signIn(corrected);
    const { user, quiz } = store.getState();
    expect(user).toMatchObject({ userInfo: { code: leadCode }, lead: { funnel: 6 } });
    expect(user.lead).not.toHaveProperty('surveySummary');
    expect(quiz.answers).toEqual({});
    expect(selectors.nutrition.getAllergies(store.getState())).toEqual(['nuts']);
  });

  it.each([
    ['leads back to the questions and their answers if the server refuses the correction', 404, 1, undefined],
    ['can be corrected at the next try if the server is out of order', 503, 0, 'lead'],
  ])('%s', async (_, status, questionnaires, kept) => {
    const corrected = create();
    const leadCode = await answerAs(mistype(corrected));
    backend.context.faults.add({ path: '/api/leads/*', method: 'PATCH', status });
    await correctTo(corrected);
    expect(store.dispatchedOf(actions.quiz.openQuiz)).toHaveLength(questionnaires);
    expect(store.getState().quiz).toMatchObject({ answers: { age: 47 }, leadCode: kept && leadCode });
    expect(navigate).not.toHaveBeenCalled();
  });

  it.each([
    ['a client', email, false],
    ['a client who has not answered the questions', create(), true],
  ])('is forgotten with all of that person’s answers when %s signs in', async (_, address, needsQuiz) => {
    if (needsQuiz) await backend.call('POST', '/dev/clients', { email: address });
    const typed = create();
    const leadCode = await answerAs(typed);
    const reportSignOut = vi.spyOn(Analytics, 'maybeLogOutUser');
    await signIn(address);
    expect(reportSignOut).toHaveBeenCalledOnce();
    const state = store.getState();
    expect(state.user.needsQuiz).toBe(needsQuiz);
    const kept = JSON.stringify([state.user, state.quiz, state.nutrition, state.session]);
    for (const trace of [typed, leadCode, 'nuts', '"age":47']) expect(kept).not.toContain(trace);
    expect(store.dispatchedOf(actions.session.forgetPerson)).toHaveLength(1);
  });
});

describe('signing out', () => {
  /** These keep what they know of the phone. All others have to be as empty as on a new one. */
  const slicesOfPhone = ['app', 'appleWatch', 'audioCues', 'navigation', 'network', 'permissions', 'ui'];

  it.each([
    ['leaves nothing of the person but an anonymous number', false],
    ['leaves not even that number if the account was deleted', true],
  ])('%s', async (_, isDeleted) => {
    const fresh = store.getState();
    store.kill();
    const slices = Object.keys(fresh).filter((slice) => !slicesOfPhone.includes(slice));
    store = start(Object.fromEntries(slices.map((slice) => [slice, { note: 'Ada was here' }])));
    await signIn();
    queryClient.setQueryData(['goal_progress'], 'of Ada');
    store.dispatch(actions.network.cacheAction({ action: { type: 'run' }, uuid: '1' }));
    store.dispatch(actions.freeRun.addSplit({ distance: 1000, speedMS: 3, duration: 333 }));
    store.dispatch(actions.notifications.addPendingNotification({ id: '1', title: 'Ada, run!' } as never));
    store.dispatch(actions.appleWatch.updateAppContext({ hrZones: [103, 140, 155, 170, 185] }));
    store.dispatch(actions.ui.addAlert({ title: 'Your activity is kept on this phone' }));
    if (isDeleted) store.dispatch(actions.user.setAccountDeleted());
    store.dispatch(actions.session.logOut());
    await isIdle();
    const { experiments, app, ui, ...state } = store.getState();
    const network = { ...fresh.network, lastPerson: isDeleted ? -1 : markPerson(code) };
    expect(state).toEqual({ ...fresh, network, experiments: undefined, app: undefined, ui: undefined });
    expect(ui.alerts).toEqual([]);
    expect(JSON.stringify(experiments)).not.toContain(email);
    expect(queryClient.getQueryData(['goal_progress'])).toBeUndefined();
    expect(FirebaseApi.auth.currentUser).toBeNull();
    expect(store.dispatchedOf(actions.location.stopTracking)).toHaveLength(1);
  });
});

describe('a session that the server has ended', () => {
  const waits = (type: string) =>
    actions.network.cacheAction({ action: { type }, uuid: '1', owner: markPerson('ada') });
  const earnedLevel = [actions.firstRun.setPendingRunId(7), actions.firstRun.setEarnedLevel(3)];
  const notice = 'Your activity is kept on this phone';
  const request = 'You’ve been signed out. Sign in again to save your run.';
  it.each([
    ['leaves nothing of the person on the phone', [], null, undefined, []],
    [
      'stays open until a run under way has ended',
      [actions.workouts.setCurrentWorkout({} as never)],
      'token',
      'ada',
      [notice],
    ],
    ['stays open during a run on a treadmill, too', [actions.run.prepareForARun()], 'token', 'ada', [notice]],
    ['keeps what still has to be sent', [waits('tick')], null, 'ada', []],
    ['keeps the level that the first run has earned', earnedLevel, null, 'ada', []],
    ['keeps a run that waits, and says so', [waits('run/savePreparedWorkout')], null, 'ada', [request]],
    ['keeps the points of a run, and says so', [waits('run/saveRunningPoints')], null, 'ada', [request]],
  ])('%s', (_, before, token, person, alerts) => {
    const services = [vi.spyOn(Analytics, 'maybeLogOutUser'), vi.spyOn(GrowthbookClient, 'logout')];
    store.dispatch(actions.experiments.addAttribute('id', 'ada'));
    store.dispatch(actions.session.setSessionToken('token', 'refreshToken'));
    store.dispatch(actions.user.updateUserProfileData({ code: 'ada' }));
    store.dispatch(actions.ui.addAlert({ title: notice }));
    store.dispatch(actions.ui.setOnSync.workoutSave());
    for (const action of before) store.dispatch(action);
    store.dispatch(actions.session.expire());
    const { session, user, network, firstRun, ui, experiments } = store.getState();
    expect([session.token, user.userInfo.code]).toEqual([token, person]);
    const kept = [...network.cachedNetworkActions, firstRun.earnedLevel].filter(Boolean);
    expect(kept).toHaveLength(person && !token ? 1 : 0);
    expect(ui.alerts.map(({ title }) => title)).toEqual(alerts);
    // Otherwise the next run could neither be saved nor deleted.
    expect(ui.onSync.workoutSave.loading).toBe(token !== null);
    // Somebody else may answer the questions now.
    for (const forget of services) expect(forget).toHaveBeenCalledTimes(token ? 0 : 1);
    expect(experiments.attributes.id).toBe(token ? 'ada' : undefined);
  });
});

describe('a completed first run', () => {
  it('counts before the database knows of it, even after a new sign-in, and is sent later', async () => {
    await signIn();
    backend.context.faults.add({ path: '/database/*', method: 'PUT', status: 503 });
    store.dispatch(actions.user.devDoFirstRun());
    await vi.waitFor(() =>
      expect(store.dispatchedOf(actions.app.tryLogHandledCriticalError)).toHaveLength(1),
    );
    expect(await FirebaseApi.db.readFirstRun(code)).toBe(false);
    store.dispatch(actions.session.expire());
    expect(store.getState().session.token).toBeNull();
    await signIn();
    expect(store.getState().user).toMatchObject({ firstRunCompleted: true, isFirstRunUnsent: true });

    backend.context.faults.clear();
    store.dispatch(actions.network.setConnected(true));
    await vi.waitFor(() => expect(store.getState().user.isFirstRunUnsent).toBe(false));
    expect(await FirebaseApi.db.readFirstRun(code)).toBe(true);
  });
});
