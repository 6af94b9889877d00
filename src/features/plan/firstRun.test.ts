import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { Api } from '@/api/Api';
import { FirebaseApi } from '@/api/firebaseApi';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { navigate, popToTopAndGoBack } from '@/navigation/navigationService';
import { BottomModal } from '@/overlays/BottomModal';
import type { Fault } from '../../../server/frame/faults';
import { signUp } from '../../../server/testing/signUp';
import { startBackend } from '../../../server/testing/startBackend';
import { phoneCalendar } from '../../../test/phone/calendar';
import { phoneNetwork } from '../../../test/phone/network';
import { phonePermissions } from '../../../test/phone/permissions';
import { phoneStorage } from '../../../test/phone/storage';
import { saveFirstRun } from '../../../test/saveFirstRun';
import { type PlanApp, startPlanApp } from '../../../test/startPlanApp';

vi.mock('@/navigation/navigationService', async (load) => ({
  ...(await load<typeof import('@/navigation/navigationService')>()),
  navigate: vi.fn(),
  popToTopAndGoBack: vi.fn(),
}));

/** Workflows wait until a screen or sheet has slid away. Here there are none, so short waits are left out. */
vi.mock('typed-redux-saga', async (load) => {
  const effects = await load<typeof import('typed-redux-saga')>();
  return { ...effects, delay: (time: number) => effects.delay(time <= 500 ? 0 : time) };
});

const { getCurrentLevel, getTodaysWorkout, hasWorkouts } = selectors.workoutsPlan;
const { isFirstRunCompleted } = selectors.user;

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend({ now: () => new Date() });
});
afterAll(() => backend.close());

beforeEach(() => {
  // A Monday, on which the person trains.
  vi.useFakeTimers({ now: new Date('2026-03-02T08:00:00Z'), toFake: ['Date'] });
  phoneStorage.reset();
  phoneCalendar.reset();
  phonePermissions.reset();
  vi.mocked(popToTopAndGoBack).mockClear();
  vi.mocked(navigate).mockClear();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  backend.context.faults.clear();
});

/** Somebody who has just signed in, with the level that the questionnaire has given them. */
async function startNewcomer() {
  const email = `${crypto.randomUUID()}@example.org`;
  await signUp(backend.url, email);
  const app = await startPlanApp(backend);
  await app.signIn(email);
  await app.openHome();
  return { app, level: app.select(selectors.user.getRunningLevel) };
}

const whenLeft = ({ until, getState }: PlanApp) =>
  until(() => expect(getState().run.currentRunResults).toBeUndefined());

const fail = (path: string, fault: Partial<Fault> = { status: 503 }) =>
  backend.context.faults.add({ path, ...fault });

it('a first run brings a plan of the earned level, which has it ticked, and is still there after a restart', async () => {
  const { app, level } = await startNewcomer();
  expect(app.select(getTodaysWorkout)).toMatchObject({ activityType: 'firstRun', type: 'workout' });
  BottomModal.open();
  app.dispatch(actions.firstRun.updateRunType('walk'));
  app.dispatch(actions.firstRun.updateDuration(1200));
  expect(app.getSheet()).toBeUndefined();
  await app.until(() => expect(navigate).toHaveBeenCalled());
  expect(vi.mocked(navigate).mock.calls).toMatchObject([
    ['Plan', { screen: 'PlanWorkout', params: { cameFrom: 'todayCard', data: { pickedRunType: 'walk' } } }],
  ]);
  app.dispatch(actions.app.refreshHome(undefined, true));
  expect(app.select(getTodaysWorkout)?.workouts.workout?.exercises).toMatchObject([
    { titleKey: 'walking', duration: 1200, measure: 'duration', needsLocation: true, hr_zone: 1 },
  ]);

  saveFirstRun(app, 1);
  await whenLeft(app);
  expect(vi.mocked(navigate).mock.calls.slice(1)).toMatchObject([['Streaks', { screen: 'Streak' }]]);
  await app.until(() => expect(app.select(getTodaysWorkout)?.status).toBe('first_run'));
  expect(app.select(getCurrentLevel)).toBe(level + 2);
  expect(app.select(selectors.firstRun.getFirstRun)).toBeUndefined();
  const served = await app.getServed();
  expect(served).toMatchObject({ id: app.select(selectors.workoutsPlan.getPlanId), level: level + 2 });
  expect(served.weeks[0]?.days[0]).toMatchObject({ status: 'first_run' });
  const code = app.select(selectors.user.getCode) ?? '';
  await app.until(async () => expect(await FirebaseApi.db.readFirstRun(code)).toBe(true));
  await app.isIdle();
  await app.whenStored();

  fail('/*', { lost: 'request' });
  const later = await startPlanApp(backend);
  phoneNetwork.report(false);
  await later.openHome();
  expect(later.select(getTodaysWorkout)).toMatchObject({ activityType: 'planRun', status: 'first_run' });
});

it('a first run that could not be saved has to be done again', async () => {
  const { app } = await startNewcomer();
  fail('/api/v2/workouts', { status: 503, times: 1 });
  saveFirstRun(app, 5);
  await app.until(() => expect(app.getAlerts()).toHaveLength(1));
  app.dispatch(actions.run.leavePostRun());
  await whenLeft(app);
  expect(app.select(isFirstRunCompleted)).toBe(false);
  expect(app.select(getTodaysWorkout)).toMatchObject({ activityType: 'firstRun' });
});

it('a first run stays done if the identity service couldn’t be told, which happens later', async () => {
  const { app } = await startNewcomer();
  fail('/database/*');
  saveFirstRun(app, 5);
  await whenLeft(app);
  backend.context.faults.clear();
  app.dispatch(actions.user.refreshUser());
  await app.isIdle();
  const code = app.select(selectors.user.getCode) ?? '';
  await app.until(async () => expect(await FirebaseApi.db.readFirstRun(code)).toBe(true));
  expect(app.select(isFirstRunCompleted)).toBe(true);
});

describe('the level that the first run has earned', () => {
  it.each([
    ['on the same day', '2026-03-02T18:00:00Z', 'first_run'],
    ['two days later, when another workout is due', '2026-03-04T08:00:00Z', 'pending'],
  ])('is asked for until the server has made its plan: %s', async (_, moment, status) => {
    const { app, level } = await startNewcomer();
    fail('/api/plan/reset');
    saveFirstRun(app, 10);
    await whenLeft(app);
    expect(app.getAlerts()).toEqual(['Oops, something went wrong while getting your running plan']);
    await app.openHome();
    expect(app.select(hasWorkouts)).toBe(false);
    expect(app.select(selectors.workoutsPlan.isPreparingPlan)).toBe(true);
    await app.whenStored();

    backend.context.faults.clear();
    vi.setSystemTime(new Date(moment));
    const later = await startPlanApp(backend);
    await later.openHome();
    await later.until(() => expect(later.select(getTodaysWorkout)?.status).toBe(status));
    expect(later.select(getCurrentLevel)).toBe(Math.max(level - 2, 0));
    expect(later.select(selectors.firstRun.isPendingFirstRunCompletion)).toBe(false);
    await later.isIdle();
    expect((await later.getServed()).weeks[0]?.days[0]?.status).toBe(
      status === 'first_run' ? status : 'pending',
    );
  });

  it('hides the stored plan until its own has come', async () => {
    const { app, level } = await startNewcomer();
    app.dispatch(actions.workoutsPlan.setWorkouts([[], []], 4711, level));
    const ask = vi.spyOn(Api, 'changeWorkoutLevel');
    fail('/api/plan/reset', { delay: 300 });
    saveFirstRun(app, 1);
    await app.until(() => expect(ask).toHaveBeenCalled());
    expect(app.select(selectors.workoutsPlan.isPreparingPlan)).toBe(true);
    await app.until(() => expect(app.select(getTodaysWorkout)?.status).toBe('first_run'));
    expect(app.select(getCurrentLevel)).toBe(level + 2);
  });

  it('is given up if the server has no such level, and the plan stays as it is', async () => {
    const { app, level } = await startNewcomer();
    fail('/api/plan/reset', { status: 400 });
    saveFirstRun(app, 1);
    await app.until(() => expect(app.select(getTodaysWorkout)?.status).toBe('first_run'));
    expect(app.select(getCurrentLevel)).toBe(level);
    expect(app.getAlerts()).toEqual([]);
  });

  it('needs no new plan if the stored one has it already', async () => {
    const { app, level } = await startNewcomer();
    const { id } = await app.getServed();
    app.dispatch(actions.workoutsPlan.setWorkouts([], id ?? 0, level));
    saveFirstRun(app, 5);
    await app.until(() => expect(app.select(getTodaysWorkout)?.status).toBe('first_run'));
    expect(app.select(selectors.workoutsPlan.getPlanId)).toBe(id);
    expect(app.select(selectors.firstRun.isPendingFirstRunCompletion)).toBe(false);
  });

  it('has the day of the run ticked in its plan, even if the plan comes a day later', async () => {
    const { app, level } = await startNewcomer();
    const { id } = await app.getServed();
    app.dispatch(actions.workoutsPlan.setWorkouts([], id ?? 0, level));
    fail('/api/plan');
    saveFirstRun(app, 5);
    await whenLeft(app);
    backend.context.faults.clear();
    vi.setSystemTime(new Date('2026-03-03T08:00:00Z'));
    await app.openHome();
    const { getWorkoutFromDayWeek } = selectors.workoutsPlan;
    await app.until(() => expect(app.select(getWorkoutFromDayWeek(0, 0))?.status).toBe('first_run'));
    expect((await app.getServed()).weeks[0]?.days[0]?.status).toBe('first_run');
  });

  it('also comes from a run with the watch, which closes no screen on the phone', async () => {
    const { app, level } = await startNewcomer();
    const endDate = '2026-03-02T07:30:00.000Z';
    const section = { pace: '2.5', elevation_gain: 0, distance: 1500, total_time: 600, calories: 80 };
    const attributes = { device: 'watch', mode: 'outdoor' } as const;
    const results = { activityType: 'firstRun', totalTime: 600, pathId: 'watch', endDate } as const;
    app.dispatch(
      actions.run.savePreparedWorkout(
        { effort: 1 },
        { ...results, attributes, raw: { calories: 80 } },
        [section],
        [],
      ),
    );
    await app.until(() => expect(app.select(getTodaysWorkout)?.status).toBe('first_run'));
    expect(app.select(getCurrentLevel)).toBe(level + 2);
    await app.isIdle();
    expect(popToTopAndGoBack).not.toHaveBeenCalled();
  });

  it.each([
    [250, 'another level', 2],
    [120, 'the level of the stored plan', -1],
  ])(
    'also comes from an assessment in front of the phone’s camera: %s steps, %s',
    async (steps, _level, change) => {
      const { app, level } = await startNewcomer();
      app.dispatch(actions.workoutsPlan.setWorkouts([[], []], 4711, level - 1));
      app.dispatch(actions.firstRun.markMLAssessmentCompleted(steps));
      await app.until(() => expect(app.select(getTodaysWorkout)?.status).toBe('completed'));
      expect(app.select(getCurrentLevel)).toBe(level + change);
      // The server counts the assessment for the streak, too.
      expect((await Api.getStreak()).data).toMatchObject({ streak_records_count: 1 });
      await app.isIdle();
      expect(app.getState().streaks.pendingStreakAction).toBeUndefined();
      expect(popToTopAndGoBack).not.toHaveBeenCalled();
    },
  );
});

it('a first run of last night doesn’t count as today’s workout', async () => {
  const { app } = await startNewcomer();
  const tick = vi.spyOn(Api, 'updateWorkoutStatus');
  vi.setSystemTime(new Date('2026-03-04T07:00:00Z'));
  saveFirstRun(app, 5, '2026-03-03T22:30:00.000Z');
  await whenLeft(app);
  expect(app.select(getTodaysWorkout)).toMatchObject({ type: 'workout', status: 'pending' });
  expect(tick).not.toHaveBeenCalled();
});

it('before the first run no plan is fetched, even if the phone has one', async () => {
  const { app } = await startNewcomer();
  app.dispatch(actions.workoutsPlan.setWorkouts([[], []], 4711, 3));
  const asked = [vi.spyOn(Api, 'getPlanStatus'), vi.spyOn(Api, 'getPlan')];
  app.dispatch(actions.workoutsPlan.checkPlanStatus());
  await app.openHome();
  for (const request of asked) expect(request).not.toHaveBeenCalled();
});

it('a first run on another phone brings plan and streak at once', async () => {
  const { app, level } = await startNewcomer();
  await FirebaseApi.db.writeFirstRun(app.select(selectors.user.getCode) ?? '', true);
  await app.ask('PATCH', '/api/plan/reset', { score: level, trigger: 'first_run' });
  app.dispatch(actions.user.refreshUser());
  await app.until(() => expect(app.select(hasWorkouts)).toBe(true));
  await app.until(() => expect(app.select(selectors.streaks.getCurrentStreak)).toBe(1));
});

describe('the date that the coach has set', () => {
  /**
   * The coach sets the date at the server, and the person comes back to the app. Waits until the app has read the date,
   * and told the server which one the calendar has.
   */
  async function comeBack(app: PlanApp, scheduled_at: string) {
    await app.ask('POST', '/api/workouts/schedule', { type: 'first-run', scheduled_at });
    const read = vi.spyOn(Api, 'getScheduledWorkouts');
    const tell = vi.spyOn(Api, 'scheduleWorkout');
    await app.openHome();
    await read.mock.results[0]?.value;
    await app.isIdle();
    await tell.mock.results[0]?.value;
    read.mockRestore();
    tell.mockRestore();
  }

  it.each([
    ['saved', true],
    ['refused', false],
  ])('is proposed once in the calendar’s own dialog, whether the person has %s it', async (_, saves) => {
    phonePermissions.statuses.calendar = 'limited';
    Object.assign(phoneCalendar, { saves, isReadable: false });
    const { app } = await startNewcomer();
    app.dispatch(actions.permissions.setPermissionStatus('calendar', 'limited'));
    for (const _return of [1, 2, 3]) await comeBack(app, '2026-03-05T17:00:00.000Z');
    expect(phoneCalendar.proposed).toHaveLength(1);
    await comeBack(app, '2026-03-06T17:00:00.000Z');
    expect(phoneCalendar.proposed).toHaveLength(saves ? 1 : 2);
  });

  it('counts only until that day has passed, and the next date gets an event of its own', async () => {
    const { app } = await startNewcomer();
    app.dispatch(actions.permissions.setPermissionStatus('calendar', 'granted'));
    phonePermissions.statuses.calendar = 'granted';
    const getDate = () => app.select(selectors.firstRun.getScheduledFirstRunDate);
    await comeBack(app, '2026-03-05T17:00:00.000Z');
    vi.setSystemTime(new Date('2026-03-08T09:00:00Z'));
    // Renews the session, which has expired by then.
    await app.openHome();
    await comeBack(app, '2026-03-07T17:00:00.000Z');
    expect([getDate(), phoneCalendar.events.length]).toEqual([undefined, 1]);
    await comeBack(app, '2026-03-09T17:00:00.000Z');
    expect([getDate(), phoneCalendar.events.length]).toEqual(['2026-03-09T17:00:00.000Z', 2]);
  });

  it('moves the event in the calendar, and changes if the person moves the event', async () => {
    const { app } = await startNewcomer();
    app.dispatch(actions.permissions.setPermissionStatus('calendar', 'granted'));
    phonePermissions.statuses.calendar = 'granted';
    const getDate = () => app.select(selectors.firstRun.getScheduledFirstRunDate);
    // The server may write dates without milliseconds. The calendar writes them with.
    for (const time of ['2026-03-05T17:00:00', '2026-03-06T17:00:00']) {
      await comeBack(app, `${time}Z`);
      expect(getDate()).toBe(`${time}.000Z`);
    }
    const [event, ...others] = phoneCalendar.events;
    expect([event?.startDate, others]).toEqual(['2026-03-06T17:00:00.000Z', []]);

    Object.assign(event ?? {}, { startDate: '2026-03-07T09:00:00.000Z' });
    await app.openHome();
    await app.until(async () =>
      expect(await app.ask('GET', '/api/workouts/schedule')).toEqual([
        { type: 'first-run', scheduled_at: '2026-03-07T09:00:00.000Z' },
      ]),
    );
  });

  it.each([
    ['before the server knows that date', 0],
    ['after an answer that is older', 200],
  ])('doesn’t come back when the person moves the event once more: %s', async (_, lateness) => {
    const { app } = await startNewcomer();
    app.dispatch(actions.permissions.setPermissionStatus('calendar', 'granted'));
    phonePermissions.statuses.calendar = 'granted';
    const hasServerDate = (scheduled_at?: string) =>
      app.until(async () =>
        expect(await app.ask('GET', '/api/workouts/schedule')).toMatchObject([{ scheduled_at }]),
      );
    await comeBack(app, '2026-03-05T17:00:00Z');
    const [event = { startDate: '' }] = phoneCalendar.events;
    event.startDate = '2026-03-06T09:00:00.000Z';
    await app.openHome();
    await hasServerDate(event.startDate);

    fail('/api/workouts/schedule', { method: 'POST', delay: 100 });
    const { getScheduledWorkouts } = Api;
    vi.spyOn(Api, 'getScheduledWorkouts').mockImplementation(async () => {
      const reply = await getScheduledWorkouts();
      await new Promise((resolve) => setTimeout(resolve, lateness));
      return reply;
    });
    event.startDate = '2026-03-07T09:00:00.000Z';
    await app.openHome();
    await new Promise((resolve) => setTimeout(resolve, 300));
    expect(event.startDate).toBe('2026-03-07T09:00:00.000Z');
    await hasServerDate(event.startDate);
  });
});
