import type { ViewStyle } from 'react-native';

/** For rows: a browser draws the frame of what has the focus inside them, since their card cuts off what lies outside. */
export const focusFrame: ViewStyle = { borderRadius: 16, outlineOffset: -2 };
