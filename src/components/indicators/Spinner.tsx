import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { theme } from '@/theme/theme';

export const SpinnerTypes = { WHITE: 0, PRIMARY: 1, BLACK: 2 } as const;
export type SpinnerTypes = (typeof SpinnerTypes)[keyof typeof SpinnerTypes];

/** Points. Any other number serves as well. */
export const SpinnerSizes = { X16: 16, X24: 24, X32: 32 } as const;
export type SpinnerSizes = (typeof SpinnerSizes)[keyof typeof SpinnerSizes];

interface SpinnerProps {
  type?: SpinnerTypes;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** Hidden from screen readers: the control in which it turns says that it is busy. */
export const Spinner = memo(function Spinner({
  type = SpinnerTypes.PRIMARY,
  size = SpinnerSizes.X24,
  style,
}: SpinnerProps) {
  const movement = useReducedMotion() ? movements.breathing : movements.turning;
  const color = colors[type];
  return (
    <Animated.View aria-hidden style={[{ width: size, height: size }, movement, style]}>
      <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
        <Circle cx={12} cy={12} r={9} stroke={color} strokeWidth={2.5} strokeOpacity={0.25} />
        <Circle
          cx={12}
          cy={12}
          r={9}
          stroke={color}
          strokeWidth={2.5}
          strokeLinecap="round"
          strokeDasharray="16 60"
        />
      </Svg>
    </Animated.View>
  );
});

const colors = {
  [SpinnerTypes.WHITE]: theme.colors.grey0,
  [SpinnerTypes.PRIMARY]: theme.colors.primary75,
  [SpinnerTypes.BLACK]: theme.colors.grey100,
};

const movements = css.create({
  turning: {
    animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
    animationDuration: 800,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  },
  /** On phones that are set to reduce motion, the spinner fades in and out instead of turning. */
  breathing: {
    animationName: { from: { opacity: 1 }, to: { opacity: 0.3 } },
    animationDuration: 900,
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  },
});
