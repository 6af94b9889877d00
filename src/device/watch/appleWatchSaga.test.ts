import { Platform } from 'react-native';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import { fire } from '@/overlays/callbackOrActions';
import { type DialogOptions, setDialogHost } from '@/overlays/GlobalDialog';
import type { PlanDay } from '@/records/plan';
import { phoneReports } from '../../../test/phone/analyticsModules';
import { phoneWatch } from '../../../test/phone/watchLink';
import { startStore } from '../../../test/startStore';
import { appleWatchSaga } from './appleWatchSaga';

const { updateAppContext, createPendingWorkout, checkForSetupDialog } = actions.appleWatch;

let dialogs: DialogOptions[] = [];
let app: ReturnType<typeof startStore> | undefined;

beforeEach(() => {
  phoneWatch.reset();
  phoneReports.length = 0;
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue('ios');
  dialogs = [];
  const dialog = { close: () => {} };
  setDialogHost({
    open: (options) => {
      dialogs.push(options);
      return dialog;
    },
    current: () => dialog,
    close: () => {},
    clear: () => {},
  });
});
afterEach(() => {
  app?.kill();
  vi.restoreAllMocks();
});

/** The app as it stands once it has asked how the watch is. */
async function start(watch: Partial<typeof phoneWatch> = {}, left?: Parameters<typeof startStore>[1]) {
  Object.assign(phoneWatch, watch);
  const store = startStore(appleWatchSaga, left);
  app = store;
  await vi.waitFor(() => expect(store.dispatchedOf(actions.appleWatch.setReachable)).toHaveLength(1));
  return { ...store, getWatch: () => store.getState().appleWatch };
}

const events = () => phoneReports.flatMap(([name, event]) => (name === 'firebase.logEvent' ? [event] : []));

describe('the picture of the watch', () => {
  it('is taken at the start without telling anybody, and follows each change', async () => {
    const { getWatch } = await start({ isPaired: true, isInstalled: true, isReachable: true });
    expect(getWatch()).toMatchObject({ paired: true, installed: true, reachable: true });
    for (const name of ['paired', 'installed', 'reachable'] as const) phoneWatch.report(name, false);
    expect(getWatch()).toMatchObject({ paired: false, installed: false, reachable: false });
    expect(phoneWatch.contexts).toEqual([]);
    expect(events()).toEqual([]);
  });

  it('tells of a new watch and a new watch app once, and brings the app up to date', async () => {
    await start();
    for (const name of ['paired', 'paired', 'installed', 'installed'] as const) phoneWatch.report(name, true);
    expect(events()).toEqual(['Watch_Paired', 'Watch_App_Installed']);
    expect(phoneWatch.contexts).toHaveLength(1);
    phoneWatch.report('reachable', true);
    expect(phoneWatch.contexts).toHaveLength(2);
  });

  it('is still followed after the watch did not answer', async () => {
    Object.assign(phoneWatch, { isBroken: true });
    const store = startStore(appleWatchSaga);
    app = store;
    const { tryLogHandledCriticalError } = actions.app;
    await vi.waitFor(() => expect(store.dispatchedOf(tryLogHandledCriticalError)).toHaveLength(3));
    phoneWatch.report('paired', true);
    expect(store.getState().appleWatch.paired).toBe(true);
  });

  it('is none on Android', () => {
    vi.spyOn(Platform, 'OS', 'get').mockReturnValue('android');
    app = startStore(appleWatchSaga);
    phoneWatch.report('paired', true);
    expect(app.getState().appleWatch.paired).toBe(false);
  });
});

describe('the context', () => {
  const known = { isPaired: true, isInstalled: true };
  const hrZones = [110, 145, 165, 175, 195];

  it('goes out whole, and what was never set stays out of it', async () => {
    const store = await start(known);
    store.dispatch(updateAppContext({ authenticated: true }));
    expect(phoneWatch.contexts).toEqual([{ setupCompleted: false, authenticated: true, hrZones }]);
    expect(phoneReports).toContainEqual(['firebase.setUserProperty', 'aw_setup_completed', 'false']);
  });

  it('is kept for later where there is no watch app, and after a failure', async () => {
    const store = await start({ isPaired: true });
    store.dispatch(updateAppContext({ authenticated: true }));
    expect(phoneWatch.contexts).toEqual([]);
    phoneWatch.isBroken = true;
    phoneWatch.report('installed', true);
    phoneWatch.isBroken = false;
    phoneWatch.report('reachable', true);
    expect(phoneWatch.contexts.at(-1)).toMatchObject({ authenticated: true });
  });

  it.each<[string, Partial<PlanDay>, object | null]>([
    ['a workout', { type: 'workout' }, { name: 'Long run', day: '2024-03-04', id: 7 }],
    ['an extra workout', { type: 'upsell' }, null],
  ])('holds what today brings: %s', async (_, today, pendingWorkout) => {
    const day: PlanDay = {
      id: 7,
      key: 'long_run',
      name: 'Long run',
      type: 'workout',
      status: 'pending',
      activityType: 'planRun',
      workouts: {},
      ...today,
    };
    const store = await start(known, {
      user: { firstRunCompleted: true },
      workoutsPlan: { workouts: [[day]], fetchDate: '2024-03-04' },
    });
    store.dispatch(createPendingWorkout());
    expect(phoneWatch.contexts).toMatchObject([{ pendingWorkout }]);
  });
});

describe('the set-up dialog', () => {
  const signedIn = { session: { token: 'token' }, app: { inDialogSetup: true } };

  it('is offered once, and then only when the watch asks for it', async () => {
    const store = await start({ isPaired: true }, signedIn);
    store.dispatch(checkForSetupDialog());
    expect(dialogs).toMatchObject([{ content: { titleKey: 'devices:connectApple' } }]);
    expect(store.getState().app.inDialogSetup).toBe(true);

    fire(dialogs[0]?.onHidden);
    expect(store.getState().app.inDialogSetup).toBe(false);
    store.dispatch(actions.app.setInDialogSetup(true));
    store.dispatch(checkForSetupDialog());
    expect(dialogs).toHaveLength(1);
    expect(store.getState().app.inDialogSetup).toBe(false);

    phoneWatch.report('message', { event: 'something_else' });
    phoneWatch.report('message', { event: 'open_setup' });
    expect(dialogs).toHaveLength(2);
  });

  it('is not for who is signed out', async () => {
    await start({ isPaired: true });
    phoneWatch.report('message', { event: 'open_setup' });
    expect(dialogs).toEqual([]);
  });
});
