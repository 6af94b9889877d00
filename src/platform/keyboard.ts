import { Keyboard, Platform } from 'react-native';
import type { KeyboardWatch } from './keyboard.types';

/** iOS tells before the keyboard moves, so that what stands above it can move along. Android only tells after. */
const [showing, hiding] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

export const keyboard: KeyboardWatch = {
  onHeightChange(listener) {
    const subscriptions = [
      Keyboard.addListener(showing, ({ endCoordinates }) => listener(endCoordinates.height)),
      Keyboard.addListener(hiding, () => listener(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
};
