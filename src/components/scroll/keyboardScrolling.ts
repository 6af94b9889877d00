import { Platform } from 'react-native';

/** In a browser, a scroll view can only be scrolled with the keyboard if it can take the focus. */
export const keyboardScrolling = Platform.OS === 'web' ? ({ tabIndex: 0 } as const) : undefined;
