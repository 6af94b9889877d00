import { Platform } from 'react-native';
import { call } from 'typed-redux-saga';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { Analytics } from '@/analytics/Analytics';
import { experimentsSaga } from '@/analytics/experimentsSaga';
import { GrowthbookClient } from '@/analytics/GrowthbookClient';
import { Api } from '@/api/Api';
import { changeBaseUrl } from '@/api/apiClient';
import { FirebaseApi } from '@/api/firebaseApi';
import { config } from '@/config/config';
import { settings } from '@/config/settings';
import { languages } from '@/constants/languages';
import { actions } from '@/core/actions';
import { appStateActions } from '@/core/appStateActions';
import { userSaga } from '@/features/account/userSaga';
import { locale, type TranslationCatalogue } from '@/locales';
import { GlobalDialog } from '@/overlays/GlobalDialog';
import { deviceLocale } from '@/platform/deviceLocale';
import { restartApp } from '@/platform/restartApp';
import { storage } from '@/platform/storage';
import { CriticalHandledError } from '@/utils/CriticalHandledError';
import { createDayTag } from '@/utils/dates';
import { ManualError } from '@/utils/ManualError';
import { signUp } from '../../../server/testing/signUp';
import { startBackend } from '../../../server/testing/startBackend';
import { phoneLocale } from '../../../test/phone/deviceLocale';
import { phoneLinks } from '../../../test/phone/links';
import { phoneNotices } from '../../../test/phone/notifications';
import { phoneSafe } from '../../../test/phone/secureStorage';
import { startStore } from '../../../test/startStore';
import { startWorkflows, type Workflow } from '../startWorkflows';
import { appBundleSaga } from './appBundleSaga';
import { appConfigSaga } from './appConfigSaga';
import { appLifecycleSaga } from './appLifecycleSaga';
import { appRefreshSaga } from './appRefreshSaga';
import { appSettingsSaga } from './appSettingsSaga';
import { miscAppSaga } from './miscAppSaga';
import { speakFirstLanguage } from './speakFirstLanguage';

vi.mock('@/navigation/navigationService', () => ({ navigate: vi.fn() }));
vi.mock('@/platform/restartApp', () => ({ restartApp: vi.fn() }));

let backend: Awaited<ReturnType<typeof startBackend>>;
let person: Awaited<ReturnType<typeof signUp>>;

beforeAll(async () => {
  backend = await startBackend();
  person = await signUp(backend.url, 'ann@example.org');
  settings.firebaseAuthUrl = `${backend.url}/identity/v1/`;
  settings.firebaseDatabaseUrl = `${backend.url}/database/`;
});
afterAll(() => backend.close());
beforeEach(() => changeBaseUrl(backend.url));
afterEach(async () => {
  vi.restoreAllMocks();
  backend.context.faults.clear();
  await locale.changeLanguage('en');
});

const start = (workflows: Workflow[], left?: Parameters<typeof startStore>[1]) =>
  startStore(() => startWorkflows(workflows), left);

/** What the phone holds of somebody who is signed in. */
const ofPerson = () => ({
  session: { token: person.idToken },
  user: { userInfo: { code: person.code, email: 'ann@example.org' } },
});

describe('the version check', () => {
  const { BUNDLE_VERSION } = config;
  const known = { isNewInstall: false, bundleVersion: BUNDLE_VERSION };
  const updated = { isNewInstall: false, bundleVersion: '99.0.0' };
  const session = { token: 'token' };

  it.each([
    ['a new installation', {}, []],
    ['the version of the last start', { session, app: known }, []],
    ['another version, signed out', { app: updated }, ['migration']],
    ['another version', { session, app: updated }, ['plan', 'migration']],
    ['an app that forgot its version', { session }, ['plan', 'migration']],
  ])('of %s', async (_, left, work) => {
    const store = start([appBundleSaga], left);
    const current = { isNewInstall: false, bundleVersion: BUNDLE_VERSION };
    await vi.waitFor(() => expect(store.getState().app).toMatchObject(current));
    expect(
      store.dispatched.flatMap((action) => {
        if (actions.workoutsPlan.refreshDay.match(action)) return action.payload ? 'plan' : [];
        const isStart = actions.ui.setOnSyncKV.match(action) && action.payload.value;
        return isStart && action.payload.key === 'migration' ? 'migration' : [];
      }),
    ).toEqual(work);
  });

  it('records the new version once its migrations have ended', () => {
    const left = { app: { isNewInstall: false, bundleVersion: '0.9.0' }, workoutsPlan: { workouts: [] } };
    const store = start([appBundleSaga], left);
    expect(store.getState().app.bundleVersion).toBe('0.9.0');
  });
});

describe('the remote configuration', () => {
  const { BASE_URL, HELP_CENTER } = config;
  afterEach(() => {
    config.BASE_URL = BASE_URL;
  });

  it('that is stored holds from the start, for the very next call too', async () => {
    changeBaseUrl('http://127.0.0.1:9');
    const remote_config = { BASE_URL: backend.url, SUPPORT_EMAIL: 'help@example.org', HELP_CENTER: null };
    start([appBundleSaga, experimentsSaga], { experiments: { features: { remote_config } } });
    expect(config).toMatchObject({ ...remote_config, HELP_CENTER });
    expect((await Api.getFunnels()).status).toBe(200);
  });

  it.each([undefined, {}, { BASE_URL: '' }, { BASE_URL: 4 }])(
    '%j leaves the server as it is',
    async (change) => {
      const store = start([appBundleSaga]);
      store.dispatch({ ...actions.app.handleRemoteConfig({}), payload: change });
      expect((await Api.getFunnels()).status).toBe(200);
    },
  );
});

describe('the launch', () => {
  it('offers an interrupted workout at once, however long the identity service takes', async () => {
    backend.context.faults.add({ path: '/identity/*', delay: 300 });
    const open = vi.spyOn(GlobalDialog, 'open');
    const store = start([appLifecycleSaga], {
      ...ofPerson(),
      workouts: { currentWorkout: { isCompleted: false } },
    });
    store.dispatch(actions.app.setLaunched(true));
    expect(open).toHaveBeenCalledExactlyOnceWith(
      expect.objectContaining({ onPress: actions.workouts.recover() }),
    );
    expect(FirebaseApi.auth.currentUser).toBeNull();
    await vi.waitFor(() => expect(FirebaseApi.auth.currentUser?.email).toBe('ann@example.org'));

    // The phone went off while they signed out.
    start([appLifecycleSaga]).dispatch(actions.app.setLaunched(true));
    await vi.waitFor(() => expect(phoneSafe.get('identityUser')).toBe('null'));
  });

  it('names nobody whom the server has signed out, though their run is still here', () => {
    const name = vi.spyOn(Analytics, 'maybeSetUserId');
    const { user } = ofPerson();
    start([appLifecycleSaga], { user }).dispatch(actions.app.setLaunched(true));
    expect(name).not.toHaveBeenCalled();
  });

  it('brings the profile up to date', async () => {
    const store = start([appLifecycleSaga, userSaga], ofPerson());
    store.dispatch(actions.app.setLaunched(true));
    await vi.waitFor(() => expect(store.getState().user.userInfo.height).toBe(168));
  });
});

it('reads the permissions before anything else when the app comes back', () => {
  vi.spyOn(GrowthbookClient, 'refreshFeatures').mockReturnValue(new Promise(() => {}));
  const store = start([appLifecycleSaga]);
  store.dispatch(appStateActions.active());
  expect(store.dispatched.at(1)).toEqual(expect.objectContaining(actions.permissions.updateStatuses()));
});

it.each([
  ['begins anew in a tab that can store nothing any more', false, 1],
  ['goes on with a run there, which can still be saved', true, 0],
])('%s', (_, suspendInterruptions, times) => {
  vi.mocked(restartApp).mockClear();
  vi.spyOn(storage, 'isTakenOver').mockReturnValue(true);
  start([appLifecycleSaga], { run: { suspendInterruptions } }).dispatch(appStateActions.active());
  expect(restartApp).toHaveBeenCalledTimes(times);
});

describe('the first language', () => {
  const session = { token: 'token' };
  const french = { settings: { locale: 'fr' } } as const;
  const speakFirst = (left: Parameters<typeof startStore>[1]) =>
    startStore(function* () {
      yield* call(speakFirstLanguage);
      yield* startWorkflows([appLifecycleSaga]);
    }, left);

  it.each([
    ['of a new installation is the phone’s', 'de-AT', {}, 'de'],
    ['is English if the phone’s isn’t spoken', 'pt-BR', {}, 'en'],
    ['is the one chosen before', 'de-AT', { app: { isNewInstall: false }, user: french }, 'fr'],
    ['isn’t taken from the phone when somebody is signed in', 'de-AT', { session }, 'en'],
  ])('%s', async (_, phones, left, expected) => {
    phoneLocale.languageTags = [phones];
    const tellPhone = vi.spyOn(deviceLocale, 'setPageLanguage');
    const store = speakFirst(left);
    await vi.waitFor(() => expect(locale.language).toBe(expected));
    expect(store.getState().user.settings.locale).toBe(expected);
    expect(tellPhone).toHaveBeenCalledExactlyOnceWith(expected);
  });

  it('is waited for three seconds at most; if it comes later, the home screen is refreshed', async () => {
    vi.useFakeTimers();
    const isLate = new Promise<TranslationCatalogue>((resolve) => setTimeout(resolve, 3100, {}));
    vi.spyOn(locale, 'loadCatalogue').mockReturnValueOnce(isLate);
    const store = speakFirst({ session, user: french });
    await vi.advanceTimersByTimeAsync(2900);
    store.dispatch(actions.app.onMount());
    expect(store.dispatchedOf(actions.permissions.updateStatuses)).toHaveLength(0);
    await vi.advanceTimersByTimeAsync(200);
    vi.useRealTimers();
    store.dispatch(actions.app.onMount());
    await vi.waitFor(() => expect(store.dispatchedOf(actions.app.refreshHome)).toHaveLength(1));
    expect(locale.language).toBe('fr');
  });
});

describe('the home refresh', () => {
  const { history, firstRun, nutrition, knowledge, workoutsPlan, streaks, appleWatch, user } = actions;
  const home = () => ({
    ...ofPerson(),
    app: { launched: true },
    experiments: { attributes: { id: 'client' } },
  });
  const firstRunOpen = () => {
    const left = home();
    return { ...left, user: { ...left.user, firstRunCompleted: false } };
  };
  const withFuturePlan = () => ({ ...home(), workoutsPlan: { futurePlan: [[]] } });

  it.each([
    ['signed out', {}, undefined, []],
    ['before the launch', ofPerson, undefined, []],
    ['during a run', () => ({ ...home(), run: { suspendInterruptions: true } }), undefined, []],
    [
      'on the Me tab',
      home,
      ['MeTab'],
      [appleWatch.updateAppContext(), history.refreshHistoryRuns(), user.fetchWeightEntries(true)],
    ],
    [
      'on the run tab before the first run',
      firstRunOpen,
      ['RunTab'],
      [
        appleWatch.updateAppContext(),
        firstRun.tryCreateFirstRun(),
        workoutsPlan.refreshScheduledWorkouts(),
        workoutsPlan.refreshDay(),
      ],
    ],
    [
      'without the profile that the sign-in could not read',
      () => ({ ...home(), experiments: {} }),
      ['CoachTab'],
      [user.refreshUser(true), appleWatch.updateAppContext()],
    ],
    [
      'everywhere',
      withFuturePlan,
      undefined,
      [
        appleWatch.updateAppContext(),
        streaks.refreshStreaks(),
        workoutsPlan.refreshDay(),
        nutrition.refreshDay(),
        knowledge.fetchCategories(),
        history.refreshHistoryRuns(),
        user.fetchWeightEntries(true),
      ],
    ],
  ])('%s', (_, left, tabs, expected) => {
    const store = start([appRefreshSaga], typeof left === 'function' ? left() : left);
    store.dispatch(actions.app.refreshHome(tabs));
    expect(store.dispatched.slice(1)).toEqual(expected.map((action) => expect.objectContaining(action)));
  });

  const today = createDayTag();
  const filled = () => ({
    ...home(),
    user: { ...home().user, weightEntries: [{ value: 78, date: today }] },
    workoutsPlan: { workouts: [[]], fetchDate: today, language: 'en' as const },
    knowledge: { lastCategoriesFetch: today },
    history: { isFresh: true },
  });

  it.each([
    ['nothing, if nothing is missing', filled, []],
    ['the plan', () => ({ ...filled(), workoutsPlan: {} }), [['PlanTab']]],
    [
      'a workout for today',
      () => ({ ...filled(), workoutsPlan: { ...filled().workoutsPlan, fetchDate: '2020-01-06' } }),
      [['PlanTab']],
    ],
    ['the articles', () => ({ ...filled(), knowledge: {} }), [['LearnTab']]],
    ['the latest workouts', () => ({ ...filled(), history: {} }), [['MeTab']]],
    ['the weights', () => ({ ...filled(), user: home().user }), [['MeTab']]],
    ['everything', home, [['PlanTab', 'LearnTab', 'MeTab']]],
  ])('with the internet comes %s', (_, left, expected) => {
    const store = start([appRefreshSaga], left());
    store.dispatch(actions.network.setConnected(false));
    expect(store.dispatchedOf(actions.app.refreshHome)).toEqual([]);
    store.dispatch(actions.network.setConnected(true));
    const refreshes = store.dispatched.filter(actions.app.refreshHome.match);
    expect(refreshes.map(({ payload }) => payload.tabs)).toEqual(expected);
  });

  it('asks for the next plan again only when it is forced to', () => {
    const store = start([appRefreshSaga], withFuturePlan());
    store.dispatch(actions.app.refreshHome(['PlanTab']));
    expect(store.dispatchedOf(workoutsPlan.getFuturePlan)).toHaveLength(0);
    store.dispatch(actions.app.refreshHome(['PlanTab'], true));
    expect(store.dispatchedOf(workoutsPlan.getFuturePlan)).toHaveLength(1);
  });
});

describe('the settings', () => {
  const french = { id: 'fr', units: 'metric' } as const;
  const isIdle = (store: ReturnType<typeof start>) =>
    vi.waitFor(() => expect(store.getState().ui.onSync.app.loading).toBe(false));

  it('change on the phone once the account has them', async () => {
    const store = start([appSettingsSaga], ofPerson());
    store.dispatch(actions.app.changeUnits('imperial'));
    await isIdle(store);
    store.dispatch(actions.app.changeLanguage(french, false));
    await isIdle(store);
    expect(store.getState().user.settings).toMatchObject({ unit: 'imperial', locale: 'fr' });
    expect(locale.language).toBe('fr');
    expect(phoneNotices.channels.at(-1)?.name).toMatch(/entraînement/);
    expect(store.dispatchedOf(actions.app.refreshHome)).toMatchObject([{ payload: { force: true } }]);
    expect((await Api.getMe()).data).toMatchObject({ unit: 'imperial', locale: 'fr' });
  });

  it.each(['/api/client/language', '/api/client/units'])('stay as they are when %s fails', async (path) => {
    backend.context.faults.add({ path, status: 503 });
    const store = start([appSettingsSaga], ofPerson());
    store.dispatch(actions.app.changeLanguage(french));
    await isIdle(store);
    expect(store.getState().user.settings.locale).toBe('en');
    expect(locale.language).toBe('en');
    expect(store.dispatchedOf(actions.ui.handleError)).toMatchObject([
      { payload: { fallback_message: 'unexpected_language' } },
    ]);
  });

  it('give the account no language whose texts can not be had', async () => {
    vi.spyOn(locale, 'loadCatalogue').mockRejectedValueOnce(new Error('Loading failed'));
    const store = start([appSettingsSaga], ofPerson());
    store.dispatch(actions.app.changeLanguage(languages.de));
    await isIdle(store);
    expect(store.dispatchedOf(actions.ui.handleError)).toMatchObject([
      { payload: { fallback_message: 'unexpected_language' } },
    ]);
    expect((await Api.getMe()).data.locale).not.toBe('de');
  });
});

it("takes over the server's configuration", async () => {
  const store = start([appConfigSaga], ofPerson());
  store.dispatch(actions.app.fetchConfigData());
  await vi.waitFor(() => expect(store.getState().app.config).toHaveProperty('training_plan_groups'));
});

describe('the dialogs of the start', () => {
  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => void vi.useRealTimers());

  it.each([
    ['the watch', { paired: true }, 'ios', actions.appleWatch.checkForSetupDialog()],
    ['nothing', {}, 'web', actions.app.setInDialogSetup(false)],
  ])('ask once for notifications, then for %s', async (_, appleWatch, os, onFinish) => {
    vi.spyOn(Platform, 'OS', 'get').mockReturnValue(os as 'web');
    const store = start([miscAppSaga], { ...ofPerson(), appleWatch });
    store.dispatch(actions.app.callAppSetupDialogs());
    await vi.advanceTimersByTimeAsync(900);
    store.dispatch(actions.app.callAppSetupDialogs());
    await vi.advanceTimersByTimeAsync(1000);
    expect(store.dispatchedOf(actions.permissions.checkAndRequest)).toMatchObject([
      { payload: { permissions: ['notifications'], onFinish } },
    ]);
    expect(store.getState().app.inDialogSetup).toBe(true);
  });
});

it('writes an e-mail, or says that nothing on the phone can', async () => {
  const store = start([miscAppSaga]);
  const callback = vi.fn();
  const write = () => store.dispatch(actions.app.openEmail('help@example.org', 'Me & you', callback));
  write();
  await vi.waitFor(() => expect(callback).toHaveBeenCalledOnce());
  expect(phoneLinks.opened).toEqual(['mailto:help@example.org?subject=Me%20%26%20you']);
  phoneLinks.canOpen = () => false;
  store.dispatch(actions.ui.addAlert({ title: 'Failed to authenticate' }, 'login'));
  write();
  await vi.waitFor(() => expect(store.getState().ui.alerts).toMatchObject([{ body: 'help@example.org' }]));
  expect(callback).toHaveBeenCalledOnce();
});

it.each([
  ['a fault of the app', new CriticalHandledError(new TypeError('x is undefined')), 1],
  ['what the server refused', new CriticalHandledError(refusal()), 0],
  ['a lost line', new CriticalHandledError(new Error('Network Error')), 0],
  ['an error of no weight', new ManualError('No user code on clean up'), 0],
  ['nothing', undefined, 0],
])('reports only faults of the app as crashes: %s', (_, error, reports) => {
  const report = vi.spyOn(Analytics, 'maybeReportException');
  start([miscAppSaga]).dispatch(actions.app.tryLogHandledCriticalError(error));
  expect(report).toHaveBeenCalledTimes(reports);
});

function refusal() {
  return Object.assign(new ManualError('refused'), { responseStatus: 500 });
}
