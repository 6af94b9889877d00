import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  type SharedValue,
  useAnimatedProps,
  useAnimatedReaction,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import { Text } from '@/components/text/Text';
import { theme } from '@/theme/theme';

interface MockProgressRingProps {
  /** What is going on, for people who don't see it. */
  label: string;
  onFull: () => void;
}

const fillDuration = 2000;

const ringSize = 150;
const lineWidth = 12;
const center = ringSize / 2;
const radius = (ringSize - lineWidth) / 2;
const circumference = 2 * Math.PI * radius;

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** A ring that fills once, from the top, around the percentage. */
export function MockProgressRing({ label, onFull }: MockProgressRingProps) {
  const share = useSharedValue(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the ring fills only once, and then calls the first `onFull`
  useEffect(() => {
    // It shows how long the person has to wait, so it also runs on phones that are set to reduce motion.
    share.value = withTiming(
      1,
      { duration: fillDuration, easing: Easing.inOut(Easing.quad), reduceMotion: ReduceMotion.Never },
      (hasFinished) => {
        if (hasFinished) scheduleOnRN(onFull);
      },
    );
  }, []);

  const fill = useAnimatedProps(() => ({
    strokeDashoffset: circumference * (1 - share.value),
    // The round cap of an empty line would still show as a dot.
    strokeOpacity: share.value > 0 ? 1 : 0,
  }));

  return (
    <View style={styles.disc}>
      <Svg aria-hidden width={ringSize} height={ringSize} viewBox={`0 0 ${ringSize} ${ringSize}`} fill="none">
        <Circle
          cx={center}
          cy={center}
          r={radius}
          stroke={theme.colors.grey0}
          strokeWidth={3}
          strokeDasharray="4 6"
        />
        <AnimatedCircle
          cx={center}
          cy={center}
          r={radius}
          transform={`rotate(-90 ${center} ${center})`}
          stroke={theme.colors.primary75}
          strokeWidth={lineWidth}
          strokeLinecap="round"
          strokeDasharray={`${circumference} ${circumference}`}
          animatedProps={fill}
        />
      </Svg>
      <Percentage label={label} share={share} />
    </View>
  );
}

/** A component of its own, because it is drawn a hundred times while the ring fills. */
function Percentage({ label, share }: { label: string; share: SharedValue<number> }) {
  const [percent, setPercent] = useState(0);
  useAnimatedReaction(
    () => Math.floor(share.value * 100),
    (current, previous) => {
      if (current !== previous) scheduleOnRN(setPercent, current);
    },
  );
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={styles.percentage}
    >
      <Text type="title_L">{percent}%</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: 174,
    height: 174,
    borderRadius: 87,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.grey10,
  },
  percentage: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
