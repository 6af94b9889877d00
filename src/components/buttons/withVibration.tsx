import { type ComponentType, useMemo } from 'react';
import type { Role } from 'react-native';
import { vibrate } from '@/platform/haptics';

/** What a screen reader calls a control. What others reach by another control may be hidden from it. */
export type ControlName = { 'aria-label': string; 'aria-hidden'?: false } | { 'aria-hidden': true };

export interface VibrationProps {
  onPress?: () => void;
  disableVibration?: boolean;
  /** A button, unless it says something else. */
  role?: Role;
}

/** A press that follows the last one sooner counts as its second half. */
const DOUBLE_PRESS_MS = 500;

/** The touch of the app: a press is felt, then acts, and a double press acts once. */
export function withVibration<Props extends object>(Pressable: ComponentType<Props & VibrationProps>) {
  return function WithVibration(props: Props & VibrationProps & ControlName) {
    const press = usePress(props);
    return <Pressable role="button" {...props} {...(props['aria-hidden'] && unreachable)} onPress={press} />;
  };
}

const unreachable = { tabIndex: -1 } as const;

/**
 * The guard belongs to the handler: a stepper, whose handler is new after each step, takes quick presses. A
 * handler that has to act once keeps its identity between drawings.
 */
function usePress({ onPress, disableVibration }: VibrationProps) {
  return useMemo(() => {
    let lastPress = Number.NEGATIVE_INFINITY;
    return () => {
      const now = performance.now();
      const isDouble = now - lastPress < DOUBLE_PRESS_MS;
      lastPress = now;
      if (isDouble || !onPress) return;
      if (!disableVibration) vibrate('selection');
      onPress();
    };
  }, [onPress, disableVibration]);
}
