import type { Inbox, InboxMessage } from '../../src/platform/inbox.types';

let handler = () => {};

export const phoneInbox = {
  items: [] as InboxMessage[],
  /** The messages that were opened: the very same objects, not copies. */
  presented: [] as InboxMessage[],
  /** Every read waits for this promise. */
  whenReady: Promise.resolve(),
  reads: 0,
  change(items: InboxMessage[]) {
    phoneInbox.items = items;
    handler();
  },
};

export const inbox: Inbox | null = {
  setOnInboxUpdateHandler(newHandler) {
    handler = newHandler;
  },
  async inAppGetInboxItems() {
    phoneInbox.reads++;
    const { items } = phoneInbox;
    await phoneInbox.whenReady;
    return items;
  },
  inAppPresentInboxMessage: (item) => void phoneInbox.presented.push(item),
};
