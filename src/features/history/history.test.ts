import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { Analytics } from '@/analytics/Analytics';
import { Api } from '@/api/Api';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { getScreenKey, goBack } from '@/navigation/navigationService';
import { signUp, usualAnswers } from '../../../server/testing/signUp';
import { startBackend } from '../../../server/testing/startBackend';
import { phoneStorage } from '../../../test/phone/storage';
import { type PlanApp, startPlanApp } from '../../../test/startPlanApp';
import { formatHistoryPace } from './historyFigures';

vi.mock('@/navigation/navigationService', async (load) => ({
  ...(await load<typeof import('@/navigation/navigationService')>()),
  getScreenKey: vi.fn(),
  goBack: vi.fn(),
}));

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend({ now: () => new Date() });
});
afterAll(() => backend.close());

beforeEach(() => {
  vi.stubEnv('TZ', 'America/New_York');
  // In UTC, it is already 3 March.
  vi.useFakeTimers({ now: new Date('2026-03-02T21:00:00-05:00'), toFake: ['Date'] });
  phoneStorage.reset();
  vi.mocked(goBack).mockClear();
  vi.mocked(getScreenKey).mockReturnValue('log');
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
  vi.restoreAllMocks();
  backend.context.faults.clear();
});

/** Somebody who weighs 78 kg, and has just signed in. */
async function startPerson(answers: Partial<Parameters<typeof signUp>[2]> = {}) {
  const email = `${crypto.randomUUID()}@example.org`;
  await signUp(backend.url, email, { ...usualAnswers, ...answers });
  const app = await startPlanApp(backend);
  await app.signIn(email);
  const { dispatch, select, isIdle } = app;
  return {
    ...app,
    getLog: () =>
      select(selectors.user.getWeightEntries).map(({ date, value }) => `${date.slice(0, 10)} ${value}`),
    async logWeight(weight: number, date?: string) {
      dispatch(actions.user.updateWeight(weight, date));
      await isIdle();
    },
  };
}

const path = '/api/client/weights';

describe('a weight', () => {
  it('is logged for the day that it is where the person is, and can be corrected later', async () => {
    const { logWeight, getLog, ask, select } = await startPerson();
    await logWeight(77.4);
    expect(getLog()).toContain('2026-03-02 77.4');
    // In the questionnaire, this person has guessed 78 kg. They have not lost anything since.
    expect(select(selectors.user.getLostAndLeftKg).lost).toBe(0);
    const entry = select(selectors.user.getWeightEntries).find(({ value }) => value === 77.4);
    vi.setSystemTime(new Date('2026-03-09T08:00:00-04:00'));
    await logWeight(77, entry?.date);
    expect(await ask('GET', path)).toContainEqual({ date: '2026-03-02', weight: 77 });
    expect(getLog()).toContain('2026-03-02 77');
    expect(goBack).toHaveBeenCalledTimes(2);
  });

  it('in pounds is stored in kilograms, and doesn’t close a screen that was opened meanwhile', async () => {
    const { dispatch, isIdle, getLog } = await startPerson({ unit_system: 'imperial' });
    dispatch(actions.user.updateWeight(165));
    vi.mocked(getScreenKey).mockReturnValue('the next one');
    await isIdle();
    expect(getLog()).toContain('2026-03-02 74.8427');
    expect(goBack).not.toHaveBeenCalled();
  });

  it('is shown even if the log can’t be fetched after it was saved', async () => {
    const { logWeight, getLog } = await startPerson();
    vi.setSystemTime(new Date('2026-03-05T08:00:00-05:00'));
    backend.context.faults.add({ path, method: 'GET', status: 404 });
    await logWeight(77.4);
    expect(getLog()[0]).toBe('2026-03-05 77.4');
  });

  it('that the server refuses changes nothing, and an alert says so', async () => {
    const { logWeight, getLog, getAlerts } = await startPerson();
    const before = getLog();
    backend.context.faults.add({ path, method: 'POST', status: 400 });
    await logWeight(77.4);
    expect(getLog()).toEqual(before);
    expect(getAlerts()).toEqual(['Oops, something went wrong while updating your weight']);
    expect(goBack).not.toHaveBeenCalled();
  });

  it('that arrives after a sign-out isn’t kept for the next person', async () => {
    const { dispatch, getLog, isIdle } = await startPerson();
    backend.context.faults.add({ path, method: 'GET', delay: 50 });
    dispatch(actions.user.fetchWeightEntries(false));
    dispatch(actions.session.logOut());
    await isIdle();
    await new Promise((resolve) => setTimeout(resolve, 100));
    expect(getLog()).toEqual([]);
  });

  it.each([
    [3, 75.2, ['Weight_increased']],
    [3, 74.5, []],
    [3, 73.9, ['Weight_decreased']],
    [14, 60, []],
  ])('%i days after the last one, %d kg is reported as %j', async (days, weight, events) => {
    const { dispatch, logWeight } = await startPerson();
    vi.setSystemTime(new Date(Date.UTC(2026, 3, 1 + days, 16)));
    const log = [70, 74].map((value, index) => ({ value, date: `2026-0${4 - index}-01T00:00:00.000Z` }));
    dispatch(actions.user.setWeightEntries(log));
    const report = vi.spyOn(Analytics, 'maybeLogCustomEvent');
    await logWeight(weight);
    expect(report.mock.calls.flat()).toEqual(events);
  });
});

describe('past workouts', () => {
  /** Somebody with 25 runs; the ids of the newest come first. */
  async function startRunner() {
    const app = await startPerson();
    const { ask, isIdle } = app;
    const ids: number[] = [];
    for (let day = 1; day <= 25; day++) {
      const run = { distance: 3000, total_time: 1200, pace: '2.5' };
      const reply = await ask<{ workout_status: { id: number } }>('POST', '/api/v2/workouts', {
        type: 'free-run',
        status: 'free_run',
        source: 'Tarvo 1.11.12',
        source_device: 'app',
        mode: 'outdoor',
        completion_date: new Date(Date.UTC(2026, 1, day)).toISOString(),
        runs: [run],
      });
      ids.unshift(reply.workout_status.id);
    }
    const list = openList(app);
    list.refresh();
    await isIdle();
    return { ...app, ...list, ids };
  }

  const openList = ({ dispatch, select }: Pick<PlanApp, 'dispatch' | 'select'>) => ({
    refresh: () => void dispatch(actions.history.refreshHistoryRuns()),
    fetchMore: () => void dispatch(actions.history.fetchHistoryRuns()),
    getIds: () => select(selectors.history.getHistoryWorkouts).map(({ id }) => id),
  });

  it.each([
    ['a refresh and the next page', ['refresh', 'fetchMore']],
    ['the next page and a refresh', ['fetchMore', 'refresh']],
    ['the next page, a refresh and the next page again', ['fetchMore', 'refresh', 'fetchMore']],
  ] as const)('are complete when %s are asked for at the same time', async (_, steps) => {
    const runner = await startRunner();
    const { ids, refresh, fetchMore, getIds, isIdle } = runner;
    expect(getIds()).toEqual(ids.slice(0, 10));
    fetchMore();
    await isIdle();
    for (const step of steps) runner[step]();
    await isIdle();
    expect(getIds()).toEqual(ids);
    refresh();
    fetchMore();
    await isIdle();
    expect(getIds()).toEqual(ids);
  });

  it('have no gap if the next page of an earlier start’s list is fetched between two refreshes', async () => {
    const { ids, fetchMore, ...runner } = await startRunner();
    fetchMore();
    await runner.isIdle();
    await runner.whenStored();
    const app = await startPlanApp(backend);
    const list = openList(app);
    const { getHistoryWorkouts } = Api;
    vi.spyOn(Api, 'getHistoryWorkouts').mockImplementation(async (page) => {
      if (page) await new Promise((resolve) => setTimeout(resolve, 50));
      return getHistoryWorkouts(page);
    });
    list.refresh();
    list.fetchMore();
    list.refresh();
    await app.isIdle();
    expect(list.getIds()).toEqual(ids.slice(0, 20));
  });

  it('have the same pace as their summary had, even if a third of the time was stretching', async () => {
    const { dispatch, select, until } = await startPerson();
    const [start, end] = [new Date(Date.now() - 1_200_000).toISOString(), new Date().toISOString()];
    dispatch(
      actions.workouts.setCurrentWorkout({
        workout: [],
        attributes: { name: 'First run', device: 'app', mode: 'outdoor' },
        status: 'pending',
        activityType: 'firstRun',
        runType: 'run',
        length: 1,
        isCompleted: true,
      }),
    );
    const result = {
      times: { start, end },
      distance: 3000,
      trackingTime: 1200,
      elevationGain: 0,
      avgSpeed: 2.5,
    };
    dispatch(actions.workouts.addWorkoutResults(result));
    dispatch(actions.workouts.setTimerValue(1800));
    dispatch(actions.run.handlePlanRunResults());
    await until(() => expect(select(selectors.run.isElevationReady)).toBe(true));
    const shown = select(selectors.run.getCurrentRunResult)?.formated;
    dispatch(actions.run.saveActiveWorkout({ effort: 4 }));
    await until(() => expect(select(selectors.run.getCurrentRunResult)?.isSaved).toBe(true));
    dispatch(actions.history.refreshHistoryRuns());
    await until(() => expect(select(selectors.history.getHistoryWorkouts)).toHaveLength(1));
    const [workout] = select(selectors.history.getHistoryWorkouts);
    expect([shown?.pace, formatHistoryPace(workout?.pace, undefined)]).toEqual(['6:40', '6:40']);
  });

  it('are there after a restart without internet', async () => {
    const { ids, whenStored } = await startRunner();
    await whenStored();
    backend.context.faults.add({ path: '/*', lost: 'request' });
    const { select } = await startPlanApp(backend);
    expect(select(selectors.history.getLastThreeHistoryWorkouts).map(({ id }) => id)).toEqual(
      ids.slice(0, 3),
    );
  });

  it('cause one alert together with the rest of the home screen if nothing can be fetched, and another one if people ask again', async () => {
    const { whenStored } = await startRunner();
    await whenStored();
    backend.context.faults.add({ path: '/api/*', status: 503 });
    const { dispatch, getAlerts, isIdle, openHome } = await startPlanApp(backend);
    await openHome();
    expect(getAlerts()).toHaveLength(1);
    dispatch(actions.history.refreshHistoryRuns('asked'));
    await isIdle();
    expect(getAlerts().slice(1)).toEqual(['Oops, something went wrong while getting your workout history']);
  });

  it('aren’t fresh until a saved run has come, and nobody is told if it can’t be fetched', async () => {
    const { dispatch, getAlerts, isIdle, select } = await startRunner();
    backend.context.faults.add({ path: '/api/*', status: 503 });
    dispatch(actions.history.refreshHistoryRuns('runSaved'));
    await isIdle();
    expect([select(selectors.history.isFresh), getAlerts()]).toEqual([false, []]);
    backend.context.faults.clear();
    dispatch(actions.history.refreshHistoryRuns());
    await isIdle();
    expect(select(selectors.history.isFresh)).toBe(true);
  });
});
