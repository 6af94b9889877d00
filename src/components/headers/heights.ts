import { theme } from '@/theme/theme';

/** Screens keep this room free above content that scrolls under a floating header. */
export const REGULAR_HEADER_HEIGHT = theme.headers.inner + 48;
export const LARGE_HEADER_HEIGHT = theme.headers.inner + 48;
export const SCALABLE_IMAGE_HEADER_HEIGHT = 264;
