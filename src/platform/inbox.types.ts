/** A message of the marketing service, with whatever else the service has given it. */
export interface InboxMessage {
  id: number | string;
  title: string;
  imageUrl?: string | null;
  sentAt?: string | Date | null;
  isRead?: boolean;
  [field: string]: unknown;
}

/** What the marketing service has for the person who is signed in. */
export interface Inbox {
  /** Called each time anything in it has changed. */
  setOnInboxUpdateHandler: (handler: () => void) => void;
  inAppGetInboxItems: () => Promise<InboxMessage[]>;
  /** Shows the message in the service's own view. It wants the very record that it gave, not a copy. */
  inAppPresentInboxMessage: (item: InboxMessage) => unknown;
}
