import { memo, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  Extrapolation,
  interpolate,
  ReduceMotion,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { theme } from '@/theme/theme';

interface FetchLoaderProps {
  showing?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A thin bar that runs to and fro across its parent. While it is hidden, its place stays empty. */
export const FetchLoader = memo(function FetchLoader({ showing = true, style }: FetchLoaderProps) {
  return (
    <View aria-hidden style={[styles.track, style]}>
      {showing && <Bar />}
    </View>
  );
});

function Bar() {
  const isStill = useReducedMotion();
  /** From -1, beyond the left edge, to 1, beyond the right one. */
  const place = useSharedValue(-1);

  useEffect(() => {
    const run = withTiming(1, { duration: 1000, easing: Easing.ease, reduceMotion: ReduceMotion.Never });
    place.value = withRepeat(run, -1, true, undefined, ReduceMotion.Never);
  }, [place]);

  const movement = useAnimatedStyle(() => {
    // On phones that are set to reduce motion, the whole bar fades in and out instead.
    if (isStill) return { opacity: interpolate(place.value, [-1, 1], [0.3, 1]) };
    const shift = interpolate(place.value, [-1, -0.85, 0, 0.85, 1], [-0.55, -0.5, 0, 0.5, 0.55]);
    const scaleX = interpolate(place.value, [-0.8, 0, 0.8], [0.05, 0.8, 0.05], Extrapolation.CLAMP);
    return { transform: [{ translateX: `${shift * 100}%` }, { scaleX }] };
  });

  return <Animated.View style={[styles.bar, movement]} />;
}

const styles = StyleSheet.create({
  track: { height: 4, overflow: 'hidden' },
  bar: { height: 4, backgroundColor: theme.colors.primary75 },
});
