import { Platform } from 'react-native';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { Analytics } from '@/analytics/Analytics';
import { actions } from '@/core/actions';
import { fire } from '@/overlays/callbackOrActions';
import { type DialogOptions, setDialogHost } from '@/overlays/GlobalDialog';
import type { PlanDay } from '@/records/plan';
import { phoneReports } from '../../../test/phone/analyticsModules';
import { phoneWatch } from '../../../test/phone/watchLink';
import { startStore } from '../../../test/startStore';
import { watchPlanRun } from '../../../test/watchRuns';
import { appleWatchSaga } from './appleWatchSaga';

const { updateAppContext, createPendingWorkout, checkForSetupDialog } = actions.appleWatch;

let dialogs: DialogOptions[] = [];
let app: ReturnType<typeof startStore> | undefined;

beforeEach(() => {
  phoneWatch.reset();
  phoneReports.length = 0;
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue('ios');
  dialogs = [];
  setDialogHost({
    open: (options) => {
      dialogs.push(options);
      return { close: () => {} };
    },
    close: () => {},
    clear: () => {},
  });
});
afterEach(() => {
  app?.kill();
  vi.restoreAllMocks();
});

/** Starts the app, and waits until it has asked how the watch is. */
async function start(watch: Partial<typeof phoneWatch> = {}, left?: Parameters<typeof startStore>[1]) {
  Object.assign(phoneWatch, watch);
  const store = startStore(appleWatchSaga, left);
  app = store;
  await vi.waitFor(() => expect(store.dispatchedOf(actions.appleWatch.setReachable)).toHaveLength(1));
  return { ...store, getWatch: () => store.getState().appleWatch };
}

const events = () => phoneReports.flatMap(([name, event]) => (name === 'firebase.logEvent' ? [event] : []));

describe('what the store knows of the watch', () => {
  it('is read at the start without a report, and follows each change', async () => {
    const { getWatch } = await start({ isPaired: true, isInstalled: true, isReachable: true });
    expect(getWatch()).toMatchObject({ paired: true, installed: true, reachable: true });
    for (const name of ['paired', 'installed', 'reachable'] as const) phoneWatch.report(name, false);
    expect(getWatch()).toMatchObject({ paired: false, installed: false, reachable: false });
    expect(phoneWatch.contexts).toEqual([]);
    expect(events()).toEqual([]);
  });

  it('reports a new watch and a new watch app once, and sends that app what it needs', async () => {
    await start();
    for (const name of ['paired', 'paired', 'installed', 'installed'] as const) phoneWatch.report(name, true);
    expect(events()).toEqual(['Watch_Paired', 'Watch_App_Installed']);
    expect(phoneWatch.contexts).toHaveLength(1);
    phoneWatch.report('reachable', true);
    expect(phoneWatch.contexts).toHaveLength(2);
  });

  it('follows each change, even if the watch didn’t answer at the start', async () => {
    Object.assign(phoneWatch, { isBroken: true });
    const store = startStore(appleWatchSaga);
    app = store;
    const { tryLogHandledCriticalError } = actions.app;
    await vi.waitFor(() => expect(store.dispatchedOf(tryLogHandledCriticalError)).toHaveLength(3));
    phoneWatch.report('paired', true);
    expect(store.getState().appleWatch.paired).toBe(true);
  });

  it('stays empty on Android', () => {
    vi.spyOn(Platform, 'OS', 'get').mockReturnValue('android');
    app = startStore(appleWatchSaga);
    phoneWatch.report('paired', true);
    expect(app.getState().appleWatch.paired).toBe(false);
  });
});

it('says in the crash report at which run of the watch the app failed', async () => {
  const { dispatch, dispatchedOf } = await start();
  const leaveBreadcrumb = vi.spyOn(Analytics, 'maybeLeaveBreadcrumb');
  const run = { ...watchPlanRun(), exercises: undefined as never };
  dispatch(actions.appleWatch.completePlanRun(run));
  const [report] = dispatchedOf(actions.app.tryLogHandledCriticalError);
  expect(report).toMatchObject({ payload: { message: expect.stringContaining('undefined') } });
  expect(leaveBreadcrumb.mock.calls).toEqual([
    ['Watch plan run received', 'apple-watch'],
    [expect.stringMatching(/^Watch plan run errored .*undefined/), 'apple-watch'],
  ]);
  expect(dispatchedOf(actions.run.savePreparedWorkout)).toEqual([]);
});

describe('the context', () => {
  const known = { isPaired: true, isInstalled: true };
  const hrZones = [110, 145, 165, 175, 195];

  it('is sent as a whole, without fields that were never set', async () => {
    const store = await start(known);
    store.dispatch(updateAppContext({ authenticated: true }));
    expect(phoneWatch.contexts).toEqual([{ setupCompleted: false, authenticated: true, hrZones }]);
    expect(phoneReports).toContainEqual(['firebase.setUserProperty', 'aw_setup_completed', 'false']);
  });

  it('is sent later if there was no watch app, or if it could not be sent', async () => {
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
  ])('holds today’s workout, but no extra one: %s', async (_, today, pendingWorkout) => {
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

  it('does not open for somebody who is signed out', async () => {
    await start({ isPaired: true });
    phoneWatch.report('message', { event: 'open_setup' });
    expect(dialogs).toEqual([]);
  });
});
