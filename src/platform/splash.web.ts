import type { Splash } from './splash.types';

/** A browser shows the empty page. */
export const splash: Splash = { hide: () => {} };
