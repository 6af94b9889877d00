import { afterEach, beforeEach, expect, it } from 'vitest';
import type { ServedExercise, ServedPlan } from '@/records/servedPlan';
import { startBackend } from '../testing/startBackend';
import { startPerson } from '../testing/startPerson';

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeEach(async () => {
  backend = await startBackend();
});
afterEach(() => backend.close());

/** It is the morning of Monday, 2 March, and the runner trains on Monday, Wednesday and Friday. */
async function startRunner(answers = {}) {
  const person = await startPerson(backend, answers);
  return {
    ...person,
    getPlan: async () => (await person.get<{ data: ServedPlan }>('/api/plan')).data,
    getNext: async () => (await person.get<{ data: ServedPlan }>('/api/future-plan')).data,
  };
}

const trainingDays = (plan?: ServedPlan) => plan?.weeks.map((week) => week.rescheduled_days);

it('weeks list Monday first and begin on the person’s first day of the week', async () => {
  const runner = await startRunner({ weekday: [3, 7] });
  const plan = await runner.getPlan();
  expect(plan).toMatchObject({ level: 1, starts_at_local_time: '2026-03-02T00:00:00' });
  for (const { days } of plan.weeks) {
    expect(days.map(({ type }) => type)).toEqual([
      'rest',
      'rest',
      'workout',
      'rest',
      'rest',
      'rest',
      'workout',
    ]);
  }

  await runner.ask('PATCH', '/api/client/settings', { week_start_day: 'sunday' });
  const other = await runner.getPlan();
  expect(other.starts_at_local_time).toBe('2026-03-01T00:00:00');
  // Sunday was yesterday: nobody starts with a workout missed.
  expect(trainingDays(other)).toEqual([[3], [3, 7]]);
  expect(await runner.get('/api/plan/status')).toMatchObject({
    data: { id: other.id, starts_at_local_time: other.starts_at_local_time },
  });
});

it('the first week is easy, even if the app tells only later on which day the person’s weeks begin', async () => {
  backend.pass(6 * 24 * 60);
  const { ask, getPlan } = await startRunner({ weekday: [1, 2, 4, 5, 7] });
  const findLongWalk = ({ weeks }: ServedPlan) =>
    weeks[0]?.days.find(({ key }) => key === 'long_walk')?.workouts;
  const first = await getPlan();
  await ask('PATCH', '/api/client/settings', { week_start_day: 'sunday' });
  const second = await getPlan();
  const { starts_at_local_time, weeks } = second;
  expect(starts_at_local_time).toBe('2026-03-08T00:00:00');
  expect(findLongWalk(second)).toEqual(findLongWalk(first));
  const workouts = weeks[0]?.days.filter(({ type }) => type === 'workout').map(({ key }) => key);
  expect(new Set(workouts)).toEqual(new Set(['sp_moderate_walking', 'long_walk']));
});

it('a rest day has exercises that need no further preparation', async () => {
  const { getPlan } = await startRunner();
  const restDays = (await getPlan()).weeks.flatMap(({ days }) => days.filter(({ type }) => type === 'rest'));
  for (const exercise of restDays.flatMap(({ exercises = [] }) => exercises)) {
    expect(exercise).toMatchObject({
      title: expect.stringMatching(/^[A-Z][\w -]+$/),
      description: expect.stringMatching(/^1\. .+\r\n2\. /),
      video: expect.stringMatching(/^http:\/\/127\.0\.0\.1:\d+\/assets\/videos\//),
    });
    expect(Number(exercise.duration ?? exercise.reps)).toBeGreaterThan(0);
  }
});

it('people with sore knees and backs have as many exercises as others, but other ones', async () => {
  const runner = await startRunner({ problems: ['joints_or_knee_pain', 'back_pain'] });
  const days = (await runner.getPlan()).weeks.flatMap((week) => week.days);
  const offers = days.map(({ exercises, workouts }) => exercises ?? workouts?.cooldown?.exercises ?? []);
  const isUnsuitable = ({ key }: ServedExercise) =>
    key.match(/squat|lunge|calf|knee|hip_flexor|cat_back|crunches|superman/);
  expect(offers.flat().filter(isUnsuitable)).toEqual([]);
  // Five on a day of rest. After a workout, a walk and three stretches.
  expect(new Set(offers.map(({ length }) => length))).toEqual(new Set([5, 4]));
});

it.each([
  ['up_to_1_km', false],
  ['up_to_3_km', true],
] as const)('somebody who can run %s runs in the first plan: %s', async (estimated_distance, runs) => {
  const runner = await startRunner({ estimated_distance });
  expect(JSON.stringify(await runner.getPlan()).includes('sp_slow_run')).toBe(runs);
});

it('another level means another plan, in which this week’s workouts stay done', async () => {
  const { ask, get, getPlan } = await startRunner();
  const old = await getPlan();
  const monday = old.weeks[0]?.days[0];
  await ask('POST', '/api/v2/workouts/batch', [{ type: 'rest', day_id: monday?.id, status: 'completed' }]);
  const { body } = await ask<{ plan: ServedPlan }>('PATCH', '/api/plan/reset', {
    score: 5,
    trigger: 'manual',
  });
  expect(body.plan).toMatchObject({ level: 5 });
  expect(body.plan.id).not.toBe(old.id);
  expect(body.plan.weeks[0]?.days[0]).toMatchObject({ key: monday?.key, status: 'completed' });
  expect(body.plan).toEqual(await getPlan());
  expect(await get('/api/v2/me')).toMatchObject({ running_level: 5 });
  expect(await ask('PATCH', '/api/plan/reset', { score: 14, trigger: 'manual' })).toMatchObject({
    status: 400,
  });
});

it('the assessment in front of the camera counts once as the first run', async () => {
  const { ask, get } = await startRunner();
  const reset = (trigger: string) =>
    ask<{ plan: ServedPlan }>('PATCH', '/api/plan/reset', { score: 2, trigger });
  const getStreak = () => get('/api/client/streaks/records');
  await reset('manual');
  expect(await getStreak()).toMatchObject({ streak_records_count: 0 });

  // The reply to the first of them got lost.
  await reset('first_run');
  const { body } = await reset('first_run');
  expect(body.plan.weeks[0]?.days[0]).toMatchObject({ status: 'first_run' });
  expect(await getStreak()).toMatchObject({ streak_records_count: 1 });
  expect(await get('/api/client/achievements')).toMatchObject([{ key: 'first_run' }]);
  expect(await get('/api/plan/history')).toEqual([]);
});

const firstRun = {
  type: 'first-run',
  source: 'Tarvo 1.0.0',
  status: 'completed',
  source_device: 'app',
  mode: 'outdoor',
  time_spent: 600,
  calories: 80,
  completion_date: '2026-03-02T09:00:00.000Z',
  runs: [{ distance: 1000, total_time: 600, pace: '1.7' }],
};

it('a first run that was saved counts once when its level is taken over', async () => {
  const { ask, get } = await startRunner();
  await ask('POST', '/api/v2/workouts', firstRun);
  await ask('PATCH', '/api/plan/reset', { score: 2, trigger: 'first_run' });
  expect(await get('/api/client/streaks/records')).toMatchObject({ streak_records_count: 1 });
});

it('the plan begins with the first run, also when that is days after the sign-in', async () => {
  const { ask, getPlan, pass } = await startRunner();
  await getPlan();
  // Thursday of the second week.
  await pass(10);
  await ask('POST', '/api/v2/workouts', firstRun);
  const plan = await getPlan();
  expect(plan.starts_at_local_time).toBe('2026-03-09T00:00:00');
  expect(trainingDays(plan)).toEqual([[5], [1, 3, 5]]);
});

it('a week can be moved, but not what is done', async () => {
  const { ask, getPlan, getNext } = await startRunner();
  const { id, weeks } = await getPlan();
  const day_id = weeks[0]?.days[0]?.id;
  await ask('POST', '/api/v2/workouts/batch', [{ type: 'rest', day_id, status: 'completed' }]);
  const move = (planId: number | undefined, week_number: number, days: number[]) =>
    ask<{ plan: ServedPlan }>('POST', '/api/plan/reschedule', {
      client_training_plan_id: planId,
      week_number,
      days,
    });
  expect(trainingDays((await move(id, 1, [2, 4, 6])).body.plan)).toEqual([
    [1, 2, 4, 6],
    [1, 3, 5],
  ]);
  const next = await getNext();
  expect(trainingDays((await move(next.id, 2, [6, 2, 7])).body.plan)).toEqual([
    [1, 3, 5],
    [2, 6, 7],
  ]);
  expect(trainingDays(await getNext())).toEqual([
    [1, 3, 5],
    [2, 6, 7],
  ]);
  for (const wrong of [move(999, 1, [1]), move(id, 3, [1]), move(id, 1, [0]), move(id, 1, [8])]) {
    expect([400, 404]).toContain((await wrong).status);
  }
});

it('new training days hold from today on, and for the plans to come', async () => {
  const { ask, get, getPlan, getNext, pass } = await startRunner();
  await getPlan();
  await getNext();
  await pass(2);
  const { body } = await ask<{ plan: ServedPlan }>('PATCH', '/api/workout-days', { workout_days: [2, 4] });
  // Monday stays, and Tuesday has passed.
  expect(trainingDays(body.plan)).toEqual([
    [1, 4],
    [2, 4],
  ]);
  expect(trainingDays(await getNext())).toEqual([
    [2, 4],
    [2, 4],
  ]);
  expect(await get('/api/v2/me')).toMatchObject({ workout_days: [2, 4], workouts_per_week: 2 });
  expect(await ask('PATCH', '/api/workout-days', { workout_days: [] })).toMatchObject({ status: 400 });
});

it.each([
  ['done is followed by days of rest', 'completed', [1, 3, 5]],
  ['missed can still be run', 'pending', [1, 3, 5, 7]],
])('an assessment that was %s, on other training days, too', async (_what, status, days) => {
  const { ask, getPlan, pass } = await startRunner();
  const day_id = (await getPlan()).weeks[1]?.days.find(({ key }) => key === 'sp_assesment')?.id;
  await pass(12);
  await ask('POST', '/api/v2/workouts/batch', [{ type: 'rest', day_id, status }]);
  await ask('PATCH', '/api/workout-days', { workout_days: [1, 3, 7] });
  const { weeks } = await getPlan();
  expect(weeks[1]?.rescheduled_days).toEqual(days);
  expect(weeks[1]?.days.filter(({ key }) => key === 'sp_assesment')).toMatchObject([{ id: day_id, status }]);
});

it('after two weeks the next plan is the current one, and after a long break a new one begins', async () => {
  const { getPlan, getNext, pass } = await startRunner();
  const next = await getNext();
  await pass(13);
  expect((await getPlan()).starts_at_local_time).toBe('2026-03-02T00:00:00');
  await pass(1);
  expect(await getPlan()).toEqual(next);
  await pass(38);
  // Thursday: Monday and Wednesday have passed.
  expect(trainingDays(await getPlan())).toEqual([[5], [1, 3, 5]]);
  expect((await getPlan()).starts_at_local_time).toBe('2026-04-20T00:00:00');
});

it('every second plan begins with an easier week, and so does the one after a break', async () => {
  const { ask, getPlan, pass } = await startRunner();
  const getLongWalk = async () => {
    const longWalk = (await getPlan()).weeks[0]?.days.find(({ key }) => key === 'long_walk');
    return longWalk?.workouts?.workout?.exercises?.[0]?.measures?.duration;
  };
  const seconds: unknown[] = [];
  for (const days of [14, 14, 14, 35, 0]) {
    seconds.push(await getLongWalk());
    await pass(days);
  }
  expect(seconds).toEqual([900, 1200, 900, 1200, 900]);

  await ask('POST', '/api/v2/workouts', { ...firstRun, completion_date: backend.clock.now.toISOString() });
  await pass(28);
  await getPlan();
  // Each further week off makes a plan of its own, which begins easily, too.
  await pass(7);
  expect(await getLongWalk()).toBe(900);
});

/** On a Monday, a half-marathoner comes back who hasn’t run for so many whole weeks. */
async function startReturner(weeksOff: number) {
  const runner = await startRunner({ weekday: [2, 4, 6] });
  const run = (daysAgo = 0) => {
    const completion_date = new Date(backend.clock.now.getTime() - daysAgo * 86_400_000).toISOString();
    return runner.ask('POST', '/api/v2/workouts', { ...firstRun, type: 'free-run', completion_date });
  };
  await runner.ask('POST', '/api/v2/client/training-groups', { training_group: '21k' });
  await runner.ask('PATCH', '/api/plan/reset', { score: 25, trigger: 'manual' });
  await runner.pass(7);
  await run();
  await runner.getNext();
  await runner.pass(7 + 7 * weeksOff);
  return { ...runner, run };
}

const workoutsOf = (week?: ServedPlan['weeks'][number]) =>
  week?.days.filter(({ type }) => type === 'workout') ?? [];

it.each([
  [2, [18, 21]],
  [4, [12, 14]],
  [6, [8, 10]],
  [10, [6, 7]],
])('after %i weeks without a run, the long ones have %j km', async (weeksOff, kilometres) => {
  const { getPlan, getNext } = await startReturner(weeksOff);
  for (const { weeks } of [await getPlan(), await getNext()]) {
    const longest = weeks.map((week) => workoutsOf(week).at(-1)?.workouts?.workout?.exercises?.[0]);
    expect(longest.map((exercise) => Number(exercise?.measures?.distance) / 1000)).toEqual(kilometres);
  }
});

it.each([
  ['after the app has asked for a plan', true, 0, 20],
  ['before the app has asked for a plan', false, 0, 20],
  ['also if it arrives in the next week', true, 1, 23],
  ['also if the phone’s clock is ahead', true, -60, 20],
])('the first run of a comeback keeps its level, %s', async (_, hasAsked, daysAgo, level) => {
  const { ask, get, getPlan, getNext, pass, run } = await startReturner(3);
  if (hasAsked) await getPlan();
  // A look at the plan doesn’t end the break.
  await pass(7);
  if (hasAsked) await getNext();
  await run(daysAgo);
  expect([(await getPlan()).level, (await getNext()).level]).toEqual([level, level]);
  expect(await get('/api/v2/me')).toMatchObject({ running_level: level });

  // The first week has no fast run, even if its plan is made anew.
  await ask('PATCH', '/api/plan/reset', { score: 21, trigger: 'manual' });
  const [first] = (await getPlan()).weeks;
  expect(workoutsOf(first).map(({ key }) => key)).toEqual(['sp_strides', 'sp_slow_run', 'sp_long_run']);
});

it('a run that has waited on the phone only counts for its own week, and a chosen level ends a break', async () => {
  const { ask, getPlan, pass, run } = await startReturner(6);
  await run(5 * 7);
  expect((await getPlan()).level).toBe(20);
  await ask('PATCH', '/api/plan/reset', { score: 24, trigger: 'manual' });
  await pass(14);
  expect((await getPlan()).level).toBe(24);
});

it('whoever chooses an easier goal after a break keeps what is left of the level', async () => {
  const { ask, getPlan } = await startReturner(10);
  await ask('POST', '/api/v2/client/training-groups', { training_group: '10k' });
  expect((await getPlan()).level).toBe(11);
});

it('a run of the last evening that is saved the next day counts for the plan that is over', async () => {
  const { ask, get, getPlan, pass } = await startRunner();
  const { weeks } = await getPlan();
  await pass(14);
  const next = await getPlan();
  const run = { distance: 2000, total_time: 1200, pace: '1.7', elevation_gain: 0, calories: 90 };
  const saved = await ask('POST', '/api/v2/workouts', {
    type: 'workout',
    status: 'completed',
    day_id: weeks[1]?.days[4]?.id,
    source: 'Tarvo',
    source_device: 'app',
    mode: 'outdoor',
    time_spent: 1500,
    calories: 90,
    completion_date: '2026-03-15T22:50:00.000Z',
    runs: [run],
  });
  expect(saved).toMatchObject({ status: 200, body: { workout_status: { status: 'completed' } } });
  expect(await getPlan()).toEqual(next);
  expect(await get('/api/plan/history')).toMatchObject([{ type: 'trainingPlan', key: 'sp_assesment' }]);

  // The run was the assessment. The plan that has begun meanwhile is made anew from its result.
  await ask('PATCH', '/api/score', { score: 1, effort: 2 });
  const { level, starts_at_local_time } = await getPlan();
  expect([level, starts_at_local_time]).toEqual([2, next.starts_at_local_time]);
});

it.each([
  ['5k', 6, '10k', 6],
  ['21k', 20, '10k', 15],
  ['default', 13, '21k', 11],
  ['default', 7, '5k', 6],
  ['5k', 7, 'default', 9],
])(
  'somebody who leaves the %s plan at level %i goes on with the %s plan at level %i',
  async (from, score, to, level) => {
    const { ask, getPlan } = await startRunner();
    const change = (training_group: string) =>
      ask('POST', '/api/v2/client/training-groups', { training_group });
    await change(from);
    await ask('PATCH', '/api/plan/reset', { score, trigger: 'manual' });
    expect(await change(to)).toMatchObject({ status: 200 });
    expect((await getPlan()).level).toBe(level);
    expect(await change('100k')).toMatchObject({ status: 400 });
  },
);

it.each([
  [3, 4, { level_status_change: 'levelled_up', new_score: 4 }],
  [3, 8, { level_status_change: 'none', new_score: 3 }],
  [3, 10, { level_status_change: 'levelled_down', new_score: 2 }],
  [13, 1, { level_status_change: 'none', new_score: 13 }],
  [0, 10, { level_status_change: 'none', new_score: 0 }],
])('an assessment at level %i with effort %i decides the next plan', async (score, effort, expected) => {
  const { ask, getPlan, getNext } = await startRunner();
  await ask('PATCH', '/api/plan/reset', { score, trigger: 'manual' });
  await getNext();
  expect((await ask('PATCH', '/api/score', { score, effort })).body).toMatchObject(expected);
  expect((await getPlan()).level).toBe(score);
  expect((await getNext()).level).toBe(expected.new_score);
});
