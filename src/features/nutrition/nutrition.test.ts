import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { Api } from '@/api/Api';
import { QuizTypes } from '@/constants/quiz';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { MealItem } from '@/records/nutrition';
import { signUp, usualAnswers } from '../../../server/testing/signUp';
import { startBackend } from '../../../server/testing/startBackend';
import { phoneNetwork } from '../../../test/phone/network';
import { phoneStorage } from '../../../test/phone/storage';
import { type PlanApp, startPlanApp } from '../../../test/startPlanApp';
import { getPlanState } from './mealPlan/planState';

const { changeMeal, changeMealStatus, refreshDay, setShoppingList, setShoppingListKeys, tickIngredient } =
  actions.nutrition;
const { getCurrentDay, getIsOutdated, getLastThreeMeals, getMeals, getShoppingList } = selectors.nutrition;

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend({ now: () => new Date() });
});
afterAll(() => backend.close());

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  setClock('2026-03-04T08:00:00Z');
  phoneStorage.reset();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
  vi.restoreAllMocks();
  backend.context.faults.clear();
});

const setClock = (time: string) => vi.setSystemTime(new Date(time));
const fail = (path: string, fault: object) => backend.context.faults.add({ path, ...fault });

const createAddress = () => `${crypto.randomUUID()}@example.org`;

/** Somebody with a plan since Wednesday, 4 March. */
async function startEater() {
  const email = createAddress();
  await signUp(backend.url, email, { ...usualAnswers, would_like_meal_plan: 'meal_plan_yes' });
  const app = await startPlanApp(backend);
  await app.signIn(email);
  await app.openHome();
  expect(app.select(getMeals)).toHaveLength(140);
  return app;
}

async function restart(app: PlanApp) {
  await app.whenStored();
  const next = await startPlanApp(backend);
  await next.openHome();
  return next;
}

async function refresh(app: PlanApp, isForced = false) {
  app.dispatch(refreshDay(isForced));
  await app.isIdle();
}

/** A request that was under way when the clock moved may still tell that there is no plan yet. */
const hasPlan = (app: PlanApp) =>
  app.until(async () => {
    await refresh(app);
    expect(app.select(getMeals)).toHaveLength(140);
  });

const getMeal = ({ select }: PlanApp, index: number): MealItem => {
  const meal = select(getMeals)?.[index];
  if (!meal) throw new Error('There is no such meal');
  return meal;
};

const namesIn = ({ select }: PlanApp) =>
  select(getMeals)
    ?.flatMap(({ ingredients }) => ingredients)
    .map(({ label }) => label);

describe('somebody who answers the questions about food', () => {
  async function nameNuts(app: PlanApp) {
    expect(namesIn(app)).toContain('Almonds');
    await nameAllergies(app, ['nuts']);
  }
  async function nameAllergies(app: PlanApp, allergies: string[]) {
    await openQuestions(app);
    app.dispatch(actions.quiz.setQuestionAnswer('allergies', allergies));
    await postAnswers(app);
  }
  async function openQuestions(app: PlanApp) {
    app.dispatch(actions.quiz.openQuiz(QuizTypes.MEALS));
    await isQuizIdle(app);
  }
  async function postAnswers(app: PlanApp) {
    const tries = vi.spyOn(Api, 'postMealQuizAnswers');
    app.dispatch(actions.quiz.postQuizAnswers());
    await isQuizIdle(app);
    await Promise.allSettled(tries.mock.results.map(({ value }) => value));
  }
  const isQuizIdle = ({ until, select }: PlanApp) =>
    until(() => expect(select(selectors.ui.getOnSync.quiz).loading).toBe(false));
  const hasArrived = ({ until, select }: PlanApp) =>
    until(() => expect(select(selectors.network.getCachedNetworkActions)).toEqual([]));

  it('and names an allergy waits for a plan without it, even if the old plan arrives late', async () => {
    const app = await startEater();
    const oldPlan = await Api.getMeals();
    let answer = () => {};
    vi.spyOn(Api, 'getMeals').mockReturnValueOnce(
      new Promise((resolve) => {
        answer = () => resolve(oldPlan);
      }),
    );
    app.dispatch(refreshDay(true));
    await nameNuts(app);
    answer();
    await app.isIdle();
    expect([app.select(getPlanState), app.select(getMeals)]).toEqual(['preparing', undefined]);
    setClock('2026-03-04T08:01:00Z');
    await hasPlan(app);
    expect(app.select(getPlanState)).toBe('shown');
    expect(namesIn(app)).not.toContain('Almonds');
  });

  it.each([
    ['is lost on its way', { lost: 'request' }],
    ['meets an error of the server', { status: 503 }],
    ['arrives, but isn’t confirmed', { lost: 'reply' }],
  ])('and names an allergy never sees the old plan again, if the answer %s at first', async (_, fault) => {
    let app = await startEater();
    fail('/api/meals/questions', { ...fault, times: 1 });
    await nameNuts(app);
    await refresh(app, true);
    expect([app.select(getPlanState), app.select(getMeals)]).toEqual(['preparing', undefined]);
    app = await restart(app);
    await hasArrived(app);
    setClock('2026-03-04T08:01:00Z');
    await hasPlan(app);
    expect(app.select(getPlanState)).toBe('shown');
    expect(namesIn(app)).not.toContain('Almonds');
  });

  it('and names an allergy has no plan if the server refuses the answer, and can answer again', async () => {
    const app = await startEater();
    fail('/api/meals/questions', { status: 400, times: 1 });
    await nameNuts(app);
    await hasArrived(app);
    await refresh(app);
    expect([app.select(getPlanState), app.select(getMeals)]).toEqual(['missing', undefined]);
    expect(app.getAlerts()).toEqual([expect.stringContaining('your answers')]);
    await nameAllergies(app, ['nuts']);
    expect(app.select(getPlanState)).toBe('preparing');
  });

  it('and names no allergy keeps the plan if the server refuses the answer', async () => {
    const app = await startEater();
    fail('/api/meals/questions', { status: 400, times: 1 });
    await nameAllergies(app, ['none']);
    await hasArrived(app);
    expect([app.select(getPlanState), app.getAlerts().length]).toEqual(['shown', 1]);
  });

  it.each([
    ['later', {}],
    ['at once', { delay: 100 }],
  ])('and names a second allergy %s sees no plan made for the first alone', async (_, fault) => {
    const app = await startEater();
    fail('/api/meals/questions', { ...fault, times: 1 });
    fail('/api/meals/questions', { lost: 'request', times: 1 });
    const post = vi.spyOn(Api, 'postMealQuizAnswers');
    await openQuestions(app);
    app.dispatch(actions.quiz.setQuestionAnswer('allergies', ['nuts']));
    app.dispatch(actions.quiz.postQuizAnswers());
    if (!('delay' in fault)) await hasArrived(app);
    await nameAllergies(app, ['nuts', 'soy']);
    await app.until(() => expect(post).toHaveBeenCalledTimes(2));
    await Promise.allSettled(post.mock.results.map(({ value }) => value));
    setClock('2026-03-04T08:01:00Z');
    await refresh(app);
    expect([app.select(getPlanState), app.select(getMeals)]).toEqual(['preparing', undefined]);
    await app.openHome();
    await hasArrived(app);
    setClock('2026-03-04T08:02:00Z');
    await hasPlan(app);
    expect(namesIn(app)).toContain('Salmon fillet');
    expect(namesIn(app)).not.toContain('Firm tofu');
  });

  it('and names an allergy never sees the old plan again, and is told after a day if there is no new one', async () => {
    const app = await startEater();
    const getPlan = vi.spyOn(Api, 'getMeals').mockResolvedValue(await Api.getMeals());
    await nameNuts(app);
    await hasArrived(app);
    for (const [time, state, alerts] of [
      ['2026-03-05T07:00:00Z', 'preparing', 0],
      ['2026-03-05T09:00:00Z', 'missing', 1],
      ['2026-03-05T10:00:00Z', 'missing', 1],
    ] as const) {
      setClock(time);
      await refresh(app);
      expect([app.select(getPlanState), app.getAlerts().length]).toEqual([state, alerts]);
    }
    expect(app.getAlerts()).toEqual([expect.stringContaining('your plan was not generated correctly')]);
    getPlan.mockRestore();
    await refresh(app);
    expect(app.select(getPlanState)).toBe('shown');
    expect(namesIn(app)).not.toContain('Almonds');
  });

  it('and changes nothing has the old plan again after an hour, if the server makes no other', async () => {
    let app = await startEater();
    vi.spyOn(Api, 'getMeals').mockResolvedValue(await Api.getMeals());
    await nameAllergies(app, ['none']);
    await hasArrived(app);
    for (const [time, state] of [
      ['2026-03-04T08:59:00Z', 'preparing'],
      ['2026-03-04T09:01:00Z', 'shown'],
    ] as const) {
      setClock(time);
      app = await restart(app);
      expect(app.select(getPlanState)).toBe(state);
    }
  });

  it('after the plan’s end doesn’t see it again while the answers wait for hours to be sent', async () => {
    const app = await startEater();
    setClock('2026-04-02T08:00:00Z');
    await refresh(app);
    fail('/api/meals/questions', { lost: 'request' });
    await nameAllergies(app, ['none']);
    setClock('2026-04-02T10:00:00Z');
    await refresh(app);
    expect([app.select(getPlanState), app.select(getMeals)]).toEqual(['preparing', undefined]);
  });

  it.each([
    ['and names nuts just after midnight doesn’t see the old plan again', '2026-03-05T00:01:00Z', 'nuts'],
    ['after the plan’s end doesn’t see the old plan again', '2026-04-02T08:00:00Z', 'none'],
    ['and only changes the diet doesn’t see the old plan again', '2026-03-04T09:00:00Z', 'none'],
  ])('%s', async (_, time, allergy) => {
    let app = await startEater();
    const oldPlan = await Api.getMeals();
    setClock(time);
    // Just after midnight, the app isn't restarted: it still has to find out that a new day has begun.
    if (allergy === 'none') app = await restart(app);
    vi.spyOn(Api, 'getMeals').mockResolvedValueOnce(oldPlan);
    await nameAllergies(app, [allergy]);
    await refresh(app);
    expect([app.select(getPlanState), app.select(getMeals)]).toEqual(['preparing', undefined]);
  });

  it('gets the new plan, even if it comes before the server has confirmed the answers', async () => {
    const app = await startEater();
    const { postMealQuizAnswers } = Api;
    let reply = () => {};
    const isLate = new Promise<void>((resolve) => {
      reply = resolve;
    });
    const hasServer = vi.fn();
    vi.spyOn(Api, 'postMealQuizAnswers').mockImplementationOnce(async (answers) => {
      const answer = await postMealQuizAnswers(answers);
      hasServer();
      await isLate;
      return answer;
    });
    await openQuestions(app);
    app.dispatch(actions.quiz.setQuestionAnswer('allergies', ['none']));
    app.dispatch(actions.quiz.postQuizAnswers());
    await app.until(() => expect(hasServer).toHaveBeenCalled());
    setClock('2026-03-04T08:01:00Z');
    await refresh(app, true);
    reply();
    await hasArrived(app);
    await hasPlan(app);
    expect(app.select(getPlanState)).toBe('shown');
  });

  it('and names an allergy finds it filled in the next time', async () => {
    const app = await startEater();
    await nameNuts(app);
    await openQuestions(app);
    const { getAnswer, getIsCurrentValid } = selectors.quiz;
    expect([app.select(getAnswer('allergies')), app.select(getIsCurrentValid)]).toEqual([['nuts'], true]);
  });

  it.each([
    ['begins anew: another phone may know of an allergy', ['none'], ['none'], [undefined, 0]],
    ['goes on if this phone knows of one', ['nuts'], ['nuts', 'soy'], [['nuts', 'soy'], 1]],
  ])('and leaves them half-way %s', async (_, before, now, expected) => {
    let app = await startEater();
    await nameAllergies(app, before);
    await hasArrived(app);
    await openQuestions(app);
    app.dispatch(actions.quiz.setQuestionAnswer('allergies', now));
    app.dispatch(actions.quiz.goToNext());
    app = await restart(app);
    await openQuestions(app);
    const { getAnswer, getCurrentStep } = selectors.quiz;
    expect([app.select(getAnswer('allergies')), app.select(getCurrentStep)]).toEqual(expected);
  });

  it.each([
    ['finds the allergy filled in that was named before signing in', true, ['nuts'], ['nuts']],
    ['does not find the allergy of another person, who never signed in', false, ['nuts'], undefined],
    ['finds nothing filled in after “none”: another phone may know better', true, ['none'], undefined],
  ])('%s', async (_, isSame, allergies, expected) => {
    const [email, other] = [createAddress(), createAddress()];
    const answers = { ...usualAnswers, would_like_meal_plan: 'meal_plan_yes' } as const;
    await signUp(backend.url, other, answers);
    const app = await startPlanApp(backend);
    app.dispatch(actions.user.updateLead({ email }));
    app.dispatch(actions.quiz.openQuiz(QuizTypes.GENERAL));
    await isQuizIdle(app);
    app.dispatch(actions.quiz.setAnswers({ ...answers, allergies }));
    await postAnswers(app);
    await app.until(() => expect(app.select(selectors.user.getSurveySummary)).toBeTruthy());
    await app.signIn(isSame ? email : other);
    await openQuestions(app);
    expect(app.select(selectors.quiz.getAnswer('allergies'))).toEqual(expected);
  });

  it('and names an allergy on another phone gets a plan without it here, soon after the next start', async () => {
    let app = await startEater();
    await nameNuts(app);
    await hasArrived(app);
    setClock('2026-03-04T08:01:00Z');
    await hasPlan(app);
    await app.ask('POST', '/api/meals/questions', { allergies: ['nuts', 'soy'] });
    setClock('2026-03-04T08:02:00Z');
    fail('/api/meals', { lost: 'request' });
    app = await restart(app);
    expect([namesIn(app)?.includes('Firm tofu'), app.getAlerts()]).toEqual([true, []]);
    backend.context.faults.clear();
    await refresh(app);
    expect(namesIn(app)).not.toContain('Firm tofu');
    // The soy was named on another phone. So the next questionnaire here must not offer the old answer, nuts alone.
    expect(app.select(selectors.nutrition.getAllergies)).toBeUndefined();
  });

  it('is told only once that no plan could be made, and gets one as soon as there is one', async () => {
    let app = await startEater();
    await nameNuts(app);
    const failing = vi.spyOn(Api, 'getMeals').mockResolvedValue({ status: 200, data: { status: 'failed' } });
    await refresh(app);
    const told = 'Due to technical limitations, your plan was not generated correctly.';
    expect(app.getAlerts()).toEqual([expect.stringContaining(told)]);
    app = await restart(app);
    await refresh(app);
    expect([app.select(getPlanState), app.select(getMeals), app.getAlerts()]).toEqual([
      'missing',
      undefined,
      [],
    ]);
    failing.mockRestore();
    setClock('2026-03-04T08:01:00Z');
    await hasPlan(app);
    expect(namesIn(app)).not.toContain('Almonds');
  });
});

describe('the plan', () => {
  it('is fetched unnoticed at each start, and when somebody comes back after a quarter of an hour', async () => {
    let app = await startEater();
    await app.whenStored();
    const read = vi.spyOn(Api, 'getMeals');
    app = await startPlanApp(backend);
    const { isLoading } = watchLoading(app);
    for (const [time, calls] of [
      ['2026-03-04T08:05:00Z', 1],
      ['2026-03-04T08:19:00Z', 1],
      ['2026-03-04T08:21:00Z', 2],
    ] as const) {
      setClock(time);
      for (const _ of ['to the tabs', 'to the app']) app.dispatch(actions.app.refreshHome());
      await app.isIdle();
      expect(read).toHaveBeenCalledTimes(calls);
    }
    expect(isLoading()).toBe(false);
  });

  function watchLoading({ subscribe, select }: PlanApp) {
    let wasLoading = false;
    subscribe(() => {
      const { loading, metadata } = select(selectors.ui.getOnSync.nutrition);
      wasLoading ||= loading && !metadata.isSilent;
    });
    return { isLoading: () => wasLoading };
  }

  it('is asked for while it is being prepared, even if the profile says that the person wants none', async () => {
    const app = await startEater();
    const getMeals = vi.spyOn(Api, 'getMeals');
    const prepare = () => getMeals.mockResolvedValueOnce({ status: 200, data: { status: 'requested' } });
    prepare();
    await refresh(app, true);
    app.dispatch(actions.user.setWantsMeals(false));
    for (const status of ['"requested"', 'null']) {
      expect(app.select(getPlanState)).toBe('preparing');
      getMeals.mockResolvedValueOnce({ status: 200, data: JSON.parse(`{ "status": ${status} }`) });
      await refresh(app);
    }
    expect(app.select(getPlanState)).toBe('missing');
    app.dispatch(actions.user.setWantsMeals(true));
    await refresh(app);
    expect(app.select(getPlanState)).toBe('shown');
  });
});

describe('today’s place in the plan', () => {
  const getPlace = ({ select }: PlanApp) => {
    const { day, week } = select(getCurrentDay);
    return [select(getPlanState), week, day];
  };

  it('follows the calendar, even after the phone’s clock was wrong', async () => {
    const app = await startEater();
    expect(getPlace(app)).toEqual(['shown', 0, 2]);
    fail('/api/meals', { lost: 'request' });
    for (const [time, expected] of [
      ['2026-03-09T08:00:00Z', ['shown', 1, 0]],
      ['2026-04-02T08:00:00Z', ['ended', 1, 0]],
      ['2026-02-01T08:00:00Z', ['shown', 0, 0]],
      ['2026-03-29T08:00:00Z', ['shown', 3, 6]],
    ] as const) {
      setClock(time);
      await refresh(app);
      expect(getPlace(app)).toEqual(expected);
    }
    expect(app.getAlerts()).toEqual([]);
  });

  it('is right after a flight from Tokyo to New York', async () => {
    vi.stubEnv('TZ', 'Asia/Tokyo');
    setClock('2026-03-02T08:00:00+09:00');
    const app = await startEater();
    expect(getPlace(app)).toEqual(['shown', 0, 0]);
    vi.stubEnv('TZ', 'America/New_York');
    setClock('2026-03-03T12:00:00-05:00');
    expect(getPlace(await restart(app))).toEqual(['shown', 0, 1]);
  });

  it('is found on a new phone, too, even if the plan is over', async () => {
    const app = await startEater();
    app.dispatch(actions.nutrition.clearNutritionState());
    setClock('2026-04-02T08:00:00Z');
    await refresh(app);
    expect(app.select(getPlanState)).toBe('ended');
  });

  it('belongs to the next plan a day after that was asked for on another phone', async () => {
    const app = await startEater();
    const read = vi.spyOn(Api, 'getMeals');
    setClock('2026-04-02T08:00:00Z');
    for (const _ of ['in the morning', 'a moment later']) await refresh(app);
    expect([app.select(getPlanState), read.mock.calls.length]).toEqual(['ended', 1]);
    await app.ask('POST', '/api/meals/questions', { allergies: ['nuts'] });
    setClock('2026-04-03T08:00:00Z');
    await refresh(app);
    expect(getPlace(app)).toEqual(['shown', 0, 4]);
  });
});

describe('a meal', () => {
  it('can be logged by an id from a link, and keeps the time at which it was logged', async () => {
    const app = await startEater();
    const [breakfast, lunch] = [getMeal(app, 10), getMeal(app, 12)];
    app.dispatch(changeMealStatus({ ...lunch, id: String(lunch.id) }, 'consumed'));
    await app.until(() => expect(getMeal(app, 12).status).toBe('consumed'));
    setClock('2026-03-04T09:00:00Z');
    app.dispatch(changeMealStatus(breakfast, 'skipped'));
    await app.until(() => expect(getMeal(app, 10).status).toBe('skipped'));
    await refresh(app, true);
    expect(app.select(getLastThreeMeals).map(({ id }) => id)).toEqual([lunch.id, breakfast.id]);
  });

  it('stays as it was if the server refuses a change, and takes one change at a time', async () => {
    const app = await startEater();
    const [breakfast, lunch] = [getMeal(app, 10), getMeal(app, 12)];
    const update = vi
      .spyOn(Api, 'updateMeal')
      .mockResolvedValueOnce({ status: 200, data: { success: false } });
    app.dispatch(changeMealStatus(breakfast, 'consumed'));
    app.dispatch(changeMealStatus(lunch, 'consumed'));
    app.dispatch(changeMealStatus(lunch, 'skipped'));
    expect(app.select(selectors.nutrition.isMealUnderWay(String(lunch.id)))).toBe(true);
    await app.until(() => expect(getMeal(app, 12).status).toBe('consumed'));
    expect(getMeal(app, 10).status).toBe('pending');
    expect(app.getAlerts()).toEqual([expect.stringContaining('updating your meal')]);
    expect(update).toHaveBeenCalledTimes(2);
  });

  it('of an old plan can’t be logged, and the new plan is shown instead', async () => {
    const app = await startEater();
    await app.ask('POST', '/api/meals/questions', { allergies: ['nuts'] });
    setClock('2026-03-04T08:01:00Z');
    app.dispatch(changeMealStatus(getMeal(app, 10), 'consumed'));
    await app.until(() => expect(namesIn(app)).not.toContain('Almonds'));
    expect(app.getAlerts()).toHaveLength(1);
  });

  it('is fetched again when the answer to its swap has got lost, after a restart if need be', async () => {
    let app = await startEater();
    const [breakfast, other] = [getMeal(app, 10), getMeal(app, 15)];
    const path = `/api/meals/${breakfast.id}/change`;
    fail(path, { lost: 'reply', times: 1 });
    fail('/api/meals', { lost: 'request', times: 1 });
    const onDone = vi.fn();
    app.dispatch(changeMeal(String(breakfast.id), other.id, onDone));
    await app.isIdle();
    expect(onDone).toHaveBeenCalledTimes(1);
    expect([getMeal(app, 10).title, app.select(getIsOutdated)]).toEqual([breakfast.title, true]);
    app = await restart(app);
    expect([getMeal(app, 10).title, app.select(getIsOutdated)]).toEqual([other.title, false]);
  });

  it('is fetched again when the answer to its swap doesn’t hold the new dish', async () => {
    const app = await startEater();
    const other = getMeal(app, 15);
    const { changeMeal: swap } = Api;
    vi.spyOn(Api, 'changeMeal').mockImplementation(async (...meals) => ({
      ...(await swap(...meals)),
      data: JSON.parse('{ "success": true }'),
    }));
    app.dispatch(changeMeal(getMeal(app, 10).id, other.id));
    await app.until(() => expect(getMeal(app, 10).title).toBe(other.title));
    expect(app.getAlerts()).toEqual([]);
  });
});

describe('a tick on the shopping list', () => {
  const week = { bought_from: '2026-03-04', bought_to: '2026-03-07' };

  async function startShopper() {
    const app = await startEater();
    app.dispatch(setShoppingListKeys({ days: [4, 5, 6, 7], ...week }));
    const { data } = await Api.getShoppingList([4, 5, 6, 7], week.bought_from, week.bought_to);
    if (data.data) app.dispatch(setShoppingList(data.data));
    return app;
  }
  const getTicked = ({ select }: PlanApp) =>
    select(getShoppingList)
      ?.categories.flatMap(({ ingredients }) => ingredients)
      .filter(({ is_bought }) => is_bought)
      .map(({ id }) => id);
  const getServed = async () => {
    const { data } = await Api.getShoppingList([4, 5, 6, 7], week.bought_from, week.bought_to);
    return data.data?.categories.flatMap(({ ingredients }) => ingredients).filter((one) => one.is_bought);
  };

  it('stays without internet and after a restart, and is sent later', async () => {
    let app = await startShopper();
    phoneNetwork.report(false);
    for (const id of ['apple', 'banana', 'eggs']) {
      app.dispatch(tickIngredient({ id, is_bought: true, ...week }));
    }
    app.dispatch(tickIngredient({ id: 'banana', is_bought: false, ...week }));
    app = await restart(app);
    expect(getTicked(app)).toEqual(['apple', 'eggs']);
    await app.until(async () => expect(await getServed()).toHaveLength(2));
  });

  it('is taken back if the server refuses it, and the list is no longer finished', async () => {
    const app = await startShopper();
    const ids = app
      .select(getShoppingList)
      ?.categories.flatMap(({ ingredients }) => ingredients.map(({ id }) => id));
    fail('/api/shopping-list/ingredient/apple', { status: 404 });
    for (const id of ids ?? []) app.dispatch(tickIngredient({ id, is_bought: true, ...week }));
    expect(app.select(getShoppingList)?.is_finished).toBe(true);
    await app.until(() => expect(getTicked(app)).not.toContain('apple'));
    expect(app.select(getShoppingList)?.is_finished).toBe(false);
    expect(app.getAlerts()).toHaveLength(1);
  });
});
