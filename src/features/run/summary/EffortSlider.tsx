import { type KeyboardEvent, useMemo, useState } from 'react';
import { type AccessibilityActionEvent, Platform, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import { sliderRole } from '@/components/controls/roles';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { effectElevationSmall, theme } from '@/theme/theme';

interface EffortSliderProps {
  /** 1 to 10. */
  value: number;
  onChange: (value: number) => void;
  /** The question and its answer, for people who don't see the thumb. */
  label: string;
  valueText: string;
}

const lowest = 1;
const highest = 10;

/** Its thumb snaps to whole values. It can be dragged, pressed to its place or moved by keys. */
export function EffortSlider({ value, onChange, label, valueText }: EffortSliderProps) {
  const [width, setWidth] = useState(0);
  const isStill = useReducedMotion();
  const step = Math.max(width - trackHeight, 0) / (highest - lowest);
  const offset = (value - lowest) * step;

  const moveTo = useLatestCallback((newValue: number) => {
    const allowed = Math.min(Math.max(newValue, lowest), highest);
    if (allowed !== value) onChange(allowed);
  });
  const follow = useLatestCallback(({ x }: { x: number }) => {
    if (step > 0) moveTo(Math.round((x - trackHeight / 2) / step) + lowest);
  });
  const touch = useMemo(
    () =>
      Gesture.Race(
        // A pull downwards is meant for the sheet.
        Gesture.Pan().activeOffsetX([-4, 4]).failOffsetY([-12, 12]).runOnJS(true).onUpdate(follow),
        Gesture.Tap().runOnJS(true).onEnd(follow),
      ),
    [follow],
  );

  const byKeys = {
    tabIndex: 0 as const,
    onKeyDown(event: KeyboardEvent) {
      const newValue = keys[event.key]?.(value);
      if (newValue === undefined) return;
      event.preventDefault();
      moveTo(newValue);
    },
  };
  const byScreenReader = ({ nativeEvent }: AccessibilityActionEvent) =>
    moveTo(value + (nativeEvent.actionName === 'increment' ? 1 : -1));

  const motion = !isStill && styles.moving;
  return (
    <GestureDetector gesture={touch}>
      <View
        accessible
        {...sliderRole}
        aria-label={label}
        aria-valuemin={lowest}
        aria-valuemax={highest}
        aria-valuenow={value}
        aria-valuetext={valueText}
        onAccessibilityAction={byScreenReader}
        {...(Platform.OS === 'web' && byKeys)}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        testID="slider_effort"
        style={plain.track}
      >
        <Animated.View style={[styles.fill, motion, { width: offset + trackHeight }]} />
        <Animated.View style={[styles.thumb, motion, { transform: [{ translateX: offset }] }]} />
      </View>
    </GestureDetector>
  );
}

const keys: { readonly [key: string]: ((value: number) => number) | undefined } = {
  ArrowLeft: (value) => value - 1,
  ArrowDown: (value) => value - 1,
  ArrowRight: (value) => value + 1,
  ArrowUp: (value) => value + 1,
  Home: () => lowest,
  End: () => highest,
};

const trackHeight = 48;
const edge = 4;

const plain = StyleSheet.create({
  track: {
    height: trackHeight,
    borderRadius: trackHeight / 2,
    backgroundColor: theme.colors.grey10,
  },
});

const styles = css.create({
  fill: { height: trackHeight, borderRadius: trackHeight / 2, backgroundColor: theme.colors.primary75 },
  thumb: {
    ...effectElevationSmall,
    position: 'absolute',
    top: edge,
    left: edge,
    width: trackHeight - 2 * edge,
    height: trackHeight - 2 * edge,
    borderRadius: trackHeight / 2,
    backgroundColor: theme.colors.foreground,
  },
  moving: { transitionProperty: ['width', 'transform'], transitionDuration: 120 },
});
