import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { theme } from '@/theme/theme';

interface CircularIndicatorProps {
  size: number;
  /** 0.5 is on target; beyond 0 and 1 the pointer rests at the end of the track. */
  progress: number;
}

const lineWidth = 8;
const trackStart = -1.25 * Math.PI;
const trackLength = 1.5 * Math.PI;
const pointerLength = 0.2 * Math.PI;

/** A gauge, open at the bottom: the pointer is on target under the marker at the top. */
export const CircularIndicator = memo(function CircularIndicator({ size, progress }: CircularIndicatorProps) {
  const place = useSharedValue(0.5);

  useEffect(() => {
    const target = Math.min(Math.max(progress, 0), 1);
    place.value = withSpring(target, { mass: 1, stiffness: 200, damping: 10 });
  }, [progress, place]);

  const turn = useAnimatedStyle(() => ({
    transform: [{ rotate: `${place.value * (trackLength - pointerLength)}rad` }],
  }));

  const center = size / 2;
  return (
    <View aria-hidden style={{ width: size, height: size - 20, overflow: 'hidden' }}>
      <Svg width={size} height={size} fill="none">
        <Path d={arc(size, trackLength)} {...line} stroke={theme.colors.grey10} />
        <Path d={`M${center} 17l6 8h-12z`} fill={theme.colors.primary75} />
      </Svg>
      <Animated.View style={[styles.layer, { width: size, height: size }, turn]}>
        <Svg width={size} height={size} fill="none">
          <Path d={arc(size, pointerLength)} {...line} stroke={theme.colors.primary75} />
        </Svg>
      </Animated.View>
    </View>
  );
});

const line = { strokeWidth: lineWidth, strokeLinecap: 'round' } as const;

/** An arc of this length in radians, clockwise from the start of the track. */
function arc(size: number, length: number) {
  const radius = size / 2 - 7;
  const at = (angle: number) =>
    `${size / 2 + radius * Math.cos(angle)} ${size / 2 + radius * Math.sin(angle)}`;
  const isLarge = length > Math.PI ? 1 : 0;
  return `M${at(trackStart)}A${radius} ${radius} 0 ${isLarge} 1 ${at(trackStart + length)}`;
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0 },
});
