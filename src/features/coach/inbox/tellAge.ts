import { formatDistanceToNow, isValid } from 'date-fns';
import type { InboxMessage } from '@/records/knowledge';

/** "3 days ago", or nothing when nobody knows. The service writes in English, and so does this. */
export function tellAge(sentAt: InboxMessage['sentAt']) {
  const date = new Date(sentAt ?? Number.NaN);
  return isValid(date) ? formatDistanceToNow(date, { addSuffix: true }) : undefined;
}
