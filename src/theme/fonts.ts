import { loadFontFaces } from '@/platform/fontFaces';
import { fontFiles } from './fontFiles';

/**
 * Loads the app's fonts before the first screen is shown, so that no text jumps from one font to another. Never fails:
 * if they can't be loaded, texts are shown in the system's font. Returns whether they were loaded.
 */
export const loadFonts = (): Promise<boolean> =>
  loadFontFaces(fontFiles).then(
    () => true,
    () => false,
  );
