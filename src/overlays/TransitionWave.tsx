import { Platform, StyleSheet, View } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { theme } from '@/theme/theme';

/** The moving waves at the upper edge of the full-screen panel. */
export function TransitionWave() {
  const isStill = useReducedMotion();
  return (
    <View style={styles.band} aria-hidden pointerEvents="none">
      {waves.map(({ color, top, duration }) => (
        <Animated.View
          key={color}
          style={[styles.wave, { top }, !isStill && [movements.flowing, { animationDuration: duration }]]}
        >
          <Svg width="100%" height={height} viewBox="0 0 800 240" preserveAspectRatio="none">
            <Path d={twoLengths} fill={color} />
          </Svg>
        </Animated.View>
      ))}
    </View>
  );
}

const height = 240;

/**
 * The wave, drawn twice side by side. When the first half has moved out of sight, the picture looks as it did at the
 * start, so the movement can begin again unnoticed.
 */
const twoLengths =
  'M0 26C70 0 130 0 200 26S330 52 400 26 530 0 600 26 730 52 800 26V214C730 240 670 240 600 214S470 188 400 214 270 240 200 214 70 188 0 214z';

const waves = [
  { color: theme.colors.primary10, top: 44, duration: 7000 },
  { color: theme.colors.activePrimary, top: 20, duration: 5600 },
  { color: theme.colors.primary75, top: 0, duration: 4200 },
];

const movements = css.create({
  flowing: {
    animationName: {
      from: { transform: [{ translateX: '0%' }] },
      to: { transform: [{ translateX: '-50%' }] },
    },
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  },
});

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: Platform.OS === 'android' ? -65 : -50,
    left: 0,
    right: 0,
    height: 300,
    overflow: 'hidden',
  },
  wave: { position: 'absolute', left: 0, width: '200%' },
});
