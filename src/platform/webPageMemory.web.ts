import type { WebPageMemory } from './webPageMemory.types';

/** Locked in, a page keeps nothing. The cookies of the servers that it talks to are the browser's own matter. */
export const webPageMemory: WebPageMemory = { clear: () => {} };
