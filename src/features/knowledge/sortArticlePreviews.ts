import type { ArticlePreview } from '@/records/knowledge';

/** What was read comes first, as a short look back, and then what is still to be read. */
export const sortArticlePreviews = (articles: readonly ArticlePreview[] = []) => [
  ...articles.filter(({ is_read }) => is_read === true),
  ...articles.filter(({ is_read }) => is_read !== true),
];
