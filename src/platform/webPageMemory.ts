import { Networking } from 'react-native';
import type { WebPageMemory } from './webPageMemory.types';

/** On Android pages share their cookies with the app's own requests. On iOS they keep none. */
export const webPageMemory: WebPageMemory = {
  clear: () => Networking.clearCookies(() => {}),
};
