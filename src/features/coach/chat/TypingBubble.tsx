import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { theme } from '@/theme/theme';

/** Shows that somebody is writing: three dots, over which a light travels to and fro. */
export const TypingBubble = () => (
  <View aria-hidden style={styles.bubble}>
    <Animated.View style={[dots.all, dots.first]} />
    <Animated.View style={[dots.all, dots.second]} />
    <Animated.View style={[dots.all, dots.third]} />
  </View>
);

/** The light takes half a second from one dot to the next. */
const travel = {
  animationDuration: 1000,
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as const;
const dim = { opacity: 0.8 };
const bright = { opacity: 1 };

const dots = css.create({
  all: { width: 7, height: 7, borderRadius: 4, backgroundColor: theme.colors.grey10, ...travel },
  first: { animationName: { from: bright, '50%': dim, to: dim } },
  second: { animationName: { from: dim, '50%': bright, to: dim } },
  third: { animationName: { from: dim, '50%': dim, to: bright } },
});

const styles = StyleSheet.create({
  bubble: {
    flexDirection: 'row',
    gap: 4,
    padding: 16,
    borderRadius: 24,
    backgroundColor: theme.colors.foreground,
  },
});
