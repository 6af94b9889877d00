import { Dimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import type { Frame } from './frame.types';

export const getFrame = (): Frame => ({
  window: Dimensions.get('window'),
  screen: Dimensions.get('screen'),
  statusBarHeight: initialWindowMetrics?.insets.top ?? 0,
});
