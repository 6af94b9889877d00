/**
 * Removes fields that are null, since the app's records leave out what is unknown. The body's own fields stay: for
 * example, `status: null` says that nobody has asked for a meal plan. The items of a list stay as well, so that the
 * others keep their places.
 */
export function dropNulls(body: unknown) {
  if (isObject(body)) Object.values(body).forEach(clean);
}

function clean(value: unknown) {
  if (!isObject(value)) return;
  for (const [field, inner] of Object.entries(value)) {
    if (inner === null && !Array.isArray(value)) Reflect.deleteProperty(value, field);
    else clean(inner);
  }
}

const isObject = (value: unknown) => typeof value === 'object' && value !== null;
