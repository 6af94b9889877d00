/*
 * A run has thousands of points and gets one more each second. Its list is never changed, only followed by a longer
 * one. What is remembered here spares others to compare all their items.
 */

/**
 * All items so far, one record for all lists of which each begins with the one before. The store freezes its lists, and
 * to copy a frozen one takes ten times as long.
 */
const growths = new WeakMap<readonly unknown[], unknown[]>();

/** The list with one more item. */
export function append<Item>(list: readonly Item[], item: Item): Item[] {
  const known = growths.get(list);
  // A list can be followed by two that differ.
  const items = isAllOf(list, known) ? known : [...list];
  if (!known) growths.set(list, items);
  items.push(item);
  const longer = items.slice();
  growths.set(longer, items);
  return longer;
}

const isAllOf = <Item>(list: readonly Item[], items?: unknown[]): items is Item[] =>
  items?.length === list.length;

/** Whether the second list is known to begin with all items of the first. */
export const isGrownFrom = (list: readonly unknown[], longer: readonly unknown[]) =>
  list.length <= longer.length && growths.has(list) && growths.get(list) === growths.get(longer);
