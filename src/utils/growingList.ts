/*
 * A run has thousands of points, and gets another one each second. Its list is never changed: a longer one takes its
 * place. This file remembers which list has grown from which, so that nobody has to compare all their items.
 */

/**
 * The items of each list. Lists that have grown from each other share one array, which has the items of the longest. It
 * is also what the next list is copied from: copying a list that the store has frozen takes ten times as long.
 */
const growths = new WeakMap<readonly unknown[], unknown[]>();

/** The list with one more item. */
export function append<Item>(list: readonly Item[], item: Item): Item[] {
  const known = growths.get(list);
  // If the same list has already been continued with another item, this one can't share its array.
  const items = isAllOf(list, known) ? known : [...list];
  if (!known) growths.set(list, items);
  items.push(item);
  const longer = items.slice();
  growths.set(longer, items);
  return longer;
}

const isAllOf = <Item>(list: readonly Item[], items?: unknown[]): items is Item[] =>
  items?.length === list.length;

/** Whether the second list has grown from the first, and so begins with all of its items. */
export const isGrownFrom = (list: readonly unknown[], longer: readonly unknown[]) =>
  list.length <= longer.length && growths.has(list) && growths.get(list) === growths.get(longer);
