import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { SecureStorage } from './secureStorage.types';

export const secureStorage: SecureStorage = {
  read: (key) => getItemAsync(key),
  // A token is renewed in a locked pocket; by default the safe only opens while the phone is unlocked.
  // It isn't copied to a new phone: each of two phones with the same token would sign the other out.
  write: (key, text) => setItemAsync(key, text, { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }),
};
