import { BackHandler } from 'react-native';
import type { BackButton } from './backButton.types';

const overScreens = new Set<() => boolean>();
const askOverScreens = () => [...overScreens].reverse().some((handler) => handler());

/** Only Android phones have one; elsewhere nothing is ever pressed. */
export const backButton: BackButton = {
  onPress(handler, isOverScreens = false) {
    // The system registers the same function only once, but two screens may pass the same one: each gets a copy.
    const ownHandler = () => handler();
    if (isOverScreens) overScreens.add(ownHandler);
    const subscription = BackHandler.addEventListener(
      'hardwareBackPress',
      () => askOverScreens() || (!isOverScreens && handler()),
    );
    return () => {
      subscription.remove();
      overScreens.delete(ownHandler);
    };
  },
  limitForward: () => {},
};
