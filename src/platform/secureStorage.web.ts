import { type DBSchema, openDB } from 'idb';
import type { SecureStorage } from './secureStorage.types';

interface Schema extends DBSchema {
  secrets: { key: string; value: string };
}

const open = () =>
  openDB<Schema>('tarvo-secrets', 1, { upgrade: (database) => void database.createObjectStore('secrets') });

/** A browser has no safe, so the secrets lie in a database of their own, which only this site's pages can read. */
export const secureStorage: SecureStorage = {
  async read(key) {
    const database = await open();
    const text = await database.get('secrets', key);
    database.close();
    return text ?? null;
  },

  async write(key, text) {
    const database = await open();
    const transaction = database.transaction('secrets', 'readwrite');
    const request = transaction.store.put(text, key);
    // As in `storage.web.ts`.
    transaction.commit();
    await Promise.all([request, transaction.done]);
    database.close();
  },
};
