/**
 * The server writes null where it has nothing to say, and the app's records leave such a field out. The body's own
 * fields keep theirs, as lists keep their places: there it can be an answer.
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
