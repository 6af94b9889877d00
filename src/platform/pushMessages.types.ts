/** Messages that the marketing service sends to this phone. */
export interface PushMessages {
  register: () => Promise<void>;
  unregister: () => Promise<void>;
}
