import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedProps,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { theme } from '@/theme/theme';

interface ProgressArcProps {
  size: number;
  lineWidth: number;
  /** 1 is complete; more shows the same. */
  progress: number;
  /** If given, the ring grows from this progress to the present one. */
  from?: number;
  /** Leaves a gap at the bottom. */
  isOpen?: boolean;
  /** In its middle. */
  children?: ReactNode;
}

/** A ring that fills clockwise. */
export function ProgressArc({ size, lineWidth, progress, from, isOpen = false, children }: ProgressArcProps) {
  const center = size / 2;
  const radius = (size - lineWidth) / 2;
  const whole = 2 * Math.PI * radius;
  const [start, share] = isOpen ? [220, 280 / 360] : [0, 1];
  const line = {
    cx: center,
    cy: center,
    r: radius,
    transform: `rotate(${start - 90} ${center} ${center})`,
    strokeWidth: lineWidth,
    strokeLinecap: 'round',
  } as const;
  const length = whole * share;
  const filled = Math.min(Math.max(progress, 0), 1);
  return (
    <View style={{ width: size, height: size }}>
      <Svg aria-hidden width={size} height={size} fill="none">
        <Circle {...line} stroke={theme.colors.grey10} strokeDasharray={`${length} ${whole}`} />
        {from !== undefined ? (
          <GrowingLine line={line} length={length} from={from} to={filled} />
        ) : (
          // The round ends of an empty line would still show as a dot.
          filled > 0 && (
            <Circle
              {...line}
              stroke={theme.colors.primary75}
              strokeDasharray={`${length * filled} ${whole}`}
            />
          )
        )}
      </Svg>
      <View style={styles.middle}>{children}</View>
    </View>
  );
}

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

interface GrowingLineProps {
  line: object;
  length: number;
  from: number;
  to: number;
}

function GrowingLine({ line, length, from, to }: GrowingLineProps) {
  const share = useSharedValue(from);
  useEffect(() => {
    share.value = withSequence(withTiming(from, { duration: 0 }), withTiming(to, { duration: 800 }));
  }, [from, to, share]);
  const fill = useAnimatedProps(() => ({
    strokeDashoffset: length * (1 - share.value),
    strokeOpacity: share.value > 0 ? 1 : 0,
  }));
  return (
    <AnimatedCircle
      {...line}
      stroke={theme.colors.primary75}
      strokeDasharray={`${length} ${2 * length}`}
      animatedProps={fill}
    />
  );
}

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
