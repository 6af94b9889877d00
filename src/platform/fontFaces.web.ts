import { Asset } from 'expo-asset';

let loading: Promise<unknown> | undefined;

/** By family: where the files lie. What is drawn outside the page has to bring its fonts along. */
export const fontAddresses = new Map<string, string>();

/** The browser tells by itself when a font is there: nothing has to be drawn and measured to find out. */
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
