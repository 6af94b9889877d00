import { afterEach, beforeEach, expect, it } from 'vitest';
import type { HistoryRun, HistoryWorkoutDetail, HistoryWorkoutItem } from '@/records/history';
import type { AchievementItem } from '@/records/streaks';
import { startBackend } from '../testing/startBackend';
import { startPerson } from '../testing/startPerson';

interface SavedReply {
  runs: { id: number }[];
  workout_status: { id: number; status: string };
  streak_action: string;
  achievements: AchievementItem[];
}

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeEach(async () => {
  backend = await startBackend();
});
afterEach(() => backend.close());

const part = { distance: 2000, total_time: 800, pace: '2.5', elevation_gain: 10, calories: 140 };

/** It is the morning of Monday, 2 March, and the runner trains on Monday, Wednesday and Friday. */
async function startRunner(email?: string) {
  const person = await startPerson(backend, {}, email);
  return {
    ...person,
    save: async (fields = {}) =>
      person.ask<SavedReply>('POST', '/api/v2/workouts', {
        source: 'Tarvo 1.0.0',
        status: 'completed',
        type: 'free-run',
        source_device: 'app',
        mode: 'outdoor',
        time_spent: 900,
        calories: 140,
        completion_date: backend.clock.now.toISOString(),
        runs: [part],
        ...fields,
      }),
    /** The ids of the first week's days, from Monday. */
    getWeek: async () => {
      const { data } = await person.get<{ data: { weeks: { days: { id: number }[] }[] } }>('/api/plan');
      return data.weeks[0]?.days.map(({ id }) => id) ?? [];
    },
    getHistory: (page = 0) => person.get<HistoryWorkoutItem[]>(`/api/plan/history?page=${page}&per_page=10`),
  };
}

it('a run that is posted again is stored once, as it was posted last', async () => {
  const { save, get, getWeek, getHistory } = await startRunner();
  const [day_id] = await getWeek();
  // The runner has stood still after a kilometre mark. This split of 5 cm has a pace with many decimals.
  const splits = [{ distance: 0.05, pace: String(0.05 / 15) }];
  const workout = { type: 'workout', day_id, runs: [part, { ...part, distance: 4000, splits }] };
  const first = await save(workout);
  expect(first.body).toMatchObject({
    workout_status: { status: 'completed' },
    streak_action: 'increased',
    achievements: [{ key: '5k', achievement_type: 'trophy' }],
  });
  expect(await save({ ...workout, effort: 7 })).toEqual(first);
  expect(await getHistory()).toMatchObject([{ distance: 6000, effort: 7 }]);
  expect(await get('/api/client/streaks/records')).toMatchObject({ streak_records_count: 1 });
  const { data } = await get<{ data: { type: string; progress: number }[] }>(
    '/api/v2/client/goals/progression',
  );
  expect(data.find(({ type }) => type === 'distance')?.progress).toBe(6000);
});

it('a run counts for the plan that it was run for, even if there is a newer one, and is refused for an unknown day', async () => {
  const { ask, save, getWeek, getHistory } = await startRunner();
  const [, , wednesday] = await getWeek();
  await ask('PATCH', '/api/plan/reset', { score: 4, trigger: 'manual' });
  expect(await save({ type: 'workout', day_id: wednesday, client_training_plan_id: 1 })).toMatchObject({
    status: 200,
  });
  expect(await save({ type: 'workout', day_id: 99_900, source_device: 'watch' })).toMatchObject({
    status: 404,
  });
  expect(await getHistory()).toMatchObject([{ type: 'trainingPlan', key: 'sp_moderate_walking' }]);
});

it('the first run counts once, although the app saves it and then gives it a day of the plan', async () => {
  const { ask, get, save, getWeek, getHistory } = await startRunner();
  const { body } = await save({ type: 'first-run' });
  expect(body).toMatchObject({ streak_action: 'none', achievements: [{ key: 'first_run' }] });
  const [monday] = await getWeek();
  await ask('PATCH', `/api/v2/workouts/${body.workout_status.id}`, { day_id: monday, status: 'first_run' });
  expect(await get('/api/client/streaks/records')).toMatchObject({ streak_records_count: 1 });
  const { data } = await get<{ data: { weeks: { days: { status: string }[] }[] } }>('/api/plan');
  expect(data.weeks[0]?.days[0]?.status).toBe('first_run');
  expect(await get('/api/statistics/levels/1')).toMatchObject({
    data: { 1: { runsCompleted: 1, runsTotal: 6 } },
  });
  expect(await getHistory()).toMatchObject([{ type: 'firstRun', free_run_id: body.runs[0]?.id }]);
});

it('a streak outlives a missed run, not a whole week, and its goal earns one trophy', async () => {
  const { ask, get, save, getWeek, pass } = await startRunner();
  const runOn = async (weekday: number) =>
    (await save({ type: 'workout', day_id: (await getWeek())[weekday] })).body.streak_action;
  const getStreak = () => get('/api/client/streaks/latest');
  await ask('POST', '/api/client/streaks', { streak_goal: 2 });

  expect(await runOn(0)).toBe('increased');
  await pass(4);
  expect(await runOn(4)).toBe('increased');
  expect((await save({ source_device: 'watch' })).body.streak_action).toBe('none');
  expect(await getStreak()).toMatchObject({ status: 'ACTIVE', current_streak: 2, streak_goal: 2 });
  expect(await get('/api/client/gift-challenges')).toMatchObject([{ points: 2 }]);

  // The last run was on Friday. The streak can be continued until Sunday of the next week, nine days later.
  await pass(9);
  expect(await getStreak()).toMatchObject({ status: 'ACTIVE' });
  await pass(1);
  const lost = await getStreak();
  expect(lost).toMatchObject({ status: 'LOST', current_streak: 2, id: expect.any(Number) });
  expect(await get('/api/client/streaks/records')).toMatchObject({
    streak_records_count: 0,
    streak_records_goal: 2,
  });
  expect(await get('/api/client/gift-challenges')).toEqual([]);

  await runOn(0);
  expect(await getStreak()).toMatchObject({ status: 'ACTIVE', current_streak: 1, streak_goal: 0 });
  await pass(2);
  await runOn(2);
  const trophies = await get<AchievementItem[]>('/api/client/achievements');
  expect(trophies).toMatchObject([{ key: 'streak_lower', metadata: { streak_goal: 2 } }]);

  // A goal that is chosen after the loss is for the next streak.
  await pass(19);
  await ask('POST', '/api/client/streaks', { streak_goal: 12 });
  await runOn(0);
  expect(await getStreak()).toMatchObject({ status: 'ACTIVE', current_streak: 1, streak_goal: 12 });
});

it.each([
  ['2026-03-04', '2026-03-11'],
  ['2026-03-11', '2026-03-04'],
])('a lost streak goes on after late runs, which arrive as %s and %s', async (...days) => {
  const { ask, get, save, pass } = await startRunner();
  const { code } = await get<{ code: string }>('/api/v2/client/details');
  const { store } = backend.context;
  // Older data files hold a whole streak in one row.
  store.table('streaks').set(`${code}/99900`, { id: 99_900, count: 5, last_day: '2026-02-27' });
  store.table('streakGoals').set(code, { streak_goal: 12, is_reached: false });
  await pass(9);
  const lost = await get<{ id: number }>('/api/client/streaks/latest');
  expect(lost).toMatchObject({ status: 'LOST', streak_goal: 12 });
  for (const day of days) {
    await ask('POST', '/dev/streaks', { email: 'ann@example.org', action: 'increased' });
    await save({ completion_date: `${day}T09:00:00.000Z` });
  }
  const streak = await get<{ id: number }>('/api/client/streaks/latest');
  expect(streak).toMatchObject({ status: 'ACTIVE', current_streak: 7, streak_goal: 12 });
  // The app has told of the loss of the old id, and tells of each one only once.
  expect(streak.id).not.toBe(lost.id);
});

it('developers choose what the next run does to the streak', async () => {
  const { ask, get, save, getWeek } = await startRunner();
  const choose = (action: string) => ask('POST', '/dev/streaks', { email: 'ann@example.org', action });
  const run = { source_device: 'watch' };
  for (const action of ['skipped', 'increased', 'none']) {
    await choose(action);
    expect((await save(run)).body.streak_action).toBe(action);
  }
  await save({ type: 'workout', day_id: (await getWeek())[0], source_device: 'manual' });
  await choose('lost');
  const first = await save();
  expect(first.body.streak_action).toBe('lost');
  expect(await save()).toEqual(first);
  expect(await get('/api/client/streaks/latest')).toMatchObject({ status: 'LOST', current_streak: 2 });
  expect(await get('/api/client/streaks/records')).toMatchObject({ streak_records_count: 0 });
});

it('a week with all its workouts done is perfect, and the first long run earns its medals', async () => {
  const { save, getWeek, pass, get } = await startRunner();
  const week = await getWeek();
  const earned: string[][] = [];
  for (const [weekday, distance] of [
    // 3.1 and 6.2 miles.
    [0, 4989],
    [2, 9978],
    [4, 10_000],
  ] as const) {
    const { body } = await save({ type: 'workout', day_id: week[weekday], runs: [{ ...part, distance }] });
    earned.push(body.achievements.map(({ key }) => key));
    await pass(2);
  }
  expect(earned).toEqual([['5k'], ['10k'], ['perfect_week']]);
  expect(await get<AchievementItem[]>('/api/client/achievements')).toHaveLength(3);
});

it('a run of four hours is returned with its whole path', { timeout: 20_000 }, async () => {
  const { ask, save, get } = await startRunner();
  const { body } = await save();
  const path = Array.from({ length: 14_400 }, (_, second) => ({
    latitude: 52.520008 + second / 1e5,
    longitude: 13.404954 + second / 1e5,
    speed: 2.512345,
    day_time: new Date(Date.UTC(2026, 2, 2, 6, 0, second)).toISOString(),
    elevation: 34.123456,
    accuracy: 4.812345,
    altitude_accuracy: 3.012345,
  }));
  expect(JSON.stringify(path).length).toBeGreaterThan(2.5e6);
  const address = `/api/v2/runs/${body.runs[0]?.id}/points`;
  expect(await ask('POST', address, path)).toMatchObject({ status: 200 });
  const { points, ...run } = await get<HistoryRun>(`/api/runs/${body.runs[0]?.id}`);
  expect(run).toMatchObject({
    workout_status_id: body.workout_status.id,
    mode: 'outdoor',
    source: 'Tarvo 1.0.0',
  });
  expect(JSON.stringify(points)).toBe(JSON.stringify(path));
});

it('a run is saved even if the watch could measure little of it', async () => {
  const { ask, save, get, getHistory } = await startRunner();
  const nothing = { total_time: null, calories: null, elevation_gain: null, hr_average: null };
  const { status, body } = await save({
    source_device: 'watch',
    time_spent: null,
    calories: null,
    runs: [{ pace: '0', ...nothing }],
  });
  expect(status).toBe(200);
  const point = { latitude: 52.5, longitude: 13.4, day_time: Date.UTC(2026, 2, 2), altitude_accuracy: null };
  const run = body.runs[0]?.id;
  expect(await ask('POST', `/api/v2/runs/${run}/points`, [point])).toMatchObject({ status: 200 });
  expect(await get(`/api/runs/${run}`)).toMatchObject({
    distance: 0,
    calories: 0,
    points: [{ speed: 0, elevation: 0, day_time: '2026-03-02T00:00:00.000Z' }],
  });
  expect(await getHistory()).toMatchObject([{ time_spent: 0 }]);
});

it('the figures of a run on a treadmill can be corrected', async () => {
  const { ask, save, get, getHistory } = await startRunner();
  const { body } = await save({ mode: 'treadmill' });
  const [runId, id] = [body.runs[0]?.id, body.workout_status.id];
  const run = {
    id: runId,
    distance: 3000,
    total_time: 1200,
    pace: '2.6',
    elevation_gain: 0,
    mode: 'treadmill',
  };
  const edit = { calories: 200, time_spent: 1200, runs: [run], workoutId: id, distance: 2000, pace: 2.5 };
  expect(await ask('PATCH', `/api/v2/workouts/${id}`, edit)).toMatchObject({ status: 200 });
  expect(await get(`/api/runs/${runId}`)).toMatchObject({ distance: 3000, total_time: 1200, calories: 200 });
  expect(await get<HistoryWorkoutDetail>(`/api/workouts/${id}`)).toMatchObject({
    time_spent: 1200,
    calories: 200,
  });
  expect(await getHistory()).toMatchObject([{ distance: 3000, pace: 2.6, time_spent: 1200 }]);
});

it('nobody can read or change the runs of somebody else', async () => {
  const ann = await startRunner();
  const eve = await startRunner('eve@example.org');
  const { body } = await ann.save();
  const [run, workout] = [body.runs[0]?.id, body.workout_status.id];
  const own = (await eve.save()).body.workout_status.id;
  for (const [method, path, content] of [
    ['GET', `/api/runs/${run}`],
    ['GET', `/api/workouts/${workout}`],
    ['POST', `/api/v2/runs/${run}/points`, []],
    ['PATCH', `/api/v2/workouts/${workout}`, { calories: 1 }],
    ['PATCH', `/api/v2/workouts/${own}`, { runs: [{ ...part, id: run }] }],
  ] as const) {
    expect(await eve.ask(method, path, content)).toMatchObject({ status: 404 });
  }
  expect(await ann.getHistory()).toMatchObject([{ distance: 2000 }]);
});

it('the history comes in pages, the newest first', async () => {
  const { save, getHistory } = await startRunner();
  const days = Array.from({ length: 25 }, (_, day) => new Date(Date.UTC(2026, 0, 10 + day)));
  await Promise.all(days.map((day) => save({ completion_date: day.toISOString() })));
  const pages = await Promise.all([0, 1, 2, 3].map(getHistory));
  expect(pages.map((page) => page.length)).toEqual([10, 10, 5, 0]);
  const dates = pages.flat().map(({ completion_date }) => completion_date);
  expect(dates).toEqual([...new Set(dates)].sort().reverse());
});

it('the figures of a level are those of its runs, in the person’s units', async () => {
  const { ask, save, get, getWeek } = await startRunner();
  const [monday, , wednesday] = await getWeek();
  await save({ type: 'workout', day_id: monday, runs: [part, part] });
  await save({ source_device: 'watch' });
  const unmeasured = { ...part, distance: 0, pace: '0' };
  await save({ type: 'workout', day_id: wednesday, source_device: 'manual', runs: [unmeasured] });
  const getStatistics = async () => (await get<{ data: unknown }>('/api/statistics/levels')).data;
  expect(await getStatistics()).toEqual({
    1: {
      runsCompleted: 2,
      runsTotal: 6,
      displayDistance: '4 km',
      displayTime: '40:00',
      displayPace: '6:40 /km',
    },
  });
  await ask('POST', '/api/client/units', { units: 'imperial' });
  expect(await getStatistics()).toMatchObject({
    1: { displayDistance: '2.49 mi', displayPace: '10:44 /mi' },
  });
});

it.each([
  { runs: [] },
  { runs: [{ ...part, distance: -1 }] },
  { runs: [{ ...part, total_time: '800' }] },
  { type: 'rest' },
  { effort: 11 },
  { completion_date: 'yesterday' },
  { day_id: '7' },
])('a workout with %o is refused and leaves nothing behind', async (wrong) => {
  const { save, getHistory } = await startRunner();
  expect(await save(wrong)).toMatchObject({ status: 400, body: { error_message: expect.any(String) } });
  expect(await getHistory()).toEqual([]);
});

it('only one workout of each type is scheduled', async () => {
  const { ask, get } = await startRunner();
  const schedule = (scheduled_at: string) =>
    ask('POST', '/api/workouts/schedule', { type: 'first-run', scheduled_at });
  await schedule('2026-03-03T17:00:00.000Z');
  await schedule('2026-03-04T17:00:00.000Z');
  expect(await schedule('soon')).toMatchObject({ status: 400 });
  expect(await get('/api/workouts/schedule')).toEqual([
    { type: 'first-run', scheduled_at: '2026-03-04T17:00:00.000Z' },
  ]);
});
