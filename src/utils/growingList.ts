/*
 * A run has thousands of points and gets one more each second. Its list is never changed, only followed by a longer
 * one. What is remembered here spares others to compare all their items.
 */

/** One for all lists of which each begins with the one before. */
interface Growth {
  longest: number;
}

const growths = new WeakMap<readonly unknown[], Growth>();

/** The list with one more item. */
export function append<Item>(list: readonly Item[], item: Item): Item[] {
  const longer = list.concat(item);
  const known = growths.get(list);
  // A list can be followed by two that differ.
  const growth = known?.longest === list.length ? known : { longest: list.length };
  if (!known) growths.set(list, growth);
  growths.set(longer, growth);
  growth.longest += 1;
  return longer;
}

/** Whether the second list is known to begin with all items of the first. */
export const isGrownFrom = (list: readonly unknown[], longer: readonly unknown[]) =>
  list.length <= longer.length && growths.has(list) && growths.get(list) === growths.get(longer);
