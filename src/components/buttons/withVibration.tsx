import { type ComponentType, useRef } from 'react';
import { type GestureResponderEvent, Platform, type Role } from 'react-native';
import { vibrate } from '@/platform/haptics';

/** What a screen reader calls a control. A control may be hidden from it if another one on the screen does the same. */
type ControlName = { 'aria-label': string; 'aria-hidden'?: false } | { 'aria-hidden': true };

export interface VibrationProps {
  onPress?: () => void;
  onPressIn?: (event: GestureResponderEvent) => void;
  onLongPress?: () => void;
  disabled?: boolean;
  disableVibration?: boolean;
  /** For steppers and arrows, which are pressed again and again: each press counts. */
  takesQuickPresses?: boolean;
  /** What a screen reader takes the control for. By default, a button. */
  role?: Role;
}

/** Milliseconds. A press that follows the last one on the same control sooner is the second half of a double press. */
export const DOUBLE_PRESS_MS = 500;

/** Makes a control vibrate when it is pressed, and ignore the second half of a double press. */
export function withVibration<Props extends object>(Pressable: ComponentType<Props & VibrationProps>) {
  return function WithVibration(props: Props & VibrationProps & ControlName) {
    const handlers = usePress(props);
    const hold = Platform.OS === 'android' && !props.disabled && props.onLongPress;
    return (
      <Pressable
        role="button"
        {...props}
        {...(props['aria-hidden'] && unreachable)}
        {...(hold && { ...holding, onAccessibilityAction: hold })}
        {...handlers}
      />
    );
  };
}

const unreachable = { tabIndex: -1 } as const;

/** Whoever uses a switch can't hold a control, but Android can do it for them. */
const holding = { accessibilityActions: [{ name: 'longpress' }] };

/**
 * The time of the last press is kept by the component, not by its handler: after the first press the component is often
 * drawn again, with a new handler.
 */
function usePress(props: VibrationProps) {
  const { onPress, onPressIn, onLongPress, disableVibration, takesQuickPresses } = props;
  const lastPress = useRef(Number.NEGATIVE_INFINITY);
  const touch = useRef<Touch>(undefined);
  return {
    onPressIn(event: GestureResponderEvent) {
      touch.current = { time: event.timeStamp, x: event.nativeEvent.pageX };
      onPressIn?.(event);
    },
    onPress(event?: GestureResponderEvent) {
      const now = performance.now();
      const isDouble = now - lastPress.current < DOUBLE_PRESS_MS;
      // React Native takes a long press for a short one when the finger has moved by 10 points, as a runner's does. A
      // screen reader presses without a touch. On a busy phone, this comes late: only the events know how long it was.
      const isHeld = touch.current && event && isHold(touch.current, event);
      touch.current = undefined;
      lastPress.current = now;
      const act = (isHeld && onLongPress) || onPress;
      if (!act || (isDouble && !takesQuickPresses)) return;
      if (!disableVibration) vibrate('selection');
      act();
    },
  };
}

/** Where and when a press began. In a browser, that of a key has no place. */
interface Touch {
  time: number;
  x?: number;
}

/**
 * Whoever swipes slowly over a list, as if to go back, doesn't hold what lies there. No button to hold is wider. A
 * screen reader's press has no place: the touch before it was another one, which has scrolled the list.
 */
const isHold = ({ time, x = Number.NaN }: Touch, { timeStamp, nativeEvent }: GestureResponderEvent) =>
  timeStamp - time >= 500 && !(Math.abs((nativeEvent?.pageX ?? Number.POSITIVE_INFINITY) - x) > 72);
