export type Plain = Record<string, unknown>;
type Path = (string | number)[];

/**
 * One difference between two states, short because thousands of them are stored during a run:
 * a value gone, a value set, or a list that goes on from an index with other items.
 */
export type Change = [Path] | [Path, unknown] | [Path, number, unknown[]];

/** Past this many changed items, a list is written from its first changed item on. */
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

function changesOfRecord(before: Plain, after: Plain, path: Path) {
  const changes: Change[] = [];
  for (const key in after) {
    if (before[key] !== after[key]) changes.push(...changesBetween(before[key], after[key], [...path, key]));
  }
  for (const key in before) {
    if (before[key] !== undefined && !(key in after)) changes.push([[...path, key]]);
  }
  return changes;
}

function changesOfList(before: unknown[], after: unknown[], path: Path): Change[] {
  const changedAt: number[] = [];
  const shared = Math.min(before.length, after.length);
  for (let index = 0; index < shared; index++) {
    if (before[index] === after[index]) continue;
    if (changedAt.length === mostItemsOneByOne || after.length < before.length) {
      const from = changedAt[0] ?? index;
      return [[path, from, after.slice(from)]];
    }
    changedAt.push(index);
  }
  const changes = changedAt.flatMap((index) => changesBetween(before[index], after[index], [...path, index]));
  if (before.length !== after.length) changes.push([path, shared, after.slice(shared)]);
  return changes;
}

/** Does a change to a state read from storage, in place. Throws when the state is not one it was made for. */
export function applyChange(state: Plain, [path, value, items]: Change) {
  const last = path.at(-1);
  if (last === undefined) throw new Error('A change without a place');
  let holder: unknown = state;
  for (const key of path.slice(0, -1)) holder = inside(holder, key);
  if (items) {
    const list = inside(holder, last);
    if (!Array.isArray(list)) throw new Error('A list was expected');
    list.length = Number(value);
    for (const item of items) list.push(item);
  } else if (value === undefined) {
    delete (holder as Plain)[last];
  } else {
    (holder as Plain)[last] = value;
  }
}

function inside(holder: unknown, key: string | number) {
  const value = (holder as Plain | undefined)?.[key];
  if (typeof value !== 'object' || value === null) throw new Error('The changed record is missing');
  return value;
}
