import { ChatMessageTypes, type ChatSenderTypes } from '@/constants/knowledge';
import type { ChatMessage } from '@/records/knowledge';

/** One row of the conversation. */
export interface ChatBubbleItem {
  id: string;
  type: ChatMessageTypes;
  sender: ChatSenderTypes;
  /** True if the message before it is by somebody else. */
  isFirstInSequence: boolean;
  /** Undefined while it is still being written. */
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
