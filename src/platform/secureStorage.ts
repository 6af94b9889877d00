import { AFTER_FIRST_UNLOCK, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { SecureStorage } from './secureStorage.types';

export const secureStorage: SecureStorage = {
  read: (key) => getItemAsync(key),
  // A token is renewed in a locked pocket; by default the safe only opens while the phone is unlocked.
  write: (key, text) => setItemAsync(key, text, { keychainAccessible: AFTER_FIRST_UNLOCK }),
};
