import type { WatchLink } from './watchLink.types';

export const watchLink: WatchLink | null = null;
