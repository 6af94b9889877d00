import { Platform, type TextStyle } from 'react-native';

/** For fields that show by themselves that they have the focus: a browser would draw its own frame inside theirs. */
const outline: object = { outlineStyle: 'none' };
export const withoutFocusRing: TextStyle = Platform.OS === 'web' ? outline : {};
