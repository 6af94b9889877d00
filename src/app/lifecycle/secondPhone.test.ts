import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { languages } from '@/constants/languages';
import { QuizTypes } from '@/constants/quiz';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { getPlanState } from '@/features/nutrition/mealPlan/planState';
import { locale } from '@/locales';
import type { Row } from '@/platform/storage.types';
import type { MeResponse } from '@/records/user';
import { signUp, usualAnswers } from '../../../server/testing/signUp';
import { startBackend } from '../../../server/testing/startBackend';
import { phoneNetwork } from '../../../test/phone/network';
import { phoneSafe } from '../../../test/phone/secureStorage';
import { phoneStorage } from '../../../test/phone/storage';
import { type PlanApp, startPlanApp } from '../../../test/startPlanApp';

const { changeMeal, changeMealStatus, closeShoppingList, fetchShoppingList, refreshDay, tickIngredient } =
  actions.nutrition;

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend({ now: () => new Date() });
});
afterAll(() => backend.close());

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  setClock('2026-03-04T08:00:00Z');
});
afterEach(async () => {
  vi.useRealTimers();
  backend.context.faults.clear();
  await locale.changeLanguage('en');
});

const setClock = (time: string) => vi.setSystemTime(new Date(time));

/** What a phone holds while it is off. */
interface Phone {
  rows: Row[];
  safe: [string, string][];
}

async function switchOff(app: PlanApp): Promise<Phone> {
  await app.whenStored();
  return { rows: [...phoneStorage.rows], safe: [...phoneSafe] };
}

async function start(phone: Phone = { rows: [], safe: [] }) {
  await locale.changeLanguage('en');
  phoneStorage.reset([...phone.rows]);
  phoneSafe.clear();
  for (const [key, text] of phone.safe) phoneSafe.set(key, text);
  const app = await startPlanApp(backend);
  await app.openHome();
  return app;
}

/** With meals for the week, and a list of what to buy for them. */
async function signIn(email: string) {
  const app = await start();
  await app.signIn(email);
  await app.openHome();
  await createList(app);
  return app;
}

async function createList(app: PlanApp) {
  app.dispatch(fetchShoppingList());
  await app.isIdle();
}

/** What the person sees of the account on this phone. */
function look({ select }: PlanApp) {
  const { nutrition, user } = selectors;
  const list = select(nutrition.getShoppingList);
  return {
    weight: select(user.getWeight),
    weights: select(user.getWeightEntries),
    units: select(user.getUnitSystem),
    language: select(user.getLocale),
    planState: select(getPlanState),
    meals: select(nutrition.getMeals)?.map(({ title, status, ingredients }) => ({
      title,
      status,
      ingredients,
    })),
    isFinished: list?.is_finished,
    toBuy: list?.categories.flatMap(({ ingredients }) =>
      ingredients.map(({ name, amount, units, is_bought }) => ({ name, amount, units, is_bought })),
    ),
  };
}

const getMeal = ({ select }: PlanApp, index: number) => {
  const meal = select(selectors.nutrition.getMeals)?.[index];
  if (!meal) throw new Error('There is no such meal');
  return meal;
};

function tickFirst({ dispatch, select }: PlanApp) {
  const keys = select(selectors.nutrition.getShoppingListKeys);
  const [item] = select(selectors.nutrition.getShoppingList)?.categories[0]?.ingredients ?? [];
  if (!keys || !item) throw new Error('There is no shopping list');
  const { bought_from, bought_to } = keys;
  dispatch(tickIngredient({ id: item.id, is_bought: true, bought_from, bought_to }));
}

/** Each with the request that it makes. */
const changes: [string, string, (app: PlanApp) => void | Promise<void>][] = [
  ['a weight', '/api/client/weights', ({ dispatch }) => void dispatch(actions.user.updateWeight(71.5))],
  ['the units', '/api/client/units', ({ dispatch }) => void dispatch(actions.app.changeUnits('imperial'))],
  [
    'the language',
    '/api/client/language',
    ({ dispatch }) => void dispatch(actions.app.changeLanguage(languages.de, false)),
  ],
  [
    'a dish',
    '/api/meals/*',
    (app) => void app.dispatch(changeMeal(getMeal(app, 10).id, getMeal(app, 15).id)),
  ],
  ['a meal', '/api/meals/*', (app) => void app.dispatch(changeMealStatus(getMeal(app, 10), 'consumed'))],
  [
    'an allergy',
    '/api/meals/questions',
    async ({ dispatch, isIdle }) => {
      dispatch(actions.quiz.openQuiz(QuizTypes.MEALS));
      await isIdle();
      dispatch(actions.quiz.setQuestionAnswer('allergies', ['nuts']));
      dispatch(actions.quiz.postQuizAnswers());
    },
  ],
  ['what was bought', '/api/shopping-list/ingredient/*', tickFirst],
  ['the end of shopping', '/api/shopping-list/finish', ({ dispatch }) => void dispatch(closeShoppingList())],
];

async function hasArrived(app: PlanApp) {
  await app.until(() => expect(app.select(selectors.network.getCachedNetworkActions)).toEqual([]));
  await app.isIdle();
  // Preparing a meal plan takes the server some seconds.
  setClock('2026-03-04T08:01:00Z');
  app.dispatch(refreshDay());
  await app.isIdle();
}

async function signUpEater() {
  const email = `${crypto.randomUUID()}@example.org`;
  await signUp(backend.url, email, { ...usualAnswers, would_like_meal_plan: 'meal_plan_yes' });
  return email;
}

describe('two phones of one person', () => {
  it.each(changes)('agree on %s after the next start of the second', async (_, _path, change) => {
    const email = await signUpEater();
    const tablet = await signIn(email);
    const before = look(tablet);
    const tabletOff = await switchOff(tablet);

    const phone = await signIn(email);
    await change(phone);
    await hasArrived(phone);
    await createList(phone);
    const expected = look(phone);
    expect(expected).not.toEqual(before);

    const next = await start(tabletOff);
    await next.until(() => expect(look(next)).toEqual(expected));
    expect(next.getAlerts()).toEqual([]);
  });

  it('are back in the time zone of home at the next start, if only one was on a journey', async () => {
    const phone = await signIn(await signUpEater());
    const getTimeZone = async () => (await phone.ask<MeResponse>('GET', '/api/v2/me')).timezone;
    const home = await getTimeZone();
    const phoneOff = await switchOff(phone);
    await phone.ask('PATCH', '/api/client/settings', { timezone: 'Asia/Tokyo' });

    const next = await start(phoneOff);
    await next.until(async () => expect(await getTimeZone()).toBe(home));
  });
});

describe('a phone that goes off right after the press', () => {
  const moments = [
    ['before the request', { lost: 'request' }],
    // The press is stored at once, so the phone goes off before any reply can have come.
    ['before its reply', {}],
  ] as const;
  const cases = changes.flatMap(([name, path, change]) =>
    moments.map(([moment, fault]) => [name, moment, path, fault, change] as const),
  );

  it.each(cases)('agrees with the server on %s, %s', async (_, _moment, path, fault, change) => {
    const email = await signUpEater();
    const first = await signIn(email);
    for (const method of ['POST', 'PATCH']) backend.context.faults.add({ path, method, ...fault });
    await change(first);
    const off = await switchOff(first);
    await first.isIdle();
    backend.context.faults.clear();

    const second = await start(off);
    // With a new connection, the queue doesn't pause after a request that was cut short.
    for (const report of [false, true]) phoneNetwork.report(report);
    await hasArrived(second);
    await createList(second);
    const seen = look(second);
    const other = await signIn(email);
    expect(seen).toEqual(look(other));
  });
});

describe('the next person on this phone', () => {
  it.each([
    ['has arrived at the server', true],
    ['was still waiting for the internet', false],
  ])('finds nothing ticked on their shopping list if the last one’s tick %s', async (_, isSent) => {
    const app = await signIn(await signUpEater());
    phoneNetwork.report(isSent);
    tickFirst(app);
    if (isSent) await hasArrived(app);
    app.dispatch(actions.session.logOut());
    await app.isIdle();
    phoneNetwork.report(true);
    await app.signIn(await signUpEater());
    await app.openHome();
    await createList(app);
    const ticks = look(app).toBuy?.map(({ is_bought }) => is_bought);
    expect(new Set(ticks)).toEqual(new Set([false]));
  });
});
