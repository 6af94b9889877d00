import { Dimensions, Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import type { Frame } from './frame.types';

/**
 * Phones also start the app's code by themselves, to deliver a position or a message. Then there is no window to
 * measure.
 */
export const hadWindow = initialWindowMetrics !== null;

export const getFrame = (): Frame => ({
  window: Dimensions.get('window'),
  screen: Dimensions.get('screen'),
  statusBarHeight: initialWindowMetrics?.insets.top ?? 0,
  navigationBarHeight: Platform.OS === 'android' ? (initialWindowMetrics?.insets.bottom ?? 0) : 0,
});
