import { Keyboard, Platform } from 'react-native';
import type { KeyboardWatch } from './keyboard.types';

/** iOS tells before the keyboard moves, so that what stands above it can move along. Android only tells after. */
const showing = Platform.OS === 'ios' ? 'keyboardWillShow' : 'keyboardDidShow';

export const keyboard: KeyboardWatch = {
  onHeightChange(listener) {
    const { height = 0 } = Keyboard.metrics() ?? {};
    if (height > 0) listener(height);
    const subscriptions = [
      Keyboard.addListener(showing, ({ endCoordinates }) =>
        // For a keyboard that floats, Android reports a height below 0.
        listener(Math.max(0, endCoordinates.height)),
      ),
      Keyboard.addListener('keyboardWillHide', () => listener(0)),
      // For a listener that was added while the keyboard was already closing.
      Keyboard.addListener('keyboardDidHide', () => listener(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
};
