import { skipToken, useMutation, useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { actions } from '@/core/actions';
import { dispatch } from '@/core/dispatchService';
import { selectors } from '@/core/selectors';
import type { ShoppingListData, ShoppingListKeys } from '@/records/nutrition';
import { Api } from '../Api';
import { accepted } from '../accepted';
import { queryClient } from '../queryClient';
import { useShoppingListKey } from './useShoppingListKey';

export function useShoppingList(isEnabled: boolean) {
  const queryKey = useShoppingListKey();
  const keys = useSelector(selectors.nutrition.getShoppingListValidKeys);
  const { data, isLoading, isFetching } = useQuery({
    queryKey,
    queryFn: isEnabled && keys ? () => fetchList(keys) : skipToken,
    select: ({ data: body }) => body.data,
    meta: { isReported: true },
  });
  const { mutate: finishList, isPending: finishLoading } = useMutation({
    mutationFn: (fields: Parameters<typeof Api.finishShoppingList>[0]) =>
      accepted(Api.finishShoppingList(fields)),
    onSuccess: () => queryClient.invalidateQueries({ queryKey }),
    meta: { isReported: true },
  });
  const { categories, is_finished }: Partial<ShoppingListData> = data ?? {};
  return { shoppingList: { categories, is_finished }, finishList, isLoading, isFetching, finishLoading };
}

async function fetchList(keys: ShoppingListKeys) {
  const reply = await Api.getShoppingList(keys.days, keys.bought_from, keys.bought_to);
  dispatch(actions.nutrition.setShoppingListKeys(keys));
  return reply;
}
