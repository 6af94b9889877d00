import { Dimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import type { Frame } from './frame.types';

/** Phones also start the code by themselves, to hand on a place or a message, and then there is nothing to measure. */
export const hadWindow = initialWindowMetrics !== null;

export const getFrame = (): Frame => ({
  window: Dimensions.get('window'),
  screen: Dimensions.get('screen'),
  statusBarHeight: initialWindowMetrics?.insets.top ?? 0,
});
