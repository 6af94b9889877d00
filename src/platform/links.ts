import { Linking } from 'react-native';
import type { Links } from './links.types';

/**
 * On Android an app is only told of mail apps if its manifest asks for them. That line comes with `expo-mail-composer`,
 * which is installed for nothing else.
 */
export const links: Links = {
  canOpen: (url) => Linking.canOpenURL(url),
  open: async (url) => {
    await Linking.openURL(url);
  },
};
