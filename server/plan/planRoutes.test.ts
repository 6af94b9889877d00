import { afterEach, beforeEach, expect, test } from 'vitest';
import { startBackend } from '../testing/startBackend';
import { startPerson } from '../testing/startPerson';
import { arrangeDays } from './arrangeDays';
import { findWorkout } from './workouts';

interface Day {
  id: number;
  key: string;
  type: string;
  status: string;
  exercises?: Record<string, unknown>[];
}
interface Plan {
  id: number;
  level: number;
  starts_at_local_time: string;
  weeks: { days: Day[]; rescheduled_days: number[] }[];
}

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
    getPlan: async () => (await person.get<{ data: Plan }>('/api/plan')).data,
    getNext: async () => (await person.get<{ data: Plan }>('/api/future-plan')).data,
  };
}

const trainingDays = (plan?: Plan) => plan?.weeks.map((week) => week.rescheduled_days);

test('hard days never follow each other, whatever the level and the days', () => {
  const weeks = Array.from({ length: 127 }, (_, bits) =>
    [0, 1, 2, 3, 4, 5, 6].filter((d) => (bits + 1) & (1 << d)),
  );
  const isHard = ({ workout }: ReturnType<typeof arrangeDays>[number]) =>
    workout && !['easy', 'recovery'].includes(findWorkout(workout).effort);
  for (const level of [0, 3, 8, 16, 40]) {
    for (const week of weeks) {
      const trainsOn = (day: number) => week.includes(day % 7);
      const days = arrangeDays({ level, trainsOn, isNewcomer: false });
      expect(days.map(({ workout }) => workout !== undefined)).toEqual(days.map((_, day) => trainsOn(day)));
      // The same days twice: the next plan begins right after this one.
      const hardDays = [...days, ...days].flatMap((day, index) => (isHard(day) ? [index] : []));
      expect(hardDays.filter((day, index) => day - (hardDays[index - 1] ?? -2) < 2)).toEqual([]);
      expect(days.findLast(({ workout }) => workout)?.workout).toBe('sp_assesment');
      const newcomer = arrangeDays({ level, trainsOn, isNewcomer: true });
      expect(newcomer.slice(0, 7).some(isHard)).toBe(false);
    }
  }
});

test('weeks list Monday first and begin on the person’s first day of the week', async () => {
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

test('a rest day has exercises that need no further preparation', async () => {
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

test('another level means another plan, in which this week’s workouts stay done', async () => {
  const { ask, get, getPlan } = await startRunner();
  const old = await getPlan();
  const monday = old.weeks[0]?.days[0];
  await ask('POST', '/api/v2/workouts/batch', [{ type: 'rest', day_id: monday?.id, status: 'completed' }]);
  const { body } = await ask<{ plan: Plan }>('PATCH', '/api/plan/reset', { score: 5, trigger: 'manual' });
  expect(body.plan).toMatchObject({ level: 5 });
  expect(body.plan.id).not.toBe(old.id);
  expect(body.plan.weeks[0]?.days[0]).toMatchObject({ key: monday?.key, status: 'completed' });
  expect(body.plan).toEqual(await getPlan());
  expect(await get('/api/v2/me')).toMatchObject({ running_level: 5 });
  expect(await ask('PATCH', '/api/plan/reset', { score: 14, trigger: 'manual' })).toMatchObject({
    status: 400,
  });
});

test('a week can be moved, but not what is done', async () => {
  const { ask, getPlan, getNext } = await startRunner();
  const { id, weeks } = await getPlan();
  const day_id = weeks[0]?.days[0]?.id;
  await ask('POST', '/api/v2/workouts/batch', [{ type: 'rest', day_id, status: 'completed' }]);
  const move = (planId: number, week_number: number, days: number[]) =>
    ask<{ plan: Plan }>('POST', '/api/plan/reschedule', {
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

test('new training days hold from today on, and for the plans to come', async () => {
  const { ask, get, getPlan, getNext, pass } = await startRunner();
  await getPlan();
  await getNext();
  await pass(2);
  const { body } = await ask<{ plan: Plan }>('PATCH', '/api/workout-days', { workout_days: [2, 4] });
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

test('after two weeks the next plan is the current one, and after a long break a new one begins', async () => {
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

test('another training group has its own levels', async () => {
  const { ask, getPlan } = await startRunner();
  const change = (training_group: string) =>
    ask('POST', '/api/v2/client/training-groups', { training_group });
  expect(await change('21k')).toMatchObject({ status: 200 });
  expect((await getPlan()).level).toBe(16);
  await change('5k');
  expect((await getPlan()).level).toBe(7);
  expect(await change('100k')).toMatchObject({ status: 400 });
});

test.each([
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
