import { createRandomId } from '@/platform/randomId';
import { storage } from '@/platform/storage';

const entry = 'anonymousId';

let reading: Promise<string> | undefined;

/**
 * A random id for somebody without an account. It is made once, stays until the app is removed, and says nothing about
 * the phone.
 */
export function getAnonymousId() {
  reading ??= readOrCreate().catch((error: unknown) => {
    reading = undefined;
    throw error;
  });
  return reading;
}

async function readOrCreate() {
  const [row] = await storage.read(entry);
  if (row) return row.text;
  const id = createRandomId();
  await storage.write({ put: [{ entry, number: 0, text: id }], remove: [] });
  return id;
}
