import type { PushMessages } from '../../src/platform/pushMessages.types';

export const phonePush = { isRegistered: false };

export const pushMessages: PushMessages = {
  async register() {
    phonePush.isRegistered = true;
  },
  async unregister() {
    phonePush.isRegistered = false;
  },
};
