import type { ShoppingListKeys } from '@/records/nutrition';
import { createDayTag } from './dates';

/** Whether there are days to shop for that are not over yet: the last one counts to its end. */
export const validShoppingList = (keys?: ShoppingListKeys): keys is ShoppingListKeys =>
  keys !== undefined && keys.bought_to >= createDayTag();
