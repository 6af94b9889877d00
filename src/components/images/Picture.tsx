import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';
import { type ImageName, imageCatalogue } from './imageCatalogue';
import { useDrawing } from './useDrawing';

type PictureProps = {
  image: ImageName;
  /** Give a width or a height: the other follows the picture. */
  style?: StyleProp<ViewStyle>;
  /** `cover` fills the given box and crops what stands over. */
  fit?: 'contain' | 'cover';
  /** What the picture tells. Without a label it is decoration, which screen readers pass over. */
  label?: string;
  testID?: string;
};

/** One of the app's own pictures. Its place is kept from the start; the drawing is loaded when first shown. */
export function Picture({ image, style, fit = 'contain', label, testID }: PictureProps) {
  const { width, height } = imageCatalogue[image];
  const Drawing = useDrawing(image);
  return (
    <View
      style={[{ overflow: 'hidden' }, fit === 'contain' && { aspectRatio: width / height }, style]}
      testID={testID}
      accessibilityIgnoresInvertColors
      {...(label ? { accessible: true, role: 'img', 'aria-label': label } : { 'aria-hidden': true })}
    >
      {Drawing && (
        <Svg
          aria-hidden
          width="100%"
          height="100%"
          viewBox={`0 0 ${width} ${height}`}
          preserveAspectRatio={fit === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet'}
        >
          <Drawing />
        </Svg>
      )}
    </View>
  );
}
