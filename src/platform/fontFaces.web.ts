import { Asset } from 'expo-asset';

let loading: Promise<unknown> | undefined;

/** The browser tells by itself when a font is there: nothing has to be drawn and measured to find out. */
export function loadFontFaces(files: Record<string, number>): Promise<unknown> {
  loading ??= Promise.all(Object.entries(files).map(loadFace));
  return loading;
}

async function loadFace([family, file]: [string, number]) {
  const face = new FontFace(family, `url("${Asset.fromModule(file).uri}")`);
  document.fonts.add(await face.load());
}
