/**
 * Reads a field of a value that may be anything, such as a caught error. Undefined if the value can't have fields, like
 * null.
 */
export const readField = (value: unknown, field: string): unknown => Object(value)[field];
