// @vitest-environment happy-dom
import { configureStore } from '@reduxjs/toolkit';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, createElement } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import { dispatchService } from '@/core/dispatchService';
import { reducers } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import type { ShoppingListData } from '@/records/nutrition';
import { cookMeal } from '../../../test/cookMeal';
import { Api } from '../Api';
import { createRequestError } from '../createRequestError';
import { queryClient } from '../queryClient';
import { useGoalProgress } from './useGoalProgress';
import { useHistoryWorkout } from './useHistoryWorkout';
import { usePersonalDataUpdate } from './usePersonalDataUpdate';
import { useShoppingList } from './useShoppingList';

const navigation = vi.hoisted(() => ({ isFocused: true }));
vi.mock('@react-navigation/native', () => ({ useIsFocused: () => navigation.isFocused }));
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);

const store = dispatchService.register(
  configureStore({ reducer: reducers, middleware: (defaults) => defaults({ serializableCheck: false }) }),
);

/** What the server answers, until the test is over. */
function serve<Name extends keyof typeof Api>(name: Name, answer: () => unknown) {
  const served = vi.spyOn(Api, name) as unknown as ReturnType<typeof vi.fn>;
  return served.mockImplementation(async () => ({ status: 200, data: answer() }));
}

const screens: { unmount: () => void }[] = [];
afterEach(() => {
  act(() => {
    for (const screen of screens.splice(0)) screen.unmount();
  });
  queryClient.clear();
  vi.restoreAllMocks();
});

function Screen({ draw }: { draw: () => void }) {
  draw();
  return null;
}

/** Opens a screen that calls the hook. `current` is what it gave when it was drawn last. */
function open<Result>(hook: () => Result) {
  const result = { current: undefined as Result, redraw: () => {} };
  const draw = () => {
    result.current = hook();
  };
  const root = createRoot(document.createElement('div'));
  result.redraw = () => {
    const screen = createElement(
      QueryClientProvider,
      { client: queryClient },
      createElement(Screen, { draw }),
    );
    // biome-ignore lint/correctness/noChildrenProp: the type of this provider asks for it
    root.render(createElement(Provider, { store, children: screen }));
  };
  act(result.redraw);
  screens.push(root);
  return result;
}

const until = (check: () => void) => act(() => vi.waitFor(check, 3000));

it('asks once for two screens, and again after the weight has changed', async () => {
  let progress = 78;
  const goals = serve('getUserGoal', () => ({
    data: [{ priority: 'secondary' }, { priority: 'primary', progress }],
  }));
  const [first, second] = [open(useGoalProgress), open(useGoalProgress)];
  expect(first.current).toEqual([undefined, true]);
  await until(() => expect([first.current[0]?.progress, second.current[0]?.progress]).toEqual([78, 78]));
  expect(goals).toHaveBeenCalledTimes(1);

  serve('postUserPersonalData', () => ({ weight: 76 }));
  progress = 76;
  const profile = open(usePersonalDataUpdate);
  act(() => profile.current.updatePersonalData({ weight: 76 }));
  await until(() => expect(first.current[0]?.progress).toBe(76));
  expect(store.getState().user.userInfo.weight).toBe(76);
});

it('answers a covered screen too, and asks again for what is stale when a person comes back to it', async () => {
  let isServerUp = false;
  const goals = serve('getUserGoal', () => {
    if (!isServerUp) throw createRequestError('Busy', { responseStatus: 503 });
    return { data: [{ priority: 'primary', progress: 78 }] };
  });
  const screen = open(useGoalProgress);
  navigation.isFocused = false;
  act(() => screen.redraw());
  isServerUp = true;
  await until(() => expect(screen.current[0]?.progress).toBe(78));
  queryClient.invalidateQueries({ refetchType: 'none' });
  const earlier = goals.mock.calls.length;
  navigation.isFocused = true;
  act(() => screen.redraw());
  await until(() => expect(goals).toHaveBeenCalledTimes(earlier + 1));
});

it('shows a past run only as the server has it now, and says once when it can not be fetched', async () => {
  serve('getHistoryFreeRun', () => ({ id: 7 }));
  const openRun = () => open(() => useHistoryWorkout(1, 7, 'freeRun'));
  const first = openRun();
  await until(() => expect(first.current).toEqual([{ runs: [{ id: 7 }] }, false]));

  serve('getHistoryFreeRun', () => {
    throw createRequestError('No such run', { responseStatus: 404 });
  });
  const dispatched = vi.spyOn(store, 'dispatch');
  const second = openRun();
  expect(second.current).toEqual([undefined, false]);
  await until(() => expect(dispatched).toHaveBeenCalled());
  expect(dispatched.mock.calls).toMatchObject([
    [{ type: 'ui/handleError', payload: { fallback_message: 'unexpected_history_single' } }],
  ]);
  expect(second.current[0]).toBeUndefined();

  // The first screen is still open below, and keeps what it shows.
  expect(first.current[0]).toEqual({ runs: [{ id: 7 }] });
});

it.each([
  ['a refusal', { success: false }],
  ['nothing', null],
  ['a workout without its runs', { time_spent: 600 }],
])('shows no past workout when %s comes as a success, and says so', async (_, reply) => {
  serve('getHistoryWorkout', () => reply);
  const dispatched = vi.spyOn(store, 'dispatch');
  const screen = open(() => useHistoryWorkout(2, undefined, 'trainingPlan'));
  await until(() => expect(dispatched).toHaveBeenCalled());
  expect(dispatched.mock.calls).toMatchObject([
    [{ type: 'ui/handleError', payload: { fallback_message: 'unexpected_history_single' } }],
  ]);
  expect(screen.current).toEqual([undefined, false]);
});

it('takes a refusal that comes with a success status for what it is', async () => {
  serve('postUserPersonalData', () => ({ success: false, error_message: 'Too heavy' }));
  const { userInfo } = store.getState().user;
  const dispatched = vi.spyOn(store, 'dispatch');
  const profile = open(usePersonalDataUpdate);
  act(() => profile.current.updatePersonalData({ weight: 900 }));
  await until(() => expect(dispatched).toHaveBeenCalled());
  expect(dispatched.mock.calls).toMatchObject([
    [{ type: 'ui/handleError', payload: { error: { message: 'Too heavy' } } }],
  ]);
  expect(store.getState().user.userInfo).toBe(userInfo);
});

describe('the shopping list', () => {
  const keys = { days: [1, 2], bought_from: '2000-01-01', bought_to: '2999-01-01' };
  const list = (...bought: boolean[]): ShoppingListData => {
    const ingredients = bought.map((is_bought, id) => ({ id, is_bought, name: '', amount: 1, units: 'g' }));
    return { is_finished: false, categories: [{ title: 'Fruit', ingredients }] };
  };
  const getTicks = () =>
    selectors.nutrition
      .getShoppingList(store.getState())
      ?.categories.flatMap(({ ingredients }) => ingredients.map(({ is_bought }) => is_bought));
  const tick = (id: number, is_bought: boolean) =>
    actions.nutrition.tickIngredient({ id, is_bought, ...keys });
  beforeEach(() => {
    store.dispatch(actions.nutrition.clearNutritionState());
    store.dispatch(actions.nutrition.setCurrentDay({ day: 0, week: 0, dateTag: '2999-01-01' }));
  });

  it('is read again at each press, until it is there', async () => {
    const withoutList = [{ data: {} }, { data: [] }];
    const read = serve('getShoppingList', () => {
      if (withoutList.length === 0) throw createRequestError('Busy', { responseStatus: 503 });
      return withoutList.shift();
    });
    const dispatched = vi.spyOn(store, 'dispatch');
    const screen = open(() => useShoppingList(false));
    for (const times of [1, 2, 3]) {
      act(() => void screen.current.readAgain());
      await until(() => expect(read).toHaveBeenCalledTimes(times));
      await until(() => expect(screen.current.isFetching).toBe(false));
    }
    expect(dispatched.mock.calls.map(([{ type }]) => type)).toEqual(Array(3).fill('ui/handleError'));
    serve('getShoppingList', () => ({ data: list(true, false) }));
    act(() => void screen.current.readAgain());
    await until(() => expect(screen.current.shoppingList?.categories).toHaveLength(1));
    expect(store.getState().nutrition.shoppingListKeys).toMatchObject({ bought_from: '2999-01-01' });
  });

  it.each([
    [
      'of a meal that was swapped meanwhile is not taken',
      actions.nutrition.setChangedMeal(0, cookMeal({ outsourceId: 8 })),
      undefined,
    ],
    ['does not undo a tick made meanwhile', tick(1, true), [false, true]],
  ])('%s', async (_, change, expected) => {
    store.dispatch(actions.nutrition.setMeals([cookMeal({ outsourceId: 7 })], '2000-01-01'));
    store.dispatch(actions.nutrition.setShoppingListKeys(keys));
    if (expected) store.dispatch(actions.nutrition.setShoppingList(list(false, false)));
    let answer = () => {};
    vi.spyOn(Api, 'getShoppingList').mockReturnValue(
      new Promise((resolve) => {
        answer = () => resolve({ status: 200, data: { data: list(false, false) } });
      }),
    );
    const screen = open(() => useShoppingList(false));
    act(() => void screen.current.readAgain());
    act(() => void store.dispatch(change));
    answer();
    await until(() => expect(screen.current.isFetching).toBe(false));
    expect(getTicks()).toEqual(expected);
  });

  it('is in the units of the person, though they change their mind twice', async () => {
    const getUnit = () => store.getState().user.settings.unit;
    store.dispatch(actions.nutrition.setShoppingListKeys(keys));
    serve('getShoppingList', () => {
      const [{ ingredients, title }] = list(false).categories as [ShoppingListData['categories'][number]];
      const named = ingredients.map((ingredient) => ({ ...ingredient, units: getUnit() }));
      return { data: { is_finished: false, categories: [{ title, ingredients: named }] } };
    });
    const screen = open(() => useShoppingList(true));
    for (const unit of ['imperial', 'metric', 'imperial'] as const) {
      act(() => void store.dispatch(actions.user.updateUserSettings({ unit })));
      await until(() => expect(screen.current.shoppingList?.categories[0]?.ingredients[0]?.units).toBe(unit));
    }
  });

  it('has the ticks that the server doesn’t know yet', async () => {
    store.dispatch(actions.nutrition.setShoppingListKeys(keys));
    store.dispatch(actions.network.cacheAction({ action: tick(1, true), uuid: 'tick' }));
    serve('getShoppingList', () => ({ data: list(false, false) }));
    open(() => useShoppingList(true));
    await until(() => expect(getTicks()).toEqual([false, true]));
  });
});
