import { BackHandler } from 'react-native';

// The real module, because it decides who is asked. Without the ".js", this would be the one for browsers.
export { backButton } from '../../src/platform/backButton.js';

type Listener = Parameters<typeof BackHandler.addEventListener>[1];

const listeners: Listener[] = [];

BackHandler.addEventListener = (_event, listener) => {
  listeners.push(listener);
  return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
};

/** Android asks the newest listener first. Returns whether one dealt with the press; otherwise the phone would go back. */
export const pressBackButton = () =>
  [...listeners].reverse().some((listener) => listener({ type: 'hardwareBackPress', timeStamp: 0 }));
