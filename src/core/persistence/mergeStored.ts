import { isRecord, type Plain } from './changes';

/**
 * Puts the stored values in the place of a slice's initial ones. Records are merged instead, so that a key which is new
 * in this version of the app keeps its initial value.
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

/**
 * Whether a stored state can belong to this slice: it can't if it has a list where the slice has a text, for example.
 */
export const fits = (current: object, stored: Plain) =>
  Object.entries(current).every(([field, held]) => {
    const value = stored[field];
    // `NaN` is stored as null. That is no reason to throw away the rest of the state.
    const isMissing = value === undefined || (value === null && typeof held !== 'object');
    return held == null || isMissing || kindOf(held) === kindOf(value);
  });
