import type { TarvoPhoto } from '@/utils/getTarvoPhoto';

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

/** An item of the marketing service's inbox; further fields are kept as they come. */
export interface InboxMessage {
  id: number | string;
  title: string;
  imageUrl?: string | null;
  sentAt: string;
  isRead?: boolean;
  [field: string]: unknown;
}
