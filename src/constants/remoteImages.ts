/** What a remote picture shows while it loads and after it failed. */
export const RemoteImageTypes = { THUMBNAIL: 'thumbnail', BANNER: 'banner', NONE: 'none' } as const;
export type RemoteImageTypes = (typeof RemoteImageTypes)[keyof typeof RemoteImageTypes];
