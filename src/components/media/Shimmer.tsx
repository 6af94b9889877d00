import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import { theme } from '@/theme/theme';

const { grey5, grey10 } = theme.colors;

/** A light band that sweeps across a grey box. Fills its box. */
export function Shimmer() {
  const isStill = useReducedMotion();
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, { backgroundColor: grey10, overflow: 'hidden' }]}>
      {!isStill && (
        <Animated.View style={sweep.band}>
          <LinearGradient
            style={StyleSheet.absoluteFill}
            colors={[grey10, grey5, grey10]}
            locations={[0.35, 0.5, 0.65]}
            start={{ x: 0, y: 0.5 }}
            end={{ x: 1, y: 0.5 }}
          />
        </Animated.View>
      )}
    </View>
  );
}

const sweep = css.create({
  band: {
    height: '100%',
    width: '140%',
    animationName: {
      from: { transform: [{ translateX: '-100%' }] },
      // The right edge of the box: the band is 1.4 times as wide as the box, and 100 / 1.4 is 71.4.
      to: { transform: [{ translateX: '71.4%' }] },
    },
    animationDuration: 700,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  },
});
