import { useMutation } from '@tanstack/react-query';
import type { ApiResponseBody } from '@/records/api';
import type { ShoppingListData, ShoppingListIngredient } from '@/records/nutrition';
import { Api } from '../Api';
import { accepted } from '../accepted';
import type { ApiReply } from '../apiClient';
import { queryClient } from '../queryClient';
import { useShoppingListKey } from './useShoppingListKey';

interface Tick extends Pick<ShoppingListIngredient, 'id' | 'is_bought'> {
  bought_from: string;
  bought_to: string;
}

type ListReply = ApiReply<ApiResponseBody<ShoppingListData>>;

/** Ticks an ingredient on screen at once. A tick that the server did not take stays until the next fetch. */
export function useShoppingListUpdate() {
  const queryKey = useShoppingListKey();
  const { mutate: updateList, isPending: updateLoading } = useMutation({
    mutationFn: (tick: Tick) => {
      queryClient.setQueryData<ListReply>(queryKey, (reply) => reply && tickIn(reply, tick));
      const { id, is_bought, bought_from, bought_to } = tick;
      return accepted(Api.patchShoppingList(id, is_bought, bought_from, bought_to));
    },
    meta: { isReported: true },
  });
  const isFinished = queryClient.getQueryData<ListReply>(queryKey)?.data.data?.is_finished;
  return { updateList, updateLoading, isFinished };
}

function tickIn(reply: ListReply, { id, is_bought }: Tick): ListReply {
  const list = reply.data.data;
  if (!list) return reply;
  const categories = list.categories.map((category) => ({
    ...category,
    ingredients: category.ingredients.map((one) => (one.id === id ? { ...one, is_bought } : one)),
  }));
  const isAllBought = categories.every(({ ingredients }) => ingredients.every((one) => one.is_bought));
  const data = { ...list, categories, is_finished: isAllBought || list.is_finished };
  return { ...reply, data: { ...reply.data, data } };
}
