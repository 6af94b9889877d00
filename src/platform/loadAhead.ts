/** A phone holds the whole app. */
export function loadAhead(_files: readonly (() => Promise<unknown>)[]) {}
