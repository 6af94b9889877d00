import { type ComponentType, useRef } from 'react';
import type { Role } from 'react-native';
import { vibrate } from '@/platform/haptics';

/** What a screen reader calls a control. What others reach by another control may be hidden from it. */
type ControlName = { 'aria-label': string; 'aria-hidden'?: false } | { 'aria-hidden': true };

export interface VibrationProps {
  onPress?: () => void;
  disableVibration?: boolean;
  /** For steppers and arrows, which are pressed again and again: each press counts. */
  takesQuickPresses?: boolean;
  /** A button, unless it says something else. */
  role?: Role;
}

/** A press that follows the last one on the same control sooner counts as its second half. */
export const DOUBLE_PRESS_MS = 500;

/** The touch of the app: a press is felt, then acts, and a double press acts once. */
export function withVibration<Props extends object>(Pressable: ComponentType<Props & VibrationProps>) {
  return function WithVibration(props: Props & VibrationProps & ControlName) {
    const press = usePress(props);
    return <Pressable role="button" {...props} {...(props['aria-hidden'] && unreachable)} onPress={press} />;
  };
}

const unreachable = { tabIndex: -1 } as const;

/** The guard belongs to the element: its handler is often a new one after the first press, which draws it again. */
function usePress({ onPress, disableVibration, takesQuickPresses }: VibrationProps) {
  const lastPress = useRef(Number.NEGATIVE_INFINITY);
  return () => {
    const now = performance.now();
    const isDouble = now - lastPress.current < DOUBLE_PRESS_MS;
    lastPress.current = now;
    if (!onPress || (isDouble && !takesQuickPresses)) return;
    if (!disableVibration) vibrate('selection');
    onPress();
  };
}
