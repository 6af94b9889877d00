import { cacheDirectory, writeAsStringAsync } from 'expo-file-system/legacy';
import { shareAsync } from 'expo-sharing';
import { type RefObject, useImperativeHandle, useRef } from 'react';
import { PixelRatio, Platform, StyleSheet, View } from 'react-native';
import { Svg } from 'react-native-svg';
import { createRandomId } from './randomId';
import { sharedPictures } from './sharedPictures';
import { PICTURE_SIDE, type PictureToShare as Picture } from './sharePicture.types';
import { withTimeLimit } from './withTimeLimit';

export { PICTURE_SIDE, type PictureToShareHandle } from './sharePicture.types';

/**
 * The picture has to have 1080 pixels. iOS saves a drawing at the size it has on the screen, Android at the size we ask
 * for.
 */
const sideInPoints = PICTURE_SIDE / PixelRatio.get();
const drawnSide = Platform.OS === 'ios' ? sideInPoints : PICTURE_SIDE;

export const PictureToShare: Picture = ({ ref, children }) => {
  const drawing = useRef<Svg>(null);
  const sharing = useRef<Promise<void>>(undefined);
  useImperativeHandle(ref, () => ({
    share() {
      sharing.current ??= sharePicture(drawing).finally(() => {
        sharing.current = undefined;
      });
      return sharing.current;
    },
  }));

  return (
    <View aria-hidden style={styles.keyhole}>
      <Svg
        ref={drawing}
        width={sideInPoints}
        height={sideInPoints}
        viewBox={`0 0 ${PICTURE_SIDE} ${PICTURE_SIDE}`}
      >
        {children}
      </Svg>
    </View>
  );
};

async function sharePicture(drawing: RefObject<Svg | null>) {
  if (!drawing.current) throw new Error('No picture');
  const pixels = await readPixels(drawing.current);
  // The app that gets a picture can read it long after the person is done. So it only goes when the next one comes.
  await sharedPictures.clear();
  if (!drawing.current) throw new Error('Its screen was left');
  const file = `${cacheDirectory}${createRandomId()}.png`;
  await writeAsStringAsync(file, pixels, { encoding: 'base64' });
  await shareAsync(file, { mimeType: 'image/*', UTI: 'public.png' });
}

/** On Android the call only ends once the drawing has been on the screen. */
const readPixels = (drawing: Svg) =>
  withTimeLimit(
    new Promise<string>((resolve, reject) => {
      const size = { width: drawnSide, height: drawnSide };
      drawing.toDataURL((pixels) => (pixels ? resolve(pixels) : reject(new Error('No picture'))), size);
    }),
  );

const styles = StyleSheet.create({
  // Almost invisible, but not hidden: Android draws nothing that is hidden.
  keyhole: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0.01 },
});
