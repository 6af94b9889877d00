import type { Store } from '@reduxjs/toolkit';
import { useMutation, useQuery } from '@tanstack/react-query';
import { useSelector, useStore } from 'react-redux';
import { Api } from '@/api/Api';
import { accepted } from '@/api/accepted';
import { createRequestError } from '@/api/createRequestError';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import type { ShoppingListKeys } from '@/records/nutrition';
import { handleApiError } from '@/utils/handleApiError';
import { useShoppingListKey } from './useShoppingListKey';

/**
 * What to buy this week. The list is read into the store, where it stays for a shop without reception: by itself
 * while it is enabled, and whenever `readAgain` is called.
 */
export function useShoppingList(isEnabled: boolean) {
  const store = useStore<RootState>();
  const keys = useSelector(selectors.nutrition.getShoppingListValidKeys);
  const shoppingList = useSelector(selectors.nutrition.getShoppingList);
  const { isFetching, refetch } = useQuery({
    queryKey: useShoppingListKey(),
    queryFn: () => readList(store, keys),
    enabled: isEnabled,
    // Somebody waits for it, and can ask again.
    retry: false,
    // A list that was asked for is enabled from then on, and need not be read a second time for that.
    staleTime: 5000,
    // The store holds one list, the one in the language and the units of now.
    gcTime: 0,
  });
  const { mutate: finishList, isPending: finishLoading } = useMutation({
    mutationFn: (fields: ShoppingListKeys) => accepted(Api.finishShoppingList(fields)),
    onSuccess: () => store.dispatch(actions.nutrition.closeShoppingList()),
    meta: { isReported: true, fallback: 'unexpected' },
  });
  /** What was asked for and doesn't come is told. One that is there already can do without the latest ticks. */
  const readAgain = async () => {
    const { error } = await refetch({ cancelRefetch: false });
    if (error) store.dispatch(actions.ui.handleError(error, 'unexpected'));
  };
  return {
    shoppingList,
    readAgain,
    isFetching,
    finishList,
    finishLoading,
  };
}

/** An answer counts only while the meals and the ticks are those for which it was asked. */
async function readList({ getState, dispatch }: Store<RootState>, keys: ShoppingListKeys | undefined) {
  if (!keys) return null;
  const before = findWhatMatters(getState());
  const waiting = selectors.network.getCachedNetworkActions(getState()).map(({ action }) => action);
  const { data: reply } = await Api.getShoppingList(keys.days, keys.bought_from, keys.bought_to);
  handleApiError(reply);
  // It would be stored, and break the screen at each start.
  if (!Array.isArray(reply.data?.categories)) throw createRequestError('The answer holds no shopping list');
  const after = findWhatMatters(getState());
  if (before.some((value, index) => value !== after[index])) return null;
  dispatch(actions.nutrition.setShoppingListKeys(keys));
  dispatch(actions.nutrition.setShoppingList(reply.data));
  // The server may not have known what was still on its way.
  for (const tick of waiting.filter(actions.nutrition.tickIngredient.match)) {
    dispatch(actions.nutrition.markIngredient(tick.payload));
  }
  return null;
}

const findWhatMatters = (state: RootState): unknown[] => [
  selectors.nutrition.getDishes(state),
  selectors.nutrition.getShoppingList(state),
  selectors.user.getLocale(state),
  selectors.user.getUnitSystem(state),
];
