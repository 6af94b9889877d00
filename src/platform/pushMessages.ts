import { requireOptionalNativeModule } from 'expo';
import type { PushMessages } from './pushMessages.types';

interface PushModule {
  /** Gets the phone's address for messages and hands it to the service. */
  requestPushToken: () => Promise<unknown>;
  unregisterPushToken: () => Promise<unknown>;
}

const module = requireOptionalNativeModule<PushModule>('Optimove');

export const pushMessages: PushMessages = {
  async register() {
    await module?.requestPushToken();
  },
  async unregister() {
    await module?.unregisterPushToken();
  },
};
