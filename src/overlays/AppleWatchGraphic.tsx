import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { AppleWatchFrontGraphic, AppleWatchSideGraphic, Picture } from '@/components/images';
import { screenHeight, width } from '@/theme/screen';

interface AppleWatchGraphicProps {
  /** How far the picture still is from its place, in points: from half a screen on, the watches move into theirs. */
  anim: SharedValue<number>;
}

/** Two watches that draw apart while the front one turns to face the viewer. */
export function AppleWatchGraphic({ anim }: AppleWatchGraphicProps) {
  const side = useAnimatedStyle(() => ({
    transform: [{ translateX: -0.08 * width * arrival(anim.value) }],
  }));
  const front = useAnimatedStyle(() => ({
    transform: [
      { perspective: 800 },
      { translateX: 0.1 * width * arrival(anim.value) },
      { rotateY: `${60 * (1 - arrival(anim.value))}deg` },
    ],
  }));
  return (
    <View style={styles.box}>
      <Animated.View style={[styles.watch, side]}>
        <Picture image={AppleWatchSideGraphic} style={styles.picture} />
      </Animated.View>
      <Animated.View style={[styles.watch, styles.front, front]}>
        <Picture image={AppleWatchFrontGraphic} style={styles.picture} />
      </Animated.View>
    </View>
  );
}

/** 0 half a screen away, 1 in place, and on in both directions. */
function arrival(distance: number) {
  'worklet';
  return 1 - distance / (screenHeight / 2);
}

const styles = StyleSheet.create({
  /** Gives way on a low screen. */
  box: {
    height: 187,
    minHeight: 96,
    flexShrink: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 24,
  },
  watch: { position: 'absolute', height: '100%' },
  front: { zIndex: 50 },
  picture: { height: '100%' },
});
