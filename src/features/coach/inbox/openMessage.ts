import { inbox } from '@/platform/inbox';
import type { InboxMessage } from '@/records/knowledge';

/** The service shows its own items alone, and what lies in the store is a copy after a restart. */
export async function openMessage({ id }: InboxMessage) {
  try {
    const item = (await inbox?.inAppGetInboxItems())?.find((one) => one.id === id);
    if (item) inbox?.inAppPresentInboxMessage(item);
  } catch {}
}
