import { useEffect } from 'react';
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { theme } from '@/theme/theme';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

const size = 16;
const radius = 7;
const length = 2 * Math.PI * radius;
const line = { cx: size / 2, cy: size / 2, r: radius };

/** A small ring that fills clockwise from the top. Screen readers skip it, since the label of the day says the same. */
export function ProgressRing({ share }: { share: number }) {
  const filled = useSharedValue(share);
  useEffect(() => {
    filled.value = withTiming(share, { duration: 2000 });
  }, [share, filled]);
  const fill = useAnimatedProps(() => ({ strokeDashoffset: length * (1 - filled.value) }));
  return (
    <Svg aria-hidden width={size} height={size} fill="none">
      <Circle {...line} stroke={theme.colors.grey10} strokeWidth={1} />
      <AnimatedCircle
        {...line}
        transform={`rotate(-90 ${size / 2} ${size / 2})`}
        stroke={theme.colors.primary75}
        strokeWidth={2}
        strokeDasharray={`${length} ${length}`}
        animatedProps={fill}
      />
    </Svg>
  );
}
