import type { PhotoSource } from './ui';

export interface ArticlePreview {
  id: number;
  category_id: number;
  title: string;
  excerpt?: string;
  photo?: PhotoSource;
  photo_webp?: PhotoSource;
  thumbnail?: PhotoSource;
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
  photo?: PhotoSource;
  color?: string;
  sort_index: number;
  articles: ArticlePreview[];
}

/** An item of the marketing service's inbox; further fields are kept as they come. */
export interface InboxMessage {
  id: number | string;
  title: string;
  imageUrl?: string | null;
  sentAt: string;
  isRead?: boolean;
  [field: string]: unknown;
}
