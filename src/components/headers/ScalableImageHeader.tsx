import { LinearGradient } from 'expo-linear-gradient';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { RemoteImage } from '@/components/media/RemoteImage';
import { RemoteImageTypes } from '@/constants/remoteImages';
import { theme } from '@/theme/theme';
import { addAlpha } from '@/utils/colors';
import type { TarvoPhoto } from '@/utils/getTarvoPhoto';
import { SCALABLE_IMAGE_HEADER_HEIGHT } from './heights';

interface ScalableImageHeaderProps {
  photo?: TarvoPhoto | null;
  /** Drawn beneath the photo, or in its place. */
  CustomImageComponent?: ReactNode;
  /** Darkens the picture, for the light controls over it. */
  withGradient?: boolean;
  imageOverlay?: ReactNode;
  scrollValue: SharedValue<number>;
  /** Below the picture. */
  children?: ReactNode;
}

/** A picture on top of a screen's content: it grows when it is pulled down and fades as it scrolls away. */
export const ScalableImageHeader = memo(function ScalableImageHeader({
  photo,
  CustomImageComponent,
  withGradient = true,
  imageOverlay,
  scrollValue,
  children,
}: ScalableImageHeaderProps) {
  const frame = useAnimatedStyle(() => ({
    transform: [{ translateY: clamped(scrollValue.value, [-1000, -280, -140], [-800, -140, 0]) }],
  }));
  const picture = useAnimatedStyle(() => ({
    opacity: clamped(scrollValue.value, [0, SCALABLE_IMAGE_HEADER_HEIGHT], [1, 0]),
    transform: [
      { translateY: clamped(scrollValue.value, [-140, -90, 0, 200], [-52, -40, 0, 100]) },
      { scale: clamped(scrollValue.value, [-140, 0], [1.6, 1]) },
    ],
  }));

  return (
    <Animated.View style={[styles.frame, frame]}>
      <View style={styles.place}>
        <View style={styles.window}>
          <Animated.View style={[styles.picture, picture]}>
            {CustomImageComponent}
            {(photo || !CustomImageComponent) && (
              <RemoteImage source={photo} type={RemoteImageTypes.BANNER} style={StyleSheet.absoluteFill} />
            )}
            {withGradient && <LinearGradient colors={shade} style={styles.gradient} />}
            {imageOverlay}
          </Animated.View>
        </View>
      </View>
      {children}
    </Animated.View>
  );
});

function clamped(value: number, from: number[], to: number[]) {
  'worklet';
  return interpolate(value, from, to, Extrapolation.CLAMP);
}

const shade = [theme.colors.grey100, addAlpha(theme.colors.grey100, 0)] as const;

const styles = StyleSheet.create({
  frame: { backgroundColor: theme.colors.background },
  place: { height: SCALABLE_IMAGE_HEADER_HEIGHT },
  /** When the picture grows, it may reach further up, but never over the content below it. */
  window: {
    ...StyleSheet.absoluteFill,
    top: -SCALABLE_IMAGE_HEADER_HEIGHT,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  picture: { width: '100%', height: SCALABLE_IMAGE_HEADER_HEIGHT },
  gradient: { ...StyleSheet.absoluteFill, opacity: 0.5, pointerEvents: 'none' },
});
