import type { WebPageMemory } from './webPageMemory.types';

/**
 * Pages run in a sandbox, where they can't store anything. Only the browser itself can delete the cookies of their
 * servers.
 */
export const webPageMemory: WebPageMemory = { clear: () => {} };
