import { Linking } from 'react-native';
import type { Links } from './links.types';

/** Android names a mail app only to who asks in its manifest. `expo-mail-composer` is installed for that alone. */
export const links: Links = {
  canOpen: (url) => Linking.canOpenURL(url),
  open: async (url) => {
    await Linking.openURL(url);
  },
};
