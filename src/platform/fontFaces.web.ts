import { Asset } from 'expo-asset';

let loading: Promise<unknown> | undefined;

/** Where each font's file lies, by the font's name. A picture to share has to contain the fonts of its texts. */
export const fontAddresses = new Map<string, string>();

/**
 * The browser itself says when these fonts have loaded. Expo's own function would draw a text again and again, and
 * measure whether it has changed.
 */
export function loadFontFaces(files: Record<string, number>): Promise<unknown> {
  loading ??= Promise.all(Object.entries(files).map(loadFace));
  return loading;
}

async function loadFace([family, file]: [string, number]) {
  const address = Asset.fromModule(file).uri;
  fontAddresses.set(family, address);
  const face = new FontFace(family, `url("${address}")`);
  document.fonts.add(await face.load());
}
