/** Milliseconds from one moment to a later one; 0 when either is missing or can't be read. */
export const getElapsed = (from: string | undefined, to: string) =>
  Math.max(Date.parse(to) - Date.parse(from ?? ''), 0) || 0;

/** The same in whole seconds. */
export const getElapsedSeconds = (from: string | undefined, to: string) =>
  Math.floor(getElapsed(from, to) / 1000);
