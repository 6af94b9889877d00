export const ArticleRating = {
  Positive: 'positive',
  Negative: 'negative',
} as const;
export type ArticleRating = (typeof ArticleRating)[keyof typeof ArticleRating];

/** Where an article was opened from. */
export const ArticleSources = {
  RESTDAY: 'restDay',
  CATEGORY: 'category',
  TOPREAD: 'topReads',
} as const;
export type ArticleSources = (typeof ArticleSources)[keyof typeof ArticleSources];

export const ChatMessageTypes = {
  ENABLE: 'enable',
  CONTENT: 'content',
  SYNC: 'sync',
  INITIATE: 'initiate',
  TYPING: 'typing',
  SCHEDULED: 'scheduled',
} as const;
export type ChatMessageTypes = (typeof ChatMessageTypes)[keyof typeof ChatMessageTypes];

export const ChatSenderTypes = {
  USER: 'user',
  COACH: 'coach',
} as const;
export type ChatSenderTypes = (typeof ChatSenderTypes)[keyof typeof ChatSenderTypes];
