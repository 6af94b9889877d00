import { isRecord, type Plain } from './changes';

/**
 * Lays what was stored over a slice's state, two levels deep: a record is completed, so that a key added by a
 * newer version keeps its initial value; lists and plain values come back as they were.
 */
export function mergeStored<State extends object>(current: State, stored: Plain): State {
  const fields = Object.entries(stored).map(([field, value]) => {
    const held = (current as Plain)[field];
    return [field, isRecord(held) && isRecord(value) ? { ...held, ...value } : value];
  });
  return { ...current, ...Object.fromEntries(fields) };
}

function kindOf(value: unknown) {
  if (value === null) return 'nothing';
  return Array.isArray(value) ? 'list' : typeof value;
}

/** Whether a stored state can be one of this slice's: no list stands where the slice has a text, and so on. */
export const fits = (current: object, stored: Plain) =>
  Object.entries(current).every(([field, held]) => {
    const value = stored[field];
    // A number that went wrong is stored as null: that costs itself alone.
    const isMissing = value === undefined || (value === null && typeof held !== 'object');
    return held == null || isMissing || kindOf(held) === kindOf(value);
  });
