/** A phone holds the whole app. */
export function loadAhead(_find: () => (() => Promise<unknown>)[]) {}
