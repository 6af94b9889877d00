import type { ViewStyle } from 'react-native';

/**
 * For rows that can be pressed. A browser draws a frame around the focused one. It is drawn inside the row, because the
 * card would cut it off outside.
 */
export const focusFrame: ViewStyle = { borderRadius: 16, outlineOffset: -2 };
