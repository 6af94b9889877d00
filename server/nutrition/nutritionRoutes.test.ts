import { afterEach, beforeEach, expect, it } from 'vitest';
import type { ServedMeal, ShoppingListData } from '@/records/nutrition';
import { startBackend } from '../testing/startBackend';
import { startPerson } from '../testing/startPerson';

interface MealsReply {
  status: string | null;
  started_at?: string;
  data: ServedMeal[];
}

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeEach(async () => {
  backend = await startBackend();
});
afterEach(() => backend.close());

/** Somebody who wants meals from the start. It is Monday, 2 March. */
async function startEater(answers = {}) {
  const person = await startPerson(backend, { would_like_meal_plan: 'meal_plan_yes', ...answers });
  const getList = async (from: string, to: string) => {
    const path = `/api/shopping-list?days[]=1&bought_from=${from}&bought_to=${to}`;
    return (await person.get<{ data: ShoppingListData }>(path)).data;
  };
  return { ...person, getMeals: () => person.get<MealsReply>('/api/meals'), getList };
}

const namesIn = (meals: ServedMeal[]) =>
  [...new Set(meals.flatMap(({ ingredients = [] }) => ingredients.map(({ title }) => title)))].join();

const countPerDay = (meals: ServedMeal[]) => meals.reduce((sum, { calories }) => sum + calories, 0) / 28;

it('four weeks have five meals a day, in the order of the day', async () => {
  const { getMeals } = await startEater();
  const { status, started_at, data } = await getMeals();
  expect([status, started_at, data.length]).toEqual(['generated', '2026-03-02T10:00:00.000', 140]);
  expect(data.slice(0, 5).map(({ type }) => type)).toEqual([
    'breakfast',
    'morning_snack',
    'lunch',
    'evening_snack',
    'dinner',
  ]);
  expect(data[139]).toMatchObject({ week: 4, day: 7, type: 'dinner' });
  expect(new Set(data.map(({ id }) => id)).size).toBe(140);
  // In any other state, the app offers less to do with a meal.
  expect(data.filter(({ status }) => status !== 'pending')).toEqual([]);
  // A woman of 34 with 168 cm and 78 kg burns 10 × 78 + 6.25 × 168 − 5 × 34 − 161 = 1499 kcal at rest, × 1.4 =
  // 2099; she wants to lose weight and eats 500 less.
  expect(Math.abs(countPerDay(data) - 1599)).toBeLessThan(80);
  for (const { calories, fat, carbs, protein } of data) {
    expect(Math.abs(9 * fat + 4 * carbs + 4 * protein - calories)).toBeLessThan(0.15 * calories + 5);
  }
});

// Both want to lose weight. The first needs (10 × 58 + 6.25 × 180 − 5 × 34 − 161) × 1.4 = 1924 kcal a day.
it.each([
  ['is underweight', { height: 180, weight: 58, target_weight: 50 }, 1924],
  ['is still growing', { age: 16 }, 2225],
])(
  'somebody who %s gets as much to eat as they need, also if the meals are older',
  async (_, figures, needed) => {
    const { ask, getMeals } = await startEater();
    await getMeals();
    await ask('POST', '/api/client/personal-data', figures);
    expect(Math.abs(countPerDay((await getMeals()).data) - needed)).toBeLessThan(80);
  },
);

it.each([
  [{ allergies: ['nuts', 'gluten'] }, /Almonds|bread|oats|pasta|Couscous/],
  [{ allergies: ['fish', 'eggs', 'soy', 'lactose'] }, /Salmon|Tuna|Eggs|tofu|yogurt/],
  [{ no_vegetables: ['tomatoes', 'carrots'], no_fruits: ['banana'] }, /Tomatoes|Carrots|Bananas/],
  [{ no_other_ingredients: ['nightshades', 'poultry'] }, /Potatoes|Tomatoes|peppers|Chicken/],
  [{ diet: 'vegan_diet' }, /Chicken|Salmon|Tuna|Eggs|yogurt/],
  [{ diet: 'gluten_free_diet' }, /bread|oats|pasta|Couscous/],
])('a plan for %o keeps to it', async (answers, forbidden) => {
  const { ask, getMeals } = await startEater();
  expect(namesIn((await getMeals()).data)).toMatch(forbidden);
  expect(await ask('POST', '/api/meals/questions', answers)).toMatchObject({ status: 200 });
  expect(await getMeals()).toEqual({ status: 'requested', data: [] });
  backend.pass(1);
  const { data } = await getMeals();
  expect(data).toHaveLength(140);
  expect(namesIn(data)).not.toMatch(forbidden);
});

it('people who want no meals get none, until they answer the food questionnaire', async () => {
  const { ask, get } = await startPerson(backend);
  expect(await get('/api/meals')).toEqual({ status: null, data: [] });
  await ask('POST', '/api/meals/questions', { allergies: ['none'] });
  backend.pass(1);
  expect(await get('/api/meals')).toMatchObject({ status: 'generated' });
  expect(await get('/api/v2/me')).toMatchObject({ wants_meal: true });
  expect(await ask('POST', '/api/meals/questions', { allergies: ['air'] })).toMatchObject({ status: 400 });
});

it('meals and lists speak the person’s language and units', async () => {
  const { ask, getMeals, getList } = await startEater();
  const getFirst = async () => (await getMeals()).data[0]?.ingredients?.[0];
  expect(await getFirst()).toEqual({ title: 'Buckwheat flakes', measurement: '65 g' });
  await ask('POST', '/api/client/language', { language: 'de' });
  await ask('POST', '/api/client/units', { units: 'imperial' });
  expect(await getFirst()).toEqual({ title: 'Buchweizenflocken', measurement: '2.3 oz' });
  expect((await getList('2026-03-02', '2026-03-02')).categories[0]?.title).toBe('Obst');
});

it('a recipe can have ounces, halves and a tip', async () => {
  const { getMeals } = await startEater();
  const { ingredients, instructions } = (await getMeals()).data[4] ?? {};
  expect(ingredients?.map(({ measurement }) => measurement)).toEqual([
    '5.3 oz',
    '5.8 oz',
    '1.4 oz',
    '1½ pc.',
    '½ pc.',
    '5 ml',
  ]);
  expect(instructions?.split('\n').at(-1)).toMatch(/^\*Tip: /);
});

it('a meal is logged, and changed for another dish of the plan', async () => {
  const { ask, getMeals } = await startEater();
  const [breakfast, , lunch] = (await getMeals()).data;
  await ask('PATCH', `/api/meals/${breakfast?.id}`, { status: 'consumed' });
  expect((await getMeals()).data[0]).toEqual({ ...breakfast, status: 'consumed' });
  const { body } = await ask('PATCH', `/api/meals/${breakfast?.id}/change`, { new_meal_id: lunch?.id });
  expect(body).toEqual({ ...lunch, id: breakfast?.id, type: 'breakfast' });
  expect((await getMeals()).data[0]).toEqual(body);
  expect(await ask('PATCH', `/api/meals/${breakfast?.id}`, { status: 'change' })).toMatchObject({
    status: 400,
  });
  expect(await ask('PATCH', '/api/meals/7', { status: 'consumed' })).toMatchObject({ status: 404 });
});

it('the shopping list adds up what the days need', async () => {
  const { ask, getMeals, getList } = await startEater();
  const needed = new Map<string, number>();
  for (const { title, measurement = '' } of (await getMeals()).data
    .slice(10, 25)
    .flatMap((m) => m.ingredients ?? [])) {
    needed.set(title, (needed.get(title) ?? 0) + Number.parseFloat(measurement.replace('½', '.5')));
  }
  const window = { bought_from: '2026-03-04', bought_to: '2026-03-06' };
  const list = await getList(window.bought_from, window.bought_to);
  const items = list.categories.flatMap(({ ingredients }) => ingredients);
  expect(items.length).toBe(needed.size);
  for (const { name, quantity, amount } of items) {
    expect([name, quantity ?? amount]).toEqual([name, Math.ceil(needed.get(name) ?? 0)]);
  }

  const tick = (id: string | number, is_bought: boolean) =>
    ask('POST', `/api/shopping-list/ingredient/${id}`, { is_bought, ...window });
  for (const { id } of items) await tick(id, true);
  const isFinished = async () => (await getList(window.bought_from, window.bought_to)).is_finished;
  expect(await isFinished()).toBe(true);
  await tick(items[0]?.id ?? '', false);
  expect(await isFinished()).toBe(false);
  await ask('POST', '/api/shopping-list/finish', { days: [3, 4, 5], ...window });
  expect(await isFinished()).toBe(true);

  const [breakfast, , lunch] = (await getMeals()).data.slice(10);
  await ask('PATCH', `/api/meals/${breakfast?.id}/change`, { new_meal_id: lunch?.id });
  expect(await isFinished()).toBe(false);
  expect(await tick('gold', true)).toMatchObject({ status: 404 });
  expect(await ask('GET', '/api/shopping-list?bought_from=2026-03-08&bought_to=2026-03-04')).toMatchObject({
    status: 400,
  });
});

it('after a swap only the new dish has to be shopped for, and after new answers about food everything', async () => {
  const { ask, getMeals, getList } = await startEater();
  const week = { bought_from: '2026-03-02', bought_to: '2026-03-08' };
  await ask('POST', '/api/shopping-list/finish', week);
  const { data: meals } = await getMeals();
  const swap = (old: number, other: number) =>
    ask('PATCH', `/api/meals/${meals[old]?.id}/change`, { new_meal_id: meals[other]?.id });
  /** As the list shows it that is made on Thursday. */
  const getOpen = async () =>
    (await getList('2026-03-05', week.bought_to)).categories
      .flatMap(({ ingredients }) => ingredients.filter(({ is_bought }) => !is_bought))
      .map(({ name }) => name);
  const needsOf = (...indices: number[]) =>
    new Set(indices.flatMap((index) => meals[index]?.ingredients ?? []).map(({ title }) => title));

  // Friday's breakfast, and that of the next Friday, for which nobody has shopped yet.
  await swap(20, 22);
  await swap(55, 24);
  expect(new Set(await getOpen())).toEqual(needsOf(22));
  await swap(20, 24);
  expect(new Set(await getOpen())).toEqual(needsOf(22, 24));
  await ask('POST', '/api/meals/questions', { allergies: ['none'] });
  const { categories } = await getList('2026-03-05', week.bought_to);
  expect(await getOpen()).toHaveLength(categories.flatMap(({ ingredients }) => ingredients).length);
});
