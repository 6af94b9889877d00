import { formatDistanceToNow, isValid } from 'date-fns';
import type { InboxMessage } from '@/records/knowledge';

/** "3 days ago", for example, or undefined if the date isn't known. In English, like the messages of the service. */
export function tellAge(sentAt: InboxMessage['sentAt']) {
  const date = new Date(sentAt ?? Number.NaN);
  return isValid(date) ? formatDistanceToNow(date, { addSuffix: true }) : undefined;
}
