import { memo, type ReactNode } from 'react';
import { Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { theme } from '@/theme/theme';

export interface AnimatedHeaderBaseProps {
  /** The vertical offset of the content that scrolls under the header. */
  scrollValue?: SharedValue<number>;
  transparentBackground?: boolean;
  /** How far the content scrolls until the header is opaque. */
  offset?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const { backgroundTransparent, foreground } = theme.colors;
const isAndroid = Platform.OS === 'android';

/** See-through over the top of the content; a raised surface once the content scrolls under it. */
export const AnimatedHeaderBase = memo(function AnimatedHeaderBase({
  scrollValue,
  transparentBackground = false,
  offset = 10,
  style,
  children,
}: AnimatedHeaderBaseProps) {
  const surface = useAnimatedStyle(() => {
    const y = scrollValue?.value ?? 0;
    const rise = interpolate(y, [0, offset], [0, 1], Extrapolation.CLAMP);
    return {
      backgroundColor: transparentBackground
        ? backgroundTransparent
        : interpolateColor(rise, [0, 1], [backgroundTransparent, foreground]),
      ...(isAndroid ? { elevation: transparentBackground ? 0 : rise } : { boxShadow: shadow(0.04 * rise) }),
    };
  });
  return <Animated.View style={[styles.surface, style, surface]}>{children}</Animated.View>;
});

function shadow(opacity: number) {
  'worklet';
  // Rounded, because a tiny number is written as "4e-8", which is no colour.
  return `0px 3px 2px rgba(0, 0, 0, ${opacity.toFixed(3)})`;
}

const styles = StyleSheet.create({
  surface: { zIndex: 2 },
});
