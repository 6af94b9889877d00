import { isGrownFrom } from '@/utils/growingList';

export type Plain = Record<string, unknown>;
type Path = (string | number)[];

/**
 * One difference between two states, short because thousands of them are stored during a run: a value gone,
 * a value set, or, in a list, so many items from an index on replaced by others.
 */
export type Change = [Path] | [Path, unknown] | [Path, number, number, unknown[]];

/** More changed items than this are replaced whole instead of being looked into. */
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
  // The paths to two of its values are longer than such a record.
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

/** Does a change to a state read from storage, in place. Throws when the state is not one it was made for. */
export function applyChange(state: Plain, [path, value, replaced, items]: Change) {
  const last = path.at(-1);
  if (last === undefined || last === '__proto__') throw new Error('A change without a place');
  let holder: unknown = state;
  for (const key of path.slice(0, -1)) holder = inside(holder, key);
  if (items) {
    const list = inside(holder, last);
    if (!Array.isArray(list)) throw new Error('A list was expected');
    // Item by item: a call takes only so many arguments, and a path may have more points.
    const after = list.splice(Number(value)).slice(Number(replaced));
    for (const item of items) list.push(item);
    for (const item of after) list.push(item);
  } else if (value === undefined) {
    delete (holder as Plain)[last];
  } else {
    (holder as Plain)[last] = value;
  }
}

/** Own keys only: a foreign row could reach into what all records have in common. */
function inside(holder: unknown, key: string | number) {
  const value = Object.hasOwn(Object(holder), key) ? (holder as Plain)[key] : undefined;
  if (typeof value !== 'object' || value === null) throw new Error('The changed record is missing');
  return value;
}
