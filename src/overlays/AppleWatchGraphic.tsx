import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { AppleWatchFrontGraphic, AppleWatchSideGraphic, Picture } from '@/components/images';
import { screenHeight, width } from '@/theme/screen';

interface AppleWatchGraphicProps {
  /** How many points the picture is still below its place. */
  anim: SharedValue<number>;
}

/** Two watches that move apart while the picture rises to its place. The front one turns to face the viewer. */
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

/** 0 when the picture is half a screen below its place, and 1 when it is there. Below 0 while it is further away. */
function arrival(distance: number) {
  'worklet';
  return 1 - distance / (screenHeight / 2);
}

const styles = StyleSheet.create({
  /** Shrinks if the screen is low. */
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
