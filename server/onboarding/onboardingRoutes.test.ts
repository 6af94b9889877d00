import { afterAll, beforeAll, expect, it } from 'vitest';
import { quiz } from '@/locales/en/quiz';
import type { SurveySummary } from '@/records/user';
import { signIn, signUp, usualAnswers } from '../testing/signUp';
import { startBackend } from '../testing/startBackend';
import { generalAnswersForm, toProfile } from './answers';
import { generalQuestions, nutritionQuestions } from './questions';

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());

const post = (answers: unknown) =>
  backend.call<{ code: string }>('POST', '/api/funnels/6/quiz-data', answers);
const summarize = async (answers: unknown) => {
  const { body } = await post(answers);
  return (await backend.call<SurveySummary>('GET', `/api/leads/${body.code}/summary`)).body;
};

it('each question and each answer has its English text', () => {
  const wanted = generalQuestions.flatMap(({ key, question, options_text }) => [
    `${question}_female`,
    `${question}_male`,
    ...(key === 'weekday' ? [] : options_text.map(({ text }) => text)),
  ]);
  expect(wanted.filter((name) => !Object.hasOwn(quiz, name))).toEqual([]);
});

it('the answer to each question is read', () => {
  const unread = generalQuestions.filter(({ key }) => !Object.hasOwn(generalAnswersForm.shape, key));
  expect(unread).toEqual([]);
});

it('the questions come in whole stages, food between running and body', async () => {
  const { body } = await backend.call('GET', '/api/funnels/6/quizzes');
  expect(body).toEqual({ questions: generalQuestions });
  const stages = generalQuestions.map(({ category }) => category);
  expect(stages.filter((stage, index) => stage !== stages[index - 1])).toEqual([
    'general_info',
    'meal_plan',
    'personal_data',
  ]);
  expect(nutritionQuestions.every((question) => question.is_nutrition)).toBe(true);
  expect(await backend.call('GET', '/api/funnels/7/quizzes')).toMatchObject({ status: 404 });
});

it.each([
  { age: 300 },
  { age: 13 },
  { age: undefined },
  { age: '34' },
  { height: 0 },
  { height: 1.68 },
  { weight: -78 },
  { weight: 1e9 },
  { desired_weight: null },
  { weekday: [0] },
  { weekday: ['monday'] },
  { gender: 'runner' },
  { goal: 'goal_fly' },
  { allergies: ['none', 'air'] },
  { unit_system: 'nautical' },
])('answers with %o are refused, and the reason names the question', async (wrong) => {
  const reply = await post({ ...usualAnswers, ...wrong });
  expect(reply).toEqual({
    status: 400,
    body: { success: false, error_message: expect.stringContaining(Object.keys(wrong)[0] ?? '') },
  });
});

it('figures at the edge of what the app lets people enter are taken, in pounds and feet too', async () => {
  const lightest = { age: 14, height: 91.44, weight: 39.9161, desired_weight: 39.9161 };
  const heaviest = { age: 120, height: 300, weight: 317.9229, desired_weight: 40 };
  for (const figures of [lightest, heaviest]) expect(await post(figures)).toMatchObject({ status: 200 });
});

// Worked out by hand from the formulas: resting need 10 × 90 + 6.25 × 180 − 5 × 40 + 5 = 1830 kcal, × 1.4 =
// 2562; with 500 less a day and three runs of 4 km, a week takes (3500 + 1080) ÷ 7700 = 0.59 kg.
it('the summary follows from the figures', async () => {
  const man = { gender: 'male', age: 40, height: 180, weight: 90, desired_weight: 89, weekday: [1, 3, 5] };
  expect(await summarize(man)).toMatchObject({
    bmi: 27.8,
    weight_loss_week_1: 0.59,
    by_when_date: '2026-03-14',
    optimal_calorie_intake: { from: 2060, to: 2310 },
    lowest_calorie_intake: { from: 1560, to: 1810 },
    client_age: 40,
    client_weight: 90,
    height_in_cm: 180,
    desired_weight_in_kg: 89,
  });
});

it('nobody is told to eat less than is safe, and the light and old still get a date', async () => {
  const woman = { gender: 'female', age: 90, height: 150, weight: 45, desired_weight: 44, weekday: [1, 4] };
  const summary = await summarize(woman);
  expect(summary.lowest_calorie_intake?.from).toBe(1200);
  expect(summary.by_when_date > '2026-06' && summary.by_when_date < '2027').toBe(true);
});

it.each([
  ['underweight', { height: 170, weight: 50.6, desired_weight: 47 }],
  ['still growing', { age: 16 }],
])('somebody who is %s is promised no loss of weight, and not told how to lose any', async (_, figures) => {
  const summary = await summarize({ ...usualAnswers, ...figures });
  expect(summary.weight_loss_week_1).toBe(0);
  expect(summary).not.toHaveProperty('optimal_calorie_intake');
});

it('somebody who has reached the target weight loses nothing', async () => {
  const summary = await summarize({ ...usualAnswers, desired_weight: usualAnswers.weight });
  expect(summary).toMatchObject({ weight_loss_week_1: 0, by_when_date: '2026-03-02' });
});

it('a lead with an address is a client: language, units and plan follow from the questionnaire', async () => {
  const response = await fetch(`${backend.url}/api/funnels/6/quiz-data`, {
    method: 'POST',
    headers: { 'Accept-Language': 'de-DE,de;q=0.9', 'Content-Type': 'application/json' },
    body: JSON.stringify({
      ...usualAnswers,
      goal: 'goal_run',
      estimated_distance: 'up_to_5_km',
      weekday: [7, 2],
      unit_system: 'imperial',
      would_like_meal_plan: 'meal_plan_yes',
    }),
  });
  const { code } = await response.json();
  await backend.call('PATCH', `/api/leads/${code}`, { email: 'runner@example.org' });
  const { idToken } = await signIn(backend.url, 'runner@example.org');
  expect((await backend.call('GET', '/api/v2/me', undefined, idToken)).body).toMatchObject({
    code,
    funnel: 6,
    locale: 'de',
    unit: 'imperial',
    main_goal: 'goal_run',
    training_group: '10k',
    workout_days: [2, 7],
    workouts_per_week: 2,
    wants_meal: true,
    starting_weight: 78,
  });
});

it.each<[string, string, number, Partial<typeof usualAnswers>?]>([
  ['up_to_3_km', '5k', 3],
  ['up_to_5_km', '10k', 4],
  ['up_to_10_km', '10k', 8],
  ['up_to_21_km', '21k', 16],
  ['up_to_3_km', '5k', 3, { had_exercise: 'no' }],
  ['up_to_21_km', '10k', 4, { had_exercise: 'no' }],
  ['42_km_or_more', '10k', 4, { had_exercise: 'no', goal: 'goal_pace' }],
  ['up_to_21_km', 'default', 4, { had_exercise: 'no', goal: 'goal_stay_fit' }],
])(
  'who can run %s and wants to run further gets the plan for %s, from level %i %o',
  (distance, group, level, others = {}) => {
    const answers = { ...usualAnswers, goal: 'goal_run', estimated_distance: distance, ...others };
    expect(toProfile(generalAnswersForm.parse(answers))).toMatchObject({
      training_group: group,
      running_level: level,
    });
  },
);

it('a mistyped address can be mended until somebody has signed in with it, and never taken from its owner', async () => {
  const { body } = await post(usualAnswers);
  const setEmail = (code: string, email: string) => backend.call('PATCH', `/api/leads/${code}`, { email });
  expect(await setEmail(body.code, 'mistyped@example')).toMatchObject({ status: 200 });
  expect(await setEmail(body.code, 'owner@example.org')).toMatchObject({ status: 200 });
  const owner = await signIn(backend.url, 'owner@example.org');
  expect(owner.code).toBe(body.code);
  expect(await setEmail(owner.code, 'thief@example.org')).toMatchObject({ status: 409 });

  const stranger = await post({ ...usualAnswers, weight: 99 });
  expect(await setEmail(stranger.body.code, 'owner@example.org')).toMatchObject({ status: 200 });
  expect((await signIn(backend.url, 'owner@example.org')).code).toBe(owner.code);

  for (const email of ['', 'nobody', 'a b@c.d', `${'a'.repeat(260)}@b.c`]) {
    expect(await setEmail(stranger.body.code, email)).toMatchObject({ status: 400 });
  }
  expect(await setEmail('unknown', 'a@b.c')).toMatchObject({ status: 404 });
});

it('the summary of a client has their latest weight', async () => {
  const { code, idToken } = await signUp(backend.url, 'today@example.org');
  await backend.call('POST', '/api/client/weights', { weight: 75, date: '2026-03-02' }, idToken);
  expect((await backend.call('GET', `/api/leads/${code}/summary`)).body).toMatchObject({ client_weight: 75 });
});
