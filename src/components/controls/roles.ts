import type { ViewProps } from 'react-native';
import { isIOS } from '@/theme/screen';

/** An iPhone doesn't know tabs, and wouldn't say that they can be pressed. */
export const tabRole = isIOS ? 'button' : 'tab';

/** For what a screen reader turns with a swipe. An iPhone only turns what is "adjustable", and does so without actions. */
export const sliderRole: ViewProps = isIOS
  ? { accessibilityRole: 'adjustable' }
  : { role: 'slider', accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }] };
