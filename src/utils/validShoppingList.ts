import type { ShoppingListKeys } from '@/records/nutrition';
import { createDayTag } from './dates';

/** Whether there is a shopping list, and its last day isn't over yet. */
export const validShoppingList = (keys?: ShoppingListKeys): keys is ShoppingListKeys =>
  keys !== undefined && keys.bought_to >= createDayTag();
