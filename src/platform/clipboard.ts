import { getStringAsync, setStringAsync } from 'expo-clipboard';
import type { Clipboard } from './clipboard.types';

export const clipboard: Clipboard = {
  copy: (text) => setStringAsync(text),
  read: () => getStringAsync(),
};
