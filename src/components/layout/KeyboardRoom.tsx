import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useKeyboard } from '@/hooks/useKeyboard';

interface KeyboardRoomProps {
  /** How much further above the keyboard the content ends. */
  offset?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * For what reaches down to the end of the window: its content ends where the on-screen keyboard begins. React
 * Native's own view for that does nothing in a browser, and too little under a header.
 */
export function KeyboardRoom({ offset = 0, style, children }: KeyboardRoomProps) {
  const [isShown, height] = useKeyboard();
  const paddingBottom = isShown ? Math.max(height + offset, 0) : 0;
  return <Animated.View style={[style, motion.rise, { paddingBottom }]}>{children}</Animated.View>;
}

const motion = css.create({
  rise: {
    transitionProperty: 'paddingBottom',
    transitionDuration: 250,
    transitionTimingFunction: 'ease-out',
  },
});
