import { inbox } from '@/platform/inbox';
import type { InboxMessage } from '@/records/knowledge';

/**
 * The service can only show the message objects that it has made itself. After a restart, the store has copies of them,
 * so the message is looked up by its id.
 */
export async function openMessage({ id }: InboxMessage) {
  try {
    const item = (await inbox?.inAppGetInboxItems())?.find((one) => one.id === id);
    if (item) inbox?.inAppPresentInboxMessage(item);
  } catch {}
}
