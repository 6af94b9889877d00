import { type ReactNode, useMemo } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { width } from '@/theme/screen';

/** Half a screen to either side turns it as far as it goes. */
const reach = width / 2;

/** Turns under the finger, and back when it is let go of. */
export function TiltingView({ children }: { children: ReactNode }) {
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  const drag = useMemo(
    () =>
      Gesture.Pan()
        // A drag up or down scrolls the page or closes the sheet instead.
        .activeOffsetX([-8, 8])
        .failOffsetY([-12, 12])
        .onUpdate(({ translationX, translationY }) => {
          x.value = translationX;
          y.value = translationY;
        })
        .onFinalize(() => {
          x.value = withTiming(0);
          y.value = withTiming(0);
        }),
    [x, y],
  );
  const style = useAnimatedStyle(() => ({
    transform: [
      { perspective: 800 },
      { skewY: turn(x.value, 5) },
      { skewX: turn(y.value, 5) },
      { rotateY: turn(x.value, 70) },
      { rotateX: turn(y.value, 70) },
    ],
  }));

  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <Animated.View style={style}>{children}</Animated.View>
    </GestureDetector>
  );
}

function turn(way: number, degrees: number) {
  'worklet';
  return `${interpolate(way, [-reach, reach], [-degrees, degrees], Extrapolation.CLAMP)}deg`;
}
