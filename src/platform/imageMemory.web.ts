import type { ImageMemory } from './imageMemory.types';

/** A browser sees to it by itself. */
export const imageMemory: ImageMemory = { clear: async () => {} };
