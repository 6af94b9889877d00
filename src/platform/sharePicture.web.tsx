import { type RefObject, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Svg } from 'react-native-svg';
import { fontAddresses } from './fontFaces';
import { PICTURE_SIDE, type PictureToShare as Picture } from './sharePicture.types';

export { PICTURE_SIDE, type PictureToShareHandle } from './sharePicture.types';

export const PictureToShare: Picture = ({ ref, children }) => {
  const frame = useRef<View>(null);
  const sharing = useRef<Promise<void>>(undefined);
  useImperativeHandle(ref, () => ({
    share() {
      sharing.current ??= sharePicture(frame).finally(() => {
        sharing.current = undefined;
      });
      return sharing.current;
    },
  }));

  return (
    <View ref={frame} aria-hidden style={styles.frame}>
      <Svg width={PICTURE_SIDE} height={PICTURE_SIDE} viewBox={`0 0 ${PICTURE_SIDE} ${PICTURE_SIDE}`}>
        {children}
      </Svg>
    </View>
  );
};

async function sharePicture(frame: RefObject<unknown>) {
  const drawing = frame.current instanceof Element && frame.current.querySelector('svg');
  if (!drawing) throw new Error('No picture');
  const file = new File([await draw(drawing)], 'Tarvo.png', { type: 'image/png' });
  if (!frame.current) throw new Error('Its screen was left');
  const content = { files: [file] };
  try {
    if (navigator.canShare?.(content)) return await navigator.share(content);
  } catch (error) {
    if (error instanceof Error && error.name === 'AbortError') return;
    // Some browsers say that they can share a picture, and then refuse it.
  }
  download(file);
}

function download(file: File) {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  // The browser reads the file after this function has ended.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}

async function draw(drawing: SVGElement): Promise<Blob> {
  const fonts = (await readFonts(drawing)).join('');
  const text = new XMLSerializer().serializeToString(drawing).replace('>', () => `><style>${fonts}</style>`);
  const image = new Image();
  image.src = `data:image/svg+xml,${encodeURIComponent(text)}`;
  await image.decode();

  const canvas = document.createElement('canvas');
  canvas.width = PICTURE_SIDE;
  canvas.height = PICTURE_SIDE;
  canvas.getContext('2d')?.drawImage(image, 0, 0, PICTURE_SIDE, PICTURE_SIDE);
  return new Promise((resolve, reject) =>
    canvas.toBlob((picture) => (picture ? resolve(picture) : reject(new Error('No picture')))),
  );
}

/**
 * Turned into an image, a drawing can't use the page's fonts any more. So the fonts of its texts are written into it.
 */
function readFonts(drawing: SVGElement): Promise<string[]> {
  const families = new Set(
    [...drawing.querySelectorAll('text')].map((text) =>
      getComputedStyle(text).fontFamily.replace(/"|,.*/g, ''),
    ),
  );
  // A word in another typeface is better than no picture.
  return Promise.all([...families].map((family) => embed(family).catch(() => '')));
}

async function embed(family: string): Promise<string> {
  const address = fontAddresses.get(family);
  if (!address) return '';
  const font = await (await fetch(address)).blob();
  return `@font-face{font-family:"${family}";src:url("${await toDataAddress(font)}")}`;
}

const toDataAddress = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });

const styles = StyleSheet.create({
  frame: { position: 'absolute', width: 0, height: 0, overflow: 'hidden' },
});
