import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { Api } from '@/api/Api';
import { queryClient } from '@/api/queryClient';
import { QueryKeys } from '@/api/queryKeys';
import type { StreakActions } from '@/constants/streaks';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { navigate, popToTopAndGoBack } from '@/navigation/navigationService';
import { GlobalDialog } from '@/overlays/GlobalDialog';
import type { Fault } from '../../../server/frame/faults';
import { signUp } from '../../../server/testing/signUp';
import { startBackend } from '../../../server/testing/startBackend';
import { phoneStorage } from '../../../test/phone/storage';
import { type PlanApp, startPlanApp } from '../../../test/startPlanApp';

vi.mock('@/navigation/navigationService', async (load) => ({
  ...(await load<typeof import('@/navigation/navigationService')>()),
  navigate: vi.fn(),
  popToTopAndGoBack: vi.fn(),
}));

/** Divides the app's waiting times, in tests that wait for their end. */
let haste = 1;

/** Screens take a moment to slide away, and here there are none. */
vi.mock('typed-redux-saga', async (load) => {
  const effects = await load<typeof import('typed-redux-saga')>();
  return { ...effects, delay: (time: number) => effects.delay(time <= 500 ? 0 : time / haste) };
});

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend({ now: () => new Date() });
});
afterAll(() => backend.close());

beforeEach(() => {
  haste = 1;
  phoneStorage.reset();
  vi.mocked(navigate).mockClear();
  vi.mocked(popToTopAndGoBack).mockClear();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  backend.context.faults.clear();
});

/** Somebody who has done the first run, with this goal. */
async function startRunner(goal = 0) {
  const email = `${crypto.randomUUID()}@example.org`;
  await signUp(backend.url, email);
  const app = await startPlanApp(backend);
  app.dispatch(actions.navigation.setNavigationReady());
  await app.signIn(email);
  app.dispatch(actions.user.devDoFirstRun());
  if (goal) await app.ask('POST', '/api/client/streaks', { streak_goal: goal });
  await app.openHome();
  const choose = (action: StreakActions) => app.ask('POST', '/dev/streaks', { email, action });
  return {
    app,
    /** What the next run does to the streak. */
    choose,
    async run(action: StreakActions, distance = 2000) {
      await choose(action);
      const raw = { distance, trackingTime: 1200, pace: 2, elevation_gain: 0, calories: 100 };
      const endDate = new Date(Date.now() + runs++).toISOString();
      app.dispatch(actions.run.saveManualFreeRun(raw, 1200, { effort: 4 }, endDate));
      await app.until(() => expect(app.select(selectors.run.getCurrentRunResult)).toBeUndefined());
      await app.isIdle();
    },
  };
}
/** Lets each run end a millisecond later: two runs that end at the same moment would count as one. */
let runs = 0;

const getOpened = () => vi.mocked(navigate).mock.calls.map(([, params]) => params);
const getSheet = (app: PlanApp) => app.getSheet()?.options;
const fail = (path: string, fault: Partial<Fault>) => backend.context.faults.add({ path, ...fault });

it.each([
  ['when the streak is refreshed', actions.streaks.refreshStreaks()],
  ['when the streak’s pages close', actions.streaks.leaveStreaksFlow({ isInPostWorkoutFlow: false })],
])('the prize game is out of date %s', async (_, action) => {
  const { app } = await startRunner();
  const game = [QueryKeys.CLIENT_STREAKS_GAME];
  queryClient.setQueryData(game, []);
  app.dispatch(action);
  await app.until(() => expect(queryClient.getQueryState(game)?.isInvalidated).toBe(true));
});

it('the streak stays as it was if the server’s answer holds no number', async () => {
  const { app } = await startRunner(4);
  const odd = { success: true, streak_records_count: { id: 7 }, streak_records_goal: 4 };
  vi.spyOn(Api, 'getStreak').mockResolvedValue({ status: 200, data: odd as never });
  app.dispatch(actions.streaks.refreshStreaks());
  await app.isIdle();
  expect(app.select(selectors.streaks.getCurrentStreak)).toBe(0);
});

describe('a saved run', () => {
  it.each<[string, StreakActions, number, number, string | undefined]>([
    ['has made the streak longer', 'increased', 4, 2000, 'Streak'],
    ['has also earned a medal', 'increased', 4, 5000, 'Achievements'],
    ['was run without a goal', 'none', 0, 2000, 'Streak'],
    ['changes nothing', 'none', 4, 5000, undefined],
    ['comes after a gap', 'skipped', 4, 2000, undefined],
  ])('that %s opens the right screen', async (_, action, goal, distance, screen) => {
    const { app, run } = await startRunner(goal);
    await run(action, distance);
    expect(getOpened()).toMatchObject(screen ? [{ screen, params: { isInPostWorkoutFlow: true } }] : []);
    expect(popToTopAndGoBack).toHaveBeenCalledTimes(screen ? 0 : 1);
    expect(Boolean(app.select(selectors.streaks.getPendingStreakAction))).toBe(Boolean(screen));
  });

  it.each<[string, Partial<Fault>]>([
    ['fail', { status: 503 }],
    ['never come', { delay: 1e9 }],
  ])('opens the streak’s pages even if the newest figures %s', async (_, fault) => {
    const { run } = await startRunner(4);
    fail('/api/client/streaks/records', fault);
    haste = 40;
    await run('increased');
    expect(getOpened()).toMatchObject([{ screen: 'Streak' }]);
  });

  it('opens the streak’s pages even if the server sends null instead of medals', async () => {
    const { run } = await startRunner(4);
    const { saveRunningWorkout } = Api;
    vi.spyOn(Api, 'saveRunningWorkout').mockImplementation(async (workout) => {
      const { status, data } = await saveRunningWorkout(workout);
      return { status, data: { ...data, ...JSON.parse('{ "achievements": null }') } };
    });
    await run('increased');
    expect(getOpened()).toMatchObject([{ screen: 'Streak' }]);
  });

  it('tells people once that their streak is lost, and how long it was', async () => {
    const { app, run } = await startRunner(4);
    await run('increased');
    await run('increased');
    vi.mocked(navigate).mockClear();
    await run('lost');
    await app.until(() => expect(getSheet(app)).toMatchObject({ titleArguments: { count: 2 } }));
    expect(getOpened()).toEqual([]);

    app.pressClose();
    await app.openHome();
    await app.until(() => expect(app.select(selectors.streaks.getCurrentStreak)).toBe(0));
    expect(app.select(selectors.streaks.getLostStreaks)).toHaveLength(1);
    expect(app.getSheet()).toBeUndefined();
  });
});

it('shows the streak’s pages after a restart, but not without reception, nor during the next run', async () => {
  const { app, run } = await startRunner(4);
  await run('increased');
  await app.whenStored();
  vi.mocked(navigate).mockClear();
  const startAgain = async () => {
    const later = await startPlanApp(backend);
    later.dispatch(actions.navigation.setNavigationReady());
    return later;
  };
  const passTime = () => new Promise((resolve) => setTimeout(resolve, 300));

  fail('/*', { lost: 'request' });
  await startAgain();
  await passTime();
  backend.context.faults.clear();

  const later = await startAgain();
  later.dispatch(actions.run.prepareForARun());
  later.dispatch(actions.freeRun.setTime(60));
  await passTime();
  expect(getOpened()).toEqual([]);
  expect(later.select(selectors.freeRun.getTime)).toBe(60);

  later.dispatch(actions.run.leavePostRun());
  await later.until(() => expect(getOpened()).toMatchObject([{ screen: 'Streak' }]));
  expect(getOpened()[0]).not.toHaveProperty('params.isInPostWorkoutFlow');
});

/** A Monday, with a workout in the plan. */
const monday = '2026-03-02T08:00:00Z';
const setClock = (time: string) => vi.useFakeTimers({ now: new Date(time), toFake: ['Date'] });

it.each<[string, StreakActions, string, number, string[]]>([
  ['tells only of the loss if the streak is lost by then', 'increased', '2026-03-17T08:00:00Z', 1, []],
  ['still asks whether a free run was today’s workout', 'none', monday, 0, ['freeRun:goodJob']],
])('a restart on the streak’s pages %s', async (_, action, time, losses, questions) => {
  setClock(monday);
  const { app, run } = await startRunner();
  await run(action);
  expect(getOpened()).toHaveLength(1);
  await app.whenStored();
  vi.mocked(navigate).mockClear();
  setClock(time);
  const ask = vi.spyOn(GlobalDialog, 'open');
  const later = await startPlanApp(backend);
  later.dispatch(actions.navigation.setNavigationReady());
  await later.until(() => expect(later.select(selectors.streaks.getPendingStreakAction)).toBeUndefined());
  await later.until(() => expect(later.select(selectors.streaks.getLostStreaks)).toHaveLength(losses));
  expect(ask.mock.calls).toMatchObject(questions.map((titleKey) => [{ content: { titleKey } }]));
  expect(getOpened()).toEqual([]);
});

it.each<[string, number, number]>([
  ['isn’t told while a run waits that may save it', 503, 0],
  ['is told if the server has refused that run', 400, 1],
])('the loss of a streak %s', async (_, status, losses) => {
  setClock(monday);
  const { app, run } = await startRunner(4);
  await run('increased');
  setClock('2026-03-11T08:00:00Z');
  fail('/api/v2/workouts', { status: 503, times: 1 });
  fail('/api/v2/workouts', { status });
  await run('increased');
  setClock('2026-03-17T08:00:00Z');
  const { getCachedNetworkActions } = selectors.network;
  await app.until(() =>
    expect(app.select(getCachedNetworkActions)[0]?.isRefused ?? false).toBe(status === 400),
  );
  await app.openHome();
  await app.until(() => expect(app.select(selectors.streaks.getCurrentStreak)).toBe(0));
  const countLosses = () => app.select(selectors.streaks.getLostStreaks).length;
  if (losses) {
    await app.until(() => expect(countLosses()).toBe(losses));
    return;
  }
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(countLosses()).toBe(0);

  // With that run the streak has gone on, and two weeks later it is really lost.
  backend.context.faults.clear();
  app.dispatch(actions.network.setConnected(true));
  await app.until(() => expect(app.select(selectors.streaks.getCurrentStreak)).toBe(2));
  expect(getSheet(app)).toBeUndefined();
  setClock('2026-03-31T08:00:00Z');
  await app.openHome();
  await app.until(() => expect(getSheet(app)).toMatchObject({ titleArguments: { count: 2 } }));
});

it('tells of a streak that was lost meanwhile, but not while somebody runs', async () => {
  const { app, choose } = await startRunner(4);
  await choose('lost');
  const run = { distance: 2000, total_time: 800, pace: '2.5', elevation_gain: 0, calories: 100 };
  await app.ask('POST', '/api/v2/workouts', {
    source: 'Tarvo 1.0.0',
    type: 'free-run',
    status: 'completed',
    source_device: 'watch',
    mode: 'outdoor',
    time_spent: 800,
    calories: 100,
    completion_date: new Date().toISOString(),
    runs: [run],
  });
  app.dispatch(actions.app.refreshHome());
  app.dispatch(actions.run.prepareForARun());
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(app.getSheet()).toBeUndefined();
  app.dispatch(actions.run.leavePostRun());
  await app.until(() => expect(getSheet(app)).toMatchObject({ titleArguments: { count: 1 } }));
});

it('stays on the page if the server refuses a goal, but goes on if the connection is dead', async () => {
  const { app, run } = await startRunner();
  await run('increased');
  const choose = async (goal: number) => {
    const goOn = vi.fn();
    app.dispatch(actions.streaks.changeStreakGoal(goal, false, goOn));
    await app.isIdle();
    const records = await app.ask('GET', '/api/client/streaks/records');
    return [goOn.mock.calls.length, records];
  };
  fail('/api/client/streaks', { status: 503, times: 1 });
  expect(await choose(6)).toMatchObject([0, { streak_records_goal: 0 }]);
  expect(app.select(selectors.streaks.getPendingStreakAction)).toBeUndefined();
  fail('/api/client/streaks', { lost: 'request', times: 1 });
  expect(await choose(6)).toMatchObject([1, { streak_records_goal: 0 }]);
  expect(app.getAlerts()).toHaveLength(2);
  expect(await choose(6)).toMatchObject([1, { streak_records_goal: 6 }]);
});
