import { loadFontFaces } from '@/platform/fontFaces';
import { withTimeLimit } from '@/platform/withTimeLimit';
import { fontFiles } from './fontFiles';

/** Milliseconds. On a slow line, the first screen doesn't wait longer than this. */
const longestWait = 3000;

/**
 * Loads the app's fonts before the first screen is shown, so that no text jumps from one font to another. Never fails:
 * until they have come, texts are shown in the system's font.
 */
export const loadFonts = () => withTimeLimit(loadFontFaces(fontFiles), longestWait).catch(() => {});
