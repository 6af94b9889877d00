import { isGrownFrom } from '@/utils/growingList';

export type Plain = Record<string, unknown>;
type Path = (string | number)[];

/**
 * One difference between two states. `[path]` removes a value, `[path, value]` sets one, and `[path, 5, 2, items]`
 * replaces two items of a list, from index 5 on. It is this short because thousands of them are stored during a run.
 */
export type Change = [Path] | [Path, unknown] | [Path, number, number, unknown[]];

/**
 * If more items of a list have changed than this, they are written whole. Up to this many, only what has changed inside
 * them is written.
 */
const mostItemsOneByOne = 8;

export const isRecord = (value: unknown): value is Plain =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && !('toJSON' in value);

/** What has to be done to `before` to get `after`. Parts that are the same object are not looked into. */
export function changesBetween(before: unknown, after: unknown, path: Path = []): Change[] {
  if (before === after || (Number.isNaN(before) && Number.isNaN(after))) return [];
  if (isRecord(before) && isRecord(after)) return changesOfRecord(before, after, path);
  if (Array.isArray(before) && Array.isArray(after)) return changesOfList(before, after, path);
  return [after === undefined ? [path] : [path, after]];
}

function changesOfRecord(before: Plain, after: Plain, path: Path): Change[] {
  const changes: Change[] = [];
  for (const key in after) {
    if (before[key] !== after[key]) changes.push(...changesBetween(before[key], after[key], [...path, key]));
  }
  for (const key in before) {
    if (before[key] !== undefined && !(key in after)) changes.push([[...path, key]]);
  }
  // If several values of a small record have changed, it is written whole: that is shorter than the path to each value.
  return changes.length > 1 && path.length > 0 && isFlat(after) ? [[path, after]] : changes;
}

const isFlat = (record: Plain) =>
  Object.values(record).every((value) => typeof value !== 'object' || value === null);

function changesOfList(before: unknown[], after: unknown[], path: Path): Change[] {
  const shorter = Math.min(before.length, after.length);
  let start = isGrownFrom(before, after) ? shorter : 0;
  while (start < shorter && before[start] === after[start]) start++;
  let same = 0;
  while (same < shorter - start && before.at(-1 - same) === after.at(-1 - same)) same++;
  const replaced = before.slice(start, before.length - same);
  const items = after.slice(start, after.length - same);
  if (replaced.length === items.length && items.length <= mostItemsOneByOne) {
    return items.flatMap((item, index) => changesBetween(replaced[index], item, [...path, start + index]));
  }
  return [[path, start, replaced.length, items]];
}

/** Applies a change to a state that was read from storage, in place. Throws if the change doesn't fit the state. */
export function applyChange(state: Plain, [path, value, replaced, items]: Change) {
  const last = path.at(-1);
  if (last === undefined || last === '__proto__') throw new Error('A change without a place');
  let holder: unknown = state;
  for (const key of path.slice(0, -1)) holder = inside(holder, key);
  if (items) {
    const list = inside(holder, last);
    if (!Array.isArray(list)) throw new Error('A list was expected');
    // Item by item: a path may have more points than a single call can take as arguments.
    const after = list.splice(Number(value)).slice(Number(replaced));
    for (const item of items) list.push(item);
    for (const item of after) list.push(item);
  } else if (value === undefined) {
    delete (holder as Plain)[last];
  } else {
    (holder as Plain)[last] = value;
  }
}

/** Only looks at the record's own keys. Otherwise a stored row that names `__proto__` would change every object. */
function inside(holder: unknown, key: string | number) {
  const value = Object.hasOwn(Object(holder), key) ? (holder as Plain)[key] : undefined;
  if (typeof value !== 'object' || value === null) throw new Error('The changed record is missing');
  return value;
}
