import { Dimensions, Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import type { Frame } from './frame.types';

/*
 * This library measures the window once, when it is first used. Nothing may use it before `Root` is drawn: Android
 * starts the app's code first, and only then says which window it has.
 */

/**
 * Phones also start the app's code by themselves, to deliver a position or a message. The app may then be drawn before
 * there is a window to measure.
 */
export const hadWindow = () => initialWindowMetrics !== null;

export const getFrame = (): Frame => ({
  // `Dimensions` are read earlier, for the fonts, and on Android possibly before there is a window.
  window: initialWindowMetrics?.frame ?? Dimensions.get('window'),
  screen: Dimensions.get('screen'),
  statusBarHeight: initialWindowMetrics?.insets.top ?? 0,
  navigationBarHeight: Platform.OS === 'android' ? (initialWindowMetrics?.insets.bottom ?? 0) : 0,
});
