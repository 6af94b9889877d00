import { BackHandler } from 'react-native';
import type { BackButton } from './backButton.types';

/** Only Android phones have one; elsewhere nothing is ever pressed. */
export const backButton: BackButton = {
  onPress(handler) {
    // The system takes the same function only once, but two screens may share theirs.
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => handler());
    return () => subscription.remove();
  },
  limitForward: () => {},
};
