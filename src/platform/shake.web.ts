import type { Shake } from './shake.types';

/** A desktop can't be shaken, and browsers on phones ask before they show a movement. */
export const shake: Shake = { onShake: () => () => {} };
