import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { Api } from '@/api/Api';
import { languages } from '@/constants/languages';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { locale } from '@/locales';
import { getScreenKey, popToTopAndGoBack } from '@/navigation/navigationService';
import { BottomModal } from '@/overlays/BottomModal';
import { fire } from '@/overlays/callbackOrActions';
import { GlobalDialog } from '@/overlays/GlobalDialog';
import type { CurrentRunResult } from '@/records/run';
import { signUp } from '../../../server/testing/signUp';
import { startBackend } from '../../../server/testing/startBackend';
import { phoneNetwork } from '../../../test/phone/network';
import { phoneStorage } from '../../../test/phone/storage';
import { type PlanApp, startPlanApp } from '../../../test/startPlanApp';
import { getRunnersLevel } from './getRunnersLevel';

vi.mock('@/navigation/navigationService', async (load) => ({
  ...(await load<typeof import('@/navigation/navigationService')>()),
  getScreenKey: vi.fn(),
  popToTopAndGoBack: vi.fn(),
}));

const { changeLevel, changeTrainingPlanGroup, getFuturePlan, refreshDay, rescheduleWeek, setSelectedWeek } =
  actions.workoutsPlan;
const { getCurrentAndFuturePlan, getCurrentDay, getCurrentLevel, getPlanId, getSelectedWeek } =
  selectors.workoutsPlan;

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend({ now: () => new Date() });
});
afterAll(() => backend.close());

/** A Monday, four weeks before the clocks in Berlin go forward. */
const monday = '2026-03-02T08:00:00Z';

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(monday), toFake: ['Date'] });
  phoneStorage.reset();
  vi.mocked(popToTopAndGoBack).mockClear();
  vi.mocked(getScreenKey).mockReturnValue('selection');
});
afterEach(async () => {
  await locale.changeLanguage('en');
  vi.useRealTimers();
  vi.unstubAllEnvs();
  vi.restoreAllMocks();
  backend.context.faults.clear();
});

/** Somebody who trains on Monday, Wednesday and Friday, and has done the first run. */
async function startRunner() {
  const email = `${crypto.randomUUID()}@example.org`;
  await signUp(backend.url, email);
  const app = await startPlanApp(backend);
  await app.signIn(email);
  app.dispatch(actions.user.devDoFirstRun());
  await app.until(() => expect(app.select(selectors.workoutsPlan.hasWorkouts)).toBe(true));
  await app.isIdle();
  return app;
}

const setClock = (time: string) => vi.setSystemTime(new Date(time));

async function fetchNextPlan({ dispatch, select, until }: PlanApp) {
  dispatch(getFuturePlan());
  await until(() => expect(select(selectors.workoutsPlan.getFuturePlan)).toHaveLength(2));
}

const trainingDays = ({ select }: PlanApp) =>
  select(selectors.workoutsPlan.getRescheduledWeeks).map((week) => week?.days.join(''));

/** The place of each day on the screen: "2.1" is the first day of the second week. */
const getPlaces = ({ select }: PlanApp) =>
  select(getCurrentAndFuturePlan)?.map((week) => week.map((day) => `${day?.week}.${day?.day}`));

describe('today’s place in the plan', () => {
  it.each([
    ['Europe/Berlin', monday, '2026-03-02T22:59:00Z', '2026-03-02T23:01:00Z'],
    ['America/Los_Angeles', '2026-03-02T16:00:00Z', '2026-03-03T07:59:00Z', '2026-03-03T08:01:00Z'],
  ])('moves on at midnight in %s, even when clocks go forward', async (zone, start, before, after) => {
    vi.stubEnv('TZ', zone);
    setClock(start);
    const app = await startRunner();
    const getIndex = () => app.select(getCurrentDay).week * 7 + app.select(getCurrentDay).day;
    const first = getIndex();
    setClock(before);
    await app.openHome();
    expect(getIndex()).toBe(first);
    setClock(after);
    await app.openHome();
    expect(getIndex()).toBe(first + 1);
    app.dispatch(setSelectedWeek(0));
    for (const [days, moment] of [
      [7, '2026-03-09T20:00:00Z'],
      [9, '2026-03-11T20:00:00Z'],
    ] as const) {
      setClock(moment);
      await app.openHome();
      expect(getIndex()).toBe(first + days);
      expect(app.select(getSelectedWeek)).toBe(1);
    }
  });

  it.each([
    ['the next plan, if the phone has it', true],
    ['no plan, if the phone has no next one', false],
  ])('after the end of a plan, and without internet, is in %s', async (_, hasNext) => {
    const app = await startRunner();
    if (hasNext) {
      app.dispatch(actions.workoutsPlan.handleWorkoutMetadata({ effort: 2 }, 'assessmentRun'));
      await app.until(() => expect(app.select(selectors.workoutsPlan.getFuturePlan)).toHaveLength(2));
    }
    const level = app.select(getCurrentLevel);
    setClock('2026-03-16T08:00:00Z');
    backend.context.faults.add({ path: '/api/*', lost: 'request' });
    phoneNetwork.report(false);
    await app.openHome();
    const held = app.getState().workoutsPlan;
    if (hasNext) {
      expect(app.select(selectors.workoutsPlan.getTodaysWorkout)).toMatchObject({ week: 1, day: 1 });
      expect(held.currentLevel).toBeGreaterThan(level ?? 0);
    } else expect(app.select(selectors.workoutsPlan.getTodaysWorkout)).toBeUndefined();

    backend.context.faults.clear();
    phoneNetwork.report(true);
    app.dispatch(refreshDay(true));
    await app.until(async () => expect(app.select(getPlanId)).toBe((await app.getServed()).id));
    await app.isIdle();
    if (hasNext) expect(app.getState().workoutsPlan).toEqual({ ...held, toldAt: expect.anything() });
    expect(getPlaces(app)?.map(([first]) => first)).toEqual(['1.1', '2.1']);
  });
});

it('shows each week once when the next plan has become the current one', async () => {
  const app = await startRunner();
  await fetchNextPlan(app);
  expect(getPlaces(app)?.map(([first]) => first)).toEqual(['1.1', '2.1', '3.1', '4.1']);
  setClock('2026-03-16T08:00:00Z');
  app.dispatch(refreshDay(true));
  await app.isIdle();
  expect(getPlaces(app)).toHaveLength(2);
  await fetchNextPlan(app);
  expect(trainingDays(app)).toEqual(['135', '135', '135', '135']);

  app.dispatch(setSelectedWeek(1));
  app.dispatch(rescheduleWeek([2, 4]));
  await app.until(() => expect(trainingDays(app)).toEqual(['135', '24', '135', '135']));
  app.dispatch(setSelectedWeek(2));
  app.dispatch(rescheduleWeek([6, 7]));
  await app.until(() => expect(trainingDays(app)).toEqual(['135', '24', '67', '135']));
  expect((await app.getServed()).weeks.map((week) => week.rescheduled_days)).toEqual([
    [1, 3, 5],
    [2, 4],
  ]);
});

it('takes over a level that was changed on another phone, also in the next plan', async () => {
  const app = await startRunner();
  await fetchNextPlan(app);
  await app.ask('PATCH', '/api/plan/reset', { score: 6, trigger: 'manual' });
  await app.openHome();
  await app.until(() => expect(app.select(getCurrentLevel)).toBe(6));
  const { data: next } = await app.ask<{ data: { id: number } }>('GET', '/api/future-plan');
  await app.until(() => expect(app.select(selectors.workoutsPlan.getFuturePlanId)).toBe(next.id));
});

it.each([
  ['a quarter of an hour later', false],
  ['after a start', true],
])('takes over days that were moved or done on another phone, %s', async (_, isStarted) => {
  const app = await startRunner();
  await fetchNextPlan(app);
  const { id, weeks } = await app.getServed();
  const move = { week_number: 2, days: [2, 4] };
  await app.ask('POST', '/api/plan/reschedule', { client_training_plan_id: id, ...move });
  const { data: next } = await app.ask<{ data: { id: number } }>('GET', '/api/future-plan');
  await app.ask('POST', '/api/plan/reschedule', { client_training_plan_id: next.id, ...move });
  const [today] = weeks[0]?.days ?? [];
  await app.ask('POST', '/api/v2/workouts/batch', [{ type: 'rest', day_id: today?.id, status: 'completed' }]);
  await app.whenStored();

  const later = isStarted ? await startPlanApp(backend) : app;
  if (!isStarted) setClock('2026-03-02T08:16:00Z');
  await later.openHome();
  await later.until(() => expect(trainingDays(later)).toEqual(['135', '24', '135', '24']));
  expect(later.select(selectors.workoutsPlan.getTodaysWorkout)?.status).toBe('completed');
});

it('fetches the plan in a newly chosen language later, if that wasn’t possible at once', async () => {
  const app = await startRunner();
  await fetchNextPlan(app);
  const getNames = () =>
    getWeek(0)
      .concat(getWeek(2))
      .map((day) => day?.name ?? day?.title);
  const getWeek = (week: number) => app.select(getCurrentAndFuturePlan)?.[week] ?? [];
  const english = getNames();
  backend.context.faults.add({ path: '/api/plan', status: 503 });
  backend.context.faults.add({ path: '/api/future-plan', status: 503 });
  app.dispatch(actions.app.changeLanguage(languages.fr));
  await app.until(() => expect(locale.language).toBe('fr'));
  await app.isIdle();
  expect(getNames()).toEqual(english);

  backend.context.faults.clear();
  await app.openHome();
  await app.until(() => expect(getNames().filter((name) => english.includes(name))).toEqual([]));
});

it('fetches the plan again if the first day of the week was changed while it was on its way', async () => {
  const app = await startRunner();
  app.dispatch(actions.workoutsPlan.clearWorkoutsPlanState());
  const release = holdReply('getPlan');
  app.dispatch(refreshDay(true));
  expect((await app.getServed()).starts_at_local_time).toMatch('2026-03-02');
  app.dispatch(actions.user.updateUserBESettings({ week_start_day: 'sunday' }));
  await app.until(() => expect(app.select(selectors.user.getWeekStart)).toBe('sunday'));
  release();
  await app.until(() => expect(app.select(selectors.workoutsPlan.getFetchDate)).toBe('2026-03-01'));
});

it('shows the plan after a restart without internet', async () => {
  const app = await startRunner();
  await fetchNextPlan(app);
  await app.whenStored();
  const held = app.getState().workoutsPlan;
  backend.context.faults.add({ path: '/*', lost: 'request' });
  setClock('2026-03-04T08:00:00Z');
  const later = await startPlanApp(backend);
  phoneNetwork.report(false);
  await later.openHome();
  const currentDay = { week: 0, day: 2, dateTag: '2026-03-04' };
  const unsure = { toldAt: undefined };
  expect(later.getState().workoutsPlan).toEqual({ ...held, ...unsure, currentDay, selectedWeek: 0 });
  expect(later.select(selectors.workoutsPlan.getTodaysWorkout)).toBe(
    later.getState().workoutsPlan.workouts?.[0]?.[2],
  );
});

/** The server has answered, but the answer is still on its way. */
function holdReply(name: 'getPlan' | 'getFuturePlan') {
  const send = Api[name];
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  vi.spyOn(Api, name).mockImplementationOnce(async () => {
    const reply = await send();
    await isReleased;
    return reply;
  });
  return release;
}

describe('another level', () => {
  it('brings its own weeks, and is reported as done', async () => {
    const app = await startRunner();
    await fetchNextPlan(app);
    app.dispatch(actions.workoutsPlan.setCurrentLevelStatistics({ runsCompleted: 6, runsTotal: 6 }));
    const onDone = vi.fn();
    app.dispatch(changeLevel(5, 'manual', onDone));
    await app.until(() => expect(onDone.mock.calls).toEqual([[true]]));
    expect(app.select(getCurrentLevel)).toBe(5);
    expect(app.select(selectors.workoutsPlan.getCurrentLevelStatistics)).toEqual({});
    expect((await app.getServed()).id).toBe(app.select(getPlanId));
    expect(app.select(getCurrentAndFuturePlan)).toHaveLength(2);

    const planId = app.select(getPlanId);
    app.dispatch(changeLevel(5, 'manual', onDone));
    await app.until(() => expect(onDone.mock.calls).toEqual([[true], [true]]));
    expect((await app.getServed()).id).toBe(planId);
  });

  it.each([
    ['the connection is dead', { lost: 'request' }],
    ['the server is at fault', { status: 503 }],
    ['the server refuses it', { status: 400 }],
  ] as const)('fails with a message when %s', async (_, fault) => {
    const app = await startRunner();
    const level = app.select(getCurrentLevel);
    backend.context.faults.add({ path: '/api/plan/reset', ...fault });
    const onDone = vi.fn();
    app.dispatch(changeLevel(5, 'manual', onDone));
    await app.until(() => expect(onDone.mock.calls).toEqual([[false]]));
    expect(app.getAlerts()).toEqual(['Oops, something went wrong while changing your level']);
    expect(app.select(getCurrentLevel)).toBe(level);
    await app.isIdle();
  });

  it('is the one that was asked for last, here and at the server', async () => {
    const app = await startRunner();
    backend.context.faults.add({ path: '/api/plan/reset', delay: 150, times: 1 });
    const onDone = vi.fn();
    for (const level of [3, 7, 5]) app.dispatch(changeLevel(level, 'manual', onDone));
    await app.until(() => expect(onDone).toHaveBeenCalledTimes(3));
    expect(app.select(getCurrentLevel)).toBe(5);
    expect(await app.getServed()).toMatchObject({ id: app.select(getPlanId), level: 5 });
  });

  it.each(['getPlan', 'getFuturePlan'] as const)('is not undone by an older answer to %s', async (name) => {
    const app = await startRunner();
    const release = holdReply(name);
    app.dispatch(name === 'getPlan' ? refreshDay(true) : getFuturePlan());
    const onDone = vi.fn();
    app.dispatch(changeLevel(5, 'manual', onDone));
    await app.until(() => expect(onDone).toHaveBeenCalled());
    release();
    await app.isIdle();
    const { data: next } = await app.ask<{ data: { id: number } }>('GET', '/api/future-plan');
    await app.until(() => expect([null, next.id]).toContain(app.getState().workoutsPlan.futurePlanId));
    expect(app.select(getCurrentLevel)).toBe(5);
  });
});

describe('another plan', () => {
  const openSheet = () => BottomModal.open({ title: 'Switch?' });

  it('closes the screen on which it was chosen, once its weeks are there', async () => {
    const app = await startRunner();
    await fetchNextPlan(app);
    openSheet();
    app.dispatch(changeTrainingPlanGroup('10k'));
    expect(app.getSheet()?.isLoading).toBe(true);
    await app.until(() => expect(app.getSheet()).toBeUndefined());
    expect(popToTopAndGoBack).toHaveBeenCalledTimes(1);
    expect(app.select(selectors.user.getTrainingPlanGroup)).toBe('10k');
    expect(app.select(getCurrentAndFuturePlan)).toHaveLength(2);
    expect(app.select(getPlanId)).toBe((await app.getServed()).id);
  });

  it.each([
    ['the person has closed the sheet', (app: PlanApp) => app.pressClose(), undefined],
    [
      'another sheet was opened',
      () => BottomModal.open({ title: 'Else' }),
      { options: { title: 'Else' }, isLoading: false },
    ],
    ['a link has opened another screen', () => vi.mocked(getScreenKey).mockReturnValue('player'), undefined],
  ])('closes no other screen or sheet if %s in the meantime', async (_, leave, sheet) => {
    const app = await startRunner();
    openSheet();
    backend.context.faults.add({ path: '/api/v2/client/training-groups', delay: 50 });
    app.dispatch(changeTrainingPlanGroup('10k'));
    leave(app);
    await app.until(() => expect(app.select(selectors.user.getTrainingPlanGroup)).toBe('10k'));
    await app.isIdle();
    expect(popToTopAndGoBack).not.toHaveBeenCalled();
    if (sheet) expect(app.getSheet()).toMatchObject(sheet);
    else expect(app.getSheet()).toBeUndefined();
  });

  it.each([
    ['leaves its sheet open if the server refuses it', '/api/v2/client/training-groups', 'default'],
    ['counts as chosen even if its weeks can’t be fetched', '/api/plan', '10k'],
  ])('%s', async (_, path, group) => {
    const app = await startRunner();
    openSheet();
    backend.context.faults.add({ path, status: 500 });
    app.dispatch(changeTrainingPlanGroup('10k'));
    await app.isIdle();
    expect(app.getAlerts()).toEqual(['Oops, something went wrong while getting your running plan']);
    expect(app.select(selectors.user.getTrainingPlanGroup)).toBe(group);
    const isSwitched = group === '10k';
    // Of the old plan nothing is left to see: neither its weeks nor its level.
    expect(app.select(selectors.workoutsPlan.hasWorkouts)).toBe(!isSwitched);
    expect(getRunnersLevel(app.getState()) === undefined).toBe(isSwitched);
    expect(Boolean(app.getSheet())).toBe(!isSwitched);
    expect(popToTopAndGoBack).toHaveBeenCalledTimes(isSwitched ? 1 : 0);

    backend.context.faults.clear();
    await app.openHome();
    expect(app.select(getPlanId)).toBe((await app.getServed()).id);
  });

  it('shows no week of the next plan in place of this one, if only the next plan comes', async () => {
    const app = await startRunner();
    backend.context.faults.add({ path: '/api/future-plan', delay: 100 });
    backend.context.faults.add({ path: '/api/plan', status: 500 });
    app.dispatch(getFuturePlan());
    app.dispatch(changeTrainingPlanGroup('10k'));
    await app.until(() => expect(app.select(selectors.workoutsPlan.hasWorkouts)).toBe(false));
    await app.until(() => expect(app.select(selectors.workoutsPlan.getFuturePlan)).toHaveLength(2));
    expect(app.select(getCurrentAndFuturePlan)).toBeUndefined();
  });
});

describe('other training days', () => {
  it.each([
    ['the server fails', () => backend.context.faults.add({ path: '/api/plan/reschedule', status: 500 })],
    [
      'the server refuses them, though with status 200',
      () => vi.spyOn(Api, 'rescheduleWeek').mockResolvedValue({ status: 200, data: { success: false } }),
    ],
  ])('leave their sheet open, and the plan as it was, when %s', async (_, fail) => {
    const app = await startRunner();
    fail();
    BottomModal.open();
    app.dispatch(rescheduleWeek([2, 4]));
    await app.until(() => expect(app.getAlerts()).toEqual(['Something went wrong']));
    await app.isIdle();
    expect(app.getSheet()).toBeDefined();
    expect(trainingDays(app)).toEqual(['135', '135']);
  });
});

describe('a workout', () => {
  /** Opens a workout of the plan, as its player does. */
  function openWorkout(app: PlanApp, type: 'workout' | 'upsell') {
    const days = app.select(selectors.workoutsPlan.getWorkouts)?.[0] ?? [];
    const day = days.findIndex((one) => one?.type === type);
    const attributes = {
      name: '',
      device: 'app',
      mode: 'outdoor',
      week: 0,
      day,
      workoutId: days[day]?.id,
      planId: app.select(getPlanId),
    } as const;
    app.dispatch(
      actions.workouts.setCurrentWorkout({
        workout: [],
        attributes,
        status: 'pending',
        activityType: 'workoutUpsell',
        runType: 'run',
        length: 0,
        isCompleted: false,
      }),
    );
    const getStatus = () => app.select(selectors.workoutsPlan.getWorkoutFromDayWeek(day, 0))?.status;
    return { attributes, getStatus };
  }

  it('of a day of rest is ticked, and its player closed, once the server has it', async () => {
    const app = await startRunner();
    const { attributes, getStatus } = openWorkout(app, 'upsell');
    backend.context.faults.add({ path: '/api/v2/workouts/batch', status: 503, times: 1 });
    app.dispatch(actions.workoutsPlan.saveUpsellWorkout(attributes, 'completed'));
    await app.until(() =>
      expect(app.getAlerts()).toEqual(["Oops, something went wrong while saving workout's status"]),
    );
    expect([getStatus(), vi.mocked(popToTopAndGoBack).mock.calls]).toEqual(['pending', []]);
    app.dispatch(actions.workoutsPlan.saveUpsellWorkout(attributes, 'completed'));
    await app.until(() => expect(popToTopAndGoBack).toHaveBeenCalledTimes(1));
    expect(getStatus()).toBe('completed');
  });

  it('whose player was left while it was being saved doesn’t close the next one', async () => {
    const app = await startRunner();
    const { attributes, getStatus } = openWorkout(app, 'upsell');
    backend.context.faults.add({ path: '/api/v2/workouts/batch', delay: 50 });
    app.dispatch(actions.workoutsPlan.saveUpsellWorkout(attributes, 'completed'));
    openWorkout(app, 'upsell');
    await app.until(() => expect(getStatus()).toBe('completed'));
    expect(popToTopAndGoBack).not.toHaveBeenCalled();
  });

  it('whose run waits to be sent is ticked, and stays so whatever plan arrives', async () => {
    const app = await startRunner();
    const { attributes, getStatus } = openWorkout(app, 'workout');
    const result = {
      activityType: 'planRun',
      savingType: 'WORKOUT',
      pathId: 'a run',
      attributes: { ...attributes, mode: 'treadmill' },
      raw: { distance: 2000, trackingTime: 900, pace: 2.2, elevation_gain: 0, calories: 90 },
      totalTime: 900,
      endDate: monday,
    } as unknown as CurrentRunResult;
    backend.context.faults.add({ path: '/api/v2/workouts', status: 503 });
    app.dispatch(actions.run.setCurrentRunResults(result));
    app.dispatch(actions.run.saveActiveWorkout({ effort: 5 }));
    await app.until(() => expect(getStatus()).toBe('completed'));
    await app.until(() => expect(app.select(selectors.run.getCurrentRunResult)).toBeUndefined());

    const held = app.select(selectors.workoutsPlan.getWorkouts);
    app.dispatch(refreshDay(true));
    await app.until(() => expect(app.select(selectors.workoutsPlan.getWorkouts)).not.toBe(held));
    await app.isIdle();
    const getServedDay = async () => (await app.getServed()).weeks[0]?.days[attributes.day];
    expect([getStatus(), await getServedDay()]).toMatchObject(['completed', { status: 'pending' }]);

    backend.context.faults.clear();
    vi.setSystemTime(Date.now() + 60_000);
    await app.openHome();
    await app.until(() => expect(app.getState().network.cachedNetworkActions).toEqual([]));
    expect(await getServedDay()).toMatchObject({ status: 'completed' });
  });

  it.each([
    ['', monday],
    [', even if people only say so on the next morning', '2026-03-03T07:00:00Z'],
  ])('that was done by a free run is ticked as soon as the server can be told%s', async (_, answeredAt) => {
    const app = await startRunner();
    const freeRun = {
      source: 'Tarvo',
      type: 'free-run',
      status: 'completed',
      source_device: 'app',
      mode: 'outdoor',
      completion_date: '2026-03-02T07:00:00.000Z',
      time_spent: 900,
      calories: 90,
      runs: [{ pace: '2.5', elevation_gain: 0, distance: 2250, total_time: 900, calories: 90 }],
    };
    const { workout_status } = await app.ask<{ workout_status: { id: number } }>(
      'POST',
      '/api/v2/workouts',
      freeRun,
    );
    const ask = vi.spyOn(GlobalDialog, 'open');
    app.dispatch(actions.freeRun.afterSavedRun(900, workout_status.id, '2026-03-02'));
    setClock(answeredAt);
    backend.context.faults.add({ path: '/api/v2/workouts/*', lost: 'request' });
    fire(ask.mock.lastCall?.[0]?.onPress);
    await app.until(() => expect(app.getState().network.cachedNetworkActions).toHaveLength(1));
    const getStatus = ({ select }: PlanApp) =>
      select(selectors.workoutsPlan.getWorkoutFromDayWeek(0, 0))?.status;
    expect([getStatus(app), app.getAlerts()]).toEqual(['pending', []]);
    await app.whenStored();

    backend.context.faults.clear();
    const later = await startPlanApp(backend);
    await later.until(() => expect(getStatus(later)).toBe('completed'));
    const served = (await later.getServed()).weeks[0]?.days;
    expect(served?.flatMap(({ status }, day) => (status === 'completed' ? day : []))).toEqual([0]);
  });
});
