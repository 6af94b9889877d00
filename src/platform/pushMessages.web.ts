import type { PushMessages } from './pushMessages.types';

/** The service sends to phones alone. */
export const pushMessages: PushMessages = { register: async () => {}, unregister: async () => {} };
