import type { SecureStorage } from '../../src/platform/secureStorage.types';

export const phoneSafe = new Map<string, string>();

export const secureStorage: SecureStorage = {
  read: async (key) => phoneSafe.get(key) ?? null,
  write: async (key, text) => void phoneSafe.set(key, text),
};
