import { expect, vi } from 'vitest';
import type { startBackend } from '../server/testing/startBackend';
import { cancelAllRequests, changeBaseUrl, removeAuthorizationHeader } from '../src/api/apiClient';
import { configStore } from '../src/app/store';
import { settings } from '../src/config/settings';
import { actions } from '../src/core/actions';
import { dispatchService } from '../src/core/dispatchService';
import type { RootState } from '../src/core/rootState';
import { selectors } from '../src/core/selectors';
import { setSheetHost } from '../src/overlays/BottomModal';
import { createSheetService, type ShownSheet } from '../src/overlays/createSheetService';
import type { ServedPlan } from '../src/records/servedPlan';
import { phoneNetwork } from './phone/network';

type Backend = Awaited<ReturnType<typeof startBackend>>;

/** Starts the whole app with what the phone has stored, and connects it to the local backend. */
export async function startPlanApp(backend: Backend) {
  // The app that was started before lives on. With internet, it would send what is left in its queue in the name of the
  // next person.
  phoneNetwork.report(false);
  cancelAllRequests();
  removeAuthorizationHeader();
  phoneNetwork.reset();
  changeBaseUrl(backend.url);
  settings.firebaseAuthUrl = `${backend.url}/identity/v1/`;
  settings.firebaseTokenUrl = `${backend.url}/identity/v1/`;
  settings.firebaseDatabaseUrl = `${backend.url}/database/`;

  const { store, whenRestored, whenStored } = configStore();
  dispatchService.register(store);
  await whenRestored;
  const { dispatch, getState } = store;
  let sheet: ShownSheet | undefined;
  const sheets = createSheetService({
    draw: (shown) => {
      sheet = shown;
    },
    slideOut: () => false,
    savePicker: () => {},
  });
  setSheetHost(sheets.host);
  dispatch(actions.app.onMount());
  dispatch(actions.app.setLaunched(true));

  const select = <Result>(selector: (state: RootState) => Result) => selector(getState());
  const until = (check: () => void) => vi.waitFor(check, { interval: 10 });
  const isIdle = () =>
    until(() =>
      expect(Object.entries(getState().ui.onSync).filter(([, { loading }]) => loading)).toEqual([]),
    );
  const ask = async <Reply>(method: string, path: string, body?: unknown) =>
    (await backend.call<Reply>(method, path, body, select(selectors.session.getSessionToken) ?? '')).body;

  return {
    ...store,
    ...sheets,
    whenStored,
    select,
    until,
    isIdle,
    ask,
    getServed: async () => (await ask<{ data: ServedPlan }>('GET', '/api/plan')).data,
    getSheet: () => sheet,
    getAlerts: () => getState().ui.alerts.map(({ title }) => title),

    async signIn(email: string) {
      await backend.call('POST', '/api/auth/init', { email });
      const { body } = await backend.call<{ code: string }>('GET', `/dev/codes/${email}`);
      dispatch(actions.session.loginUser(body.code, email));
      await until(() => expect(getState().session.token).toBeTruthy());
      await isIdle();
    },
    /** Does what the home screen does when it comes to the front. */
    async openHome() {
      dispatch(actions.app.refreshHome());
      await isIdle();
    },
  };
}

export type PlanApp = Awaited<ReturnType<typeof startPlanApp>>;
