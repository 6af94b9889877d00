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
 * Keeps its content above the on-screen keyboard. It has to reach down to the lower end of the window. Android reports a
 * keyboard without the part over its navigation bar, which `offset` can add. React Native's own `KeyboardAvoidingView`
 * does nothing in a browser, and leaves too little room on a screen with a header.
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
