// @vitest-environment happy-dom
import { act } from 'react';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Api } from '@/api/Api';
import { createRequestError } from '@/api/createRequestError';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { ShoppingListData } from '@/records/nutrition';
import { cookMeal } from '../../../../test/cookMeal';
import { openHook, serve, store, until } from '../../../../test/openHook';
import { useShoppingList } from './useShoppingList';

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
    const screen = openHook(() => useShoppingList(false));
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
    const screen = openHook(() => useShoppingList(false));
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
    const screen = openHook(() => useShoppingList(true));
    for (const unit of ['imperial', 'metric', 'imperial'] as const) {
      act(() => void store.dispatch(actions.user.updateUserSettings({ unit })));
      await until(() => expect(screen.current.shoppingList?.categories[0]?.ingredients[0]?.units).toBe(unit));
    }
  });

  it('has the ticks that the server doesn’t know yet', async () => {
    store.dispatch(actions.nutrition.setShoppingListKeys(keys));
    store.dispatch(actions.network.cacheAction({ action: tick(1, true), uuid: 'tick' }));
    serve('getShoppingList', () => ({ data: list(false, false) }));
    openHook(() => useShoppingList(true));
    await until(() => expect(getTicks()).toEqual([false, true]));
  });
});
