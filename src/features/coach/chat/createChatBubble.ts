import { ChatMessageTypes, type ChatSenderTypes } from '@/constants/knowledge';
import type { ChatMessage } from '@/records/knowledge';

/** One row of the conversation. */
export interface ChatBubbleItem {
  id: string;
  type: ChatMessageTypes;
  sender: ChatSenderTypes;
  /** Somebody else has written what stands before it. */
  isFirstInSequence: boolean;
  /** Absent while somebody is still writing. */
  message?: string;
}

export const createChatBubble = (
  sender: ChatSenderTypes,
  { id, type, data }: ChatMessage & { id: string },
  previousSender: ChatSenderTypes | undefined,
): ChatBubbleItem => ({
  id,
  type,
  sender,
  isFirstInSequence: sender !== previousSender,
  message: type === ChatMessageTypes.CONTENT ? data : undefined,
});
