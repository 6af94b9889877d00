import { memo } from 'react';
import { Pressable } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import { effectElevationSmall, theme } from '@/theme/theme';
import { spaceKey } from './spaceKey';

interface ToggleState {
  isActive?: boolean;
  isDisabled?: boolean;
  testID?: string;
}

/** A switch that is pressed itself needs a name; one inside a row only shows the state of the row. */
type ToggleProps = ToggleState &
  ({ onToggle: (isActive: boolean) => void; label: string } | { onToggle?: undefined; label?: undefined });

export const Toggle = memo(function Toggle({
  isActive = false,
  isDisabled = false,
  onToggle,
  label,
  testID,
}: ToggleProps) {
  if (!onToggle) return <Track isActive={isActive} isDisabled={isDisabled} testID={testID} />;
  return (
    <Pressable
      {...spaceKey}
      role="switch"
      aria-label={label}
      aria-checked={isActive}
      disabled={isDisabled}
      testID={testID}
      onPress={() => onToggle(!isActive)}
    >
      <Track isActive={isActive} isDisabled={isDisabled} />
    </Pressable>
  );
});

function Track({ isActive, isDisabled, testID }: ToggleState) {
  const color = isActive ? theme.colors.primary75 : theme.colors.grey10;
  const isStill = useReducedMotion();
  return (
    <Animated.View
      aria-hidden
      testID={testID}
      style={[styles.track, isDisabled ? styles.disabled : [styles.enabled, { backgroundColor: color }]]}
    >
      <Animated.View
        style={[
          styles.knob,
          !isStill && styles.moving,
          { transform: [{ translateX: isActive ? geometry.offset : geometry.padding }] },
        ]}
      />
    </Animated.View>
  );
}

const geometry = {
  width: 48,
  height: 32,
  /** Width and height of the knob. */
  radius: 24,
  /** From the left edge to the knob when it is off. */
  padding: 4,
  /** The same when it is on. */
  offset: 20,
};

const styles = css.create({
  track: {
    width: geometry.width,
    height: geometry.height,
    borderRadius: 96,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  disabled: { backgroundColor: theme.colors.grey5 },
  enabled: { transitionProperty: 'backgroundColor', transitionDuration: 300 },
  knob: {
    ...effectElevationSmall,
    width: geometry.radius,
    height: geometry.radius,
    borderRadius: 96,
    backgroundColor: theme.colors.foreground,
  },
  moving: { transitionProperty: 'transform', transitionDuration: 300 },
});
