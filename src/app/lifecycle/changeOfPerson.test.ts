import { Platform } from 'react-native';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { cancelAllRequests, changeBaseUrl, removeAuthorizationHeader } from '@/api/apiClient';
import { languages } from '@/constants/languages';
import { actions } from '@/core/actions';
import { dispatchService } from '@/core/dispatchService';
import { NativeUtilities } from '@/device/health/NativeUtilities';
import { locale } from '@/locales';
import { sharedPictures } from '@/platform/sharedPictures';
import { markPerson } from '@/utils/markPerson';
import { signUp } from '../../../server/testing/signUp';
import { startBackend } from '../../../server/testing/startBackend';
import { phoneNetwork } from '../../../test/phone/network';
import { phonePermissions } from '../../../test/phone/permissions';
import { phoneSafe } from '../../../test/phone/secureStorage';
import { phoneStorage } from '../../../test/phone/storage';
import { phoneWatch } from '../../../test/phone/watchLink';
import { watchRun } from '../../../test/watchRuns';
import { configStore } from '../store';

type Person = Awaited<ReturnType<typeof signUp>> & { email: string };

let backend: Awaited<ReturnType<typeof startBackend>>;
let ann: Person;
let bob: Person;

beforeAll(async () => {
  backend = await startBackend();
  changeBaseUrl(backend.url);
});
afterAll(() => backend.close());

beforeEach(async () => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue('ios');
  phoneStorage.reset();
  phoneSafe.clear();
  phoneWatch.reset();
  Object.assign(phoneWatch, { isPaired: true, isInstalled: true });
  const enter = async (email: string) => ({ email, ...(await signUp(backend.url, email)) });
  ann = await enter(`ann.${crypto.randomUUID()}@example.org`);
  bob = await enter(`bob.${crypto.randomUUID()}@example.org`);
});
afterEach(async () => {
  vi.restoreAllMocks();
  backend.context.faults.clear();
  phonePermissions.reset();
  await locale.changeLanguage('en');
});

/** Starts the whole app with what is stored on the phone. */
async function startApp() {
  cancelAllRequests();
  removeAuthorizationHeader();
  phoneWatch.stopListening();
  phoneNetwork.reset();
  const { store, whenRestored, whenStored } = configStore();
  dispatchService.register(store);
  await whenRestored;
  const { dispatch, getState } = store;
  dispatch(actions.app.onMount());
  dispatch(actions.app.setLaunched(true));

  /** Signs in. The connection comes back before the person's profile is there. */
  async function signInUnknown(person: Person) {
    backend.context.faults.add({ path: '/api/v2/me', delay: 100, times: 1 });
    const whenSignedIn = signIn(person);
    await vi.waitFor(() => expect(getState().ui.onSync.session.loading).toBe(true));
    for (const isReachable of [null, true]) phoneNetwork.report(isReachable);
    await whenSignedIn;
  }
  async function signIn({ email }: Person) {
    await backend.call('POST', '/api/auth/init', { email });
    const { body } = await backend.call<{ code: string }>('GET', `/dev/codes/${email}`);
    dispatch(actions.session.loginUser(body.code, email));
    await vi.waitFor(() => expect(getState().session.token).toBeTruthy());
  }
  async function signOut() {
    dispatch(actions.session.logOut());
    await vi.waitFor(() => expect(getState().ui.onSync.session.loading).toBe(false));
  }
  /** As the home screen does when it comes up. */
  const openHome = () => dispatch(actions.app.refreshHome());
  return { dispatch, getState, whenStored, signIn, signInUnknown, signOut, openHome };
}

const getHistory = async ({ idToken }: Person) =>
  (await backend.call<object[]>('GET', '/api/plan/history', undefined, idToken)).body;

describe('a run that the watch hands over while nobody is signed in', () => {
  it.each([
    ['is sent by the person who was signed in last', () => ann, 1, false],
    ['is dropped when somebody else signs in', () => bob, 0, false],
    ['is dropped when somebody signs in after the account was deleted', () => bob, 0, true],
  ])('%s', async (_, getNext, saved, isDeleted) => {
    const first = await startApp();
    await first.signIn(ann);
    if (isDeleted) first.dispatch(actions.user.setAccountDeleted());
    await first.signOut();
    phoneWatch.report('userInfo', [{ complete_free_run: watchRun() }]);
    await first.whenStored();
    expect(JSON.stringify(phoneStorage.rows)).not.toContain(ann.code);

    const { getState, signInUnknown, openHome } = await startApp();
    expect(getState().network.cachedNetworkActions).toHaveLength(1);
    await signInUnknown(getNext());
    openHome();
    await vi.waitFor(() => expect(getState().network.cachedNetworkActions).toEqual([]));
    expect([await getHistory(ann), await getHistory(bob)]).toEqual([
      Array(saved).fill(expect.anything()),
      [],
    ]);
  });
});

describe('what is left of somebody whose session is lost', () => {
  const findTracesOf = ({ email }: Person) =>
    phoneStorage.rows.flatMap(({ entry, text }) => (text.includes(email) ? entry : []));
  const split = { distance: 1000, speedMS: 3, duration: 333 };

  async function leaveAnn() {
    const { dispatch, signIn, whenStored } = await startApp();
    await signIn(ann);
    dispatch(actions.freeRun.addSplit(split));
    dispatch(
      actions.network.cacheAction({ action: { type: 'run' }, uuid: '1', owner: markPerson(ann.code) }),
    );
    await whenStored();
  }

  it('is gone after somebody else has signed in, even if their profile comes later', async () => {
    await leaveAnn();
    phoneSafe.clear();
    const { getState, signIn, openHome, whenStored } = await startApp();
    expect(getState().freeRun.splits).toEqual([split]);
    backend.context.faults.add({ path: '/api/v2/me', status: 503 });
    await signIn(bob);
    await whenStored();
    expect(getState()).toMatchObject({ freeRun: { splits: [] }, network: { cachedNetworkActions: [] } });
    expect(findTracesOf(ann)).toEqual([]);

    backend.context.faults.clear();
    openHome();
    await vi.waitFor(() => expect(getState().user.userInfo.code).toBe(bob.code));
    expect(getState().experiments.attributes.loggedIn).toBe(true);
    expect(phoneWatch.contexts.at(-1)).toMatchObject({ authenticated: true });
  });

  it('is sent in nobody else’s name', async () => {
    const first = await startApp();
    await first.signIn(ann);
    phoneNetwork.report(false);
    phoneWatch.report('userInfo', [{ complete_free_run: watchRun() }]);
    await first.whenStored();
    phoneSafe.clear();
    const { getState, signInUnknown } = await startApp();
    expect(getState().network.cachedNetworkActions).toHaveLength(1);
    await signInUnknown(bob);
    await vi.waitFor(() => expect(getState().network.cachedNetworkActions).toEqual([]));
    expect(await getHistory(bob)).toEqual([]);
  });

  it('is gone when a start finds out that somebody else is signed in', async () => {
    await leaveAnn();
    phoneSafe.set('session', JSON.stringify({ token: bob.idToken, refreshToken: bob.refreshToken }));
    const { getState, whenStored } = await startApp();
    await vi.waitFor(() => expect(getState().user.userInfo.code).toBe(bob.code));
    expect(getState().freeRun.splits).toEqual([]);
    await whenStored();
    expect(findTracesOf(ann)).toEqual([]);
  });
});

it('keeps the phone’s language and the watch’s permissions at a sign-out, but nothing of the person', async () => {
  phonePermissions.statuses = { location: 'granted' };
  vi.spyOn(NativeUtilities, 'getWathHealthkitAuthorization').mockResolvedValue('granted');
  const first = await startApp();
  await vi.waitFor(() => expect(first.getState().appleWatch.appContext.setupCompleted).toBe(true));
  const { hrZones } = first.getState().appleWatch.appContext;
  await first.signIn(ann);
  first.dispatch(actions.app.changeLanguage(languages.de));
  await vi.waitFor(() => expect(phoneWatch.contexts.at(-1)).not.toMatchObject({ hrZones }));
  await vi.waitFor(() => expect(locale.language).toBe('de'));

  const clear = vi.spyOn(sharedPictures, 'clear');
  await first.signOut();
  expect(clear).toHaveBeenCalled();
  expect(phoneWatch.contexts.at(-1)).toEqual({ setupCompleted: true, authenticated: false, hrZones });
  await first.whenStored();
  await locale.changeLanguage('en');
  await startApp();
  expect(locale.language).toBe('de');
});
