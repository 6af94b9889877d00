import { loadFontFaces } from '@/platform/fontFaces';
import { fontFiles } from './fontFiles';

/**
 * Awaited before the first screen, so that no text jumps from one font to another. It never fails: without
 * its fonts the app is still readable in the system's. Returns whether they are there.
 */
export const loadFonts = (): Promise<boolean> =>
  loadFontFaces(fontFiles).then(
    () => true,
    () => false,
  );
