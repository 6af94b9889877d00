/**
 * One field of a value that may be anything: a caught error, which can be a mere text, or what came from outside.
 * What can have no fields has none.
 */
export const readField = (value: unknown, field: string): unknown => Object(value)[field];
