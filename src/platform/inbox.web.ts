import type { Inbox } from './inbox.types';

/** The service has none for browsers. */
export const inbox: Inbox | null = null;
