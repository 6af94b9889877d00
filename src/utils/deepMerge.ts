/**
 * Merges a patch into the target, in place: records key by key and lists element by element, at every depth. An
 * undefined value leaves the target's value; null replaces it. The target gets copies of the patch's records, because a
 * reducer's payload is frozen, and a later merge has to be able to change them.
 */
export function deepMerge<Target extends object>(target: Target, patch: unknown): Target {
  for (const [key, value] of Object.entries(Object(patch))) {
    if (value !== undefined) Reflect.set(target, key, mergedValue(target, key, value));
  }
  return target;
}

function mergedValue(target: object, key: string, value: unknown) {
  if (!isContainer(value)) return value;
  const current: unknown = Object.hasOwn(target, key) ? Reflect.get(target, key) : undefined;
  const goesOn = isContainer(current) && Array.isArray(current) === Array.isArray(value);
  return deepMerge(goesOn ? current : Array.isArray(value) ? [] : {}, value);
}

/** Dates, functions and instances of classes are values: they are replaced whole. */
function isContainer(value: unknown): value is object {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null || Array.isArray(value);
}
