/** Nothing to do: on a phone all files of the app are installed. */
export function loadAhead(_find: () => (() => Promise<unknown>)[]) {}
