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

/** What the coach's server sends, and what a conversation is made of. */
export interface ChatMessage {
  type: ChatMessageTypes;
  /** The text of a content message. */
  data?: string;
  /** Earlier ones, of a sync message. */
  messages?: ChatMessage[];
  /** Of an earlier one. Without it, it is the coach's. */
  sender?: ChatSenderTypes;
  id?: string;
  /**
   * The server confirms what it is told and repeats what isn't confirmed. Both sides know by its id what they have
   * already, so that nothing is lost with the connection and nothing comes twice.
   */
  confirms?: boolean;
}

/** What a socket introduces itself with to the coach's server. */
export interface ChatSocketAuth {
  token: string;
  /** The conversation begins: the coach speaks first. */
  initiate: boolean;
}
