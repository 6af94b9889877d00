import type { PushMessages } from '../../src/platform/pushMessages.types';

export const phonePush = { isRegistered: false };

export const pushMessages: PushMessages = {
  register: async () => void (phonePush.isRegistered = true),
  unregister: async () => void (phonePush.isRegistered = false),
};
