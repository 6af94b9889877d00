import { ChatMessageTypes } from '@/constants/knowledge';
import type { ChatMessage } from '@/records/knowledge';
import { readField } from '@/utils/readField';

/** Whether a message from the server has a form that the app understands. */
export function isChatMessage(message: unknown): message is ChatMessage {
  const type = readField(message, 'type');
  if (type === ChatMessageTypes.CONTENT) return typeof readField(message, 'data') === 'string';
  if (type === ChatMessageTypes.SYNC) return Array.isArray(readField(message, 'messages'));
  return typeof type === 'string';
}
