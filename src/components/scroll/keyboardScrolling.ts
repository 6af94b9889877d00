import { Platform } from 'react-native';

/** In a browser a text that is longer than its view can be read with the keyboard only if the view takes the focus. */
export const keyboardScrolling = Platform.OS === 'web' ? ({ tabIndex: 0 } as const) : undefined;
