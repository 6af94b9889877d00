import type { ChatMessageTypes, ChatSenderTypes } from '@/constants/knowledge';
import type { TarvoPhoto } from '@/utils/getTarvoPhoto';

export type { InboxMessage } from '@/platform/inbox.types';

export interface ArticlePreview {
  id: number;
  category_id: number;
  title: string;
  excerpt?: string;
  photo?: TarvoPhoto;
  photo_webp?: TarvoPhoto;
  thumbnail?: TarvoPhoto;
  is_read: boolean;
}

export interface ArticleDetail extends ArticlePreview {
  /** HTML. */
  content: string;
}

export interface KnowledgeCategory {
  id: number;
  /** A key of the "knowledge" texts. */
  name: string;
  slug: string;
  photo?: TarvoPhoto;
  color?: string;
  sort_index: number;
  articles: ArticlePreview[];
}

/** A message from the coach's server, or a line of the conversation on the screen. */
export interface ChatMessage {
  type: ChatMessageTypes;
  /** The text of a content message. */
  data?: string;
  /** The earlier messages, in a sync message. */
  messages?: ChatMessage[];
  /** Who wrote an earlier message. If missing, the coach. */
  sender?: ChatSenderTypes;
  id?: string;
}

/** What the app sends to the coach's server when it connects. */
export interface ChatSocketAuth {
  token: string;
  /** True if the conversation is only beginning. Then the coach speaks first. */
  initiate: boolean;
}
