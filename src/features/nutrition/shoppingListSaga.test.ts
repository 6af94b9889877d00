import { afterEach, describe, expect, it, vi } from 'vitest';
import { Api } from '@/api/Api';
import { createRequestError } from '@/api/createRequestError';
import type { UnitSystems } from '@/constants/units';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { ShoppingListData } from '@/records/nutrition';
import { cookMeal } from '../../../test/cookMeal';
import { startStore } from '../../../test/startStore';
import { shoppingListSaga } from './shoppingListSaga';

const { fetchShoppingList, refreshDay, setChangedMeal, setMeals, tickIngredient } = actions.nutrition;

afterEach(() => void vi.restoreAllMocks());

describe('the shopping list', () => {
  const shoppingListKeys = { days: [1, 2], bought_from: '2000-01-01', bought_to: '2999-01-01' };
  const list = (...bought: boolean[]): ShoppingListData => {
    const ingredients = bought.map((is_bought, id) => ({ id, is_bought, name: '', amount: 1, units: 'g' }));
    return { is_finished: false, categories: [{ title: 'Fruit', ingredients }] };
  };
  const tick = (id: number, is_bought: boolean) => tickIngredient({ id, is_bought, ...shoppingListKeys });

  function start(nutrition: object) {
    const store = startStore(shoppingListSaga, {
      nutrition: { currentDay: { dateTag: '2999-01-01' }, ...nutrition },
    });
    const getItems = () =>
      selectors.nutrition
        .getShoppingList(store.getState())
        ?.categories.flatMap(({ ingredients }) => ingredients);
    return {
      ...store,
      getItems,
      getTicks: () => getItems()?.map(({ is_bought }) => is_bought),
      isIdle: () => vi.waitFor(() => expect(store.getState().ui.onSync.shoppingList.loading).toBe(false)),
    };
  }
  const serve = (answer: () => unknown) =>
    vi
      .spyOn(Api, 'getShoppingList')
      .mockImplementation(async () => ({ status: 200, data: answer() as { data: ShoppingListData } }));

  it('is asked for at each press until it has come', async () => {
    const answers = [{ data: {} }, { data: [] }, undefined, { data: list(true, false) }];
    const read = serve(() => {
      const answer = answers.shift();
      if (!answer) throw createRequestError('Busy', { responseStatus: 503 });
      return answer;
    });
    const store = start({});
    for (const failures of [1, 2, 3, 3]) {
      expect(store.getTicks()).toBeUndefined();
      store.dispatch(fetchShoppingList());
      await store.isIdle();
      expect(store.dispatchedOf(actions.ui.handleError)).toHaveLength(failures);
    }
    expect(read).toHaveBeenCalledTimes(4);
    expect(store.getTicks()).toEqual([true, false]);
    expect(store.getState().nutrition.shoppingListKeys).toMatchObject({ bought_from: '2999-01-01' });
  });

  it.each([
    ['fits a meal that is swapped while it loads', setChangedMeal(0, cookMeal({ outsourceId: 8 })), [true]],
    ['keeps a tick that is made while it loads', tick(1, true), [false, true]],
  ])('%s', async (_, change, expected) => {
    let answer = (_data: ShoppingListData) => {};
    const read = vi.spyOn(Api, 'getShoppingList').mockReturnValueOnce(
      new Promise((resolve) => {
        answer = (data) => resolve({ status: 200, data: { data } });
      }),
    );
    const store = start({
      meals: [cookMeal({ outsourceId: 7 })],
      shoppingListKeys,
      shoppingList: list(false, false),
    });
    store.dispatch(fetchShoppingList());
    store.dispatch(change);
    read.mockResolvedValueOnce({
      status: 200,
      data: { data: setChangedMeal.match(change) ? list(true) : list(false, false) },
    });
    answer(list(false, false));
    await store.isIdle();
    expect(store.getTicks()).toEqual(expected);
  });

  it('is in the person’s units, even if they change these twice while it loads', async () => {
    const store = start({ shoppingListKeys });
    serve(() => {
      const { unit } = store.getState().user.settings;
      const [item] = list(false).categories[0]?.ingredients ?? [];
      return { data: { categories: [{ title: 'Fruit', ingredients: [{ ...item, units: unit }] }] } };
    });
    for (const unit of ['imperial', 'metric', 'imperial'] satisfies UnitSystems[]) {
      store.dispatch(actions.user.updateUserSettings({ unit }));
      store.dispatch(setMeals([cookMeal()], '2999-01-01'));
    }
    await vi.waitFor(() => expect(store.getItems()?.[0]?.units).toBe('imperial'));
  });

  it('keeps ticks that the server doesn’t know yet', async () => {
    const store = start({ shoppingListKeys });
    store.dispatch(actions.network.cacheAction({ action: tick(1, true), uuid: 'tick' }));
    serve(() => ({ data: list(false, false) }));
    store.dispatch(setMeals([cookMeal()], '2999-01-01'));
    await vi.waitFor(() => expect(store.getTicks()).toEqual([false, true]));
  });

  it('shows what somebody else has bought, and keeps a tick that is on its way to the server', async () => {
    const store = start({ shoppingListKeys, shoppingList: list(false, false, false) });
    const queue = actions.network;
    store.dispatch(tick(0, true));
    store.dispatch(queue.cacheAction({ action: tick(0, true), uuid: 'tick' }));
    const answers = [list(false, false, true), list(true, false, true)];
    const read = serve(() => {
      // The tick reaches the server during this request, but this answer doesn't include it yet.
      store.dispatch(queue.removeCachedItem('tick'));
      return { data: answers.shift() };
    });
    store.dispatch(refreshDay());
    await vi.waitFor(() => expect(store.getTicks()).toEqual([true, false, true]));
    expect(read).toHaveBeenCalledTimes(2);
  });

  it('leaves out entries that can’t be shown, and keeps all fields of the others', async () => {
    const almonds = { id: 1, name: 'Almonds', amount: 30, units: 'g', is_bought: false, newer: { id: 2 } };
    const fits = { title: 'Nuts', newer: true, ingredients: [almonds] };
    const odd = [null, 'Fruit', { title: 'Fruit' }, { title: 'Fruit', ingredients: {} }];
    const ingredients = [null, { id: 3 }, almonds, { ...almonds, name: { id: 4 } }];
    const store = start({});
    serve(() => ({ data: { is_finished: false, categories: [...odd, { ...fits, ingredients }] } }));
    store.dispatch(fetchShoppingList());
    await store.isIdle();
    expect(selectors.nutrition.getShoppingList(store.getState())?.categories).toEqual([fits]);
  });
});
