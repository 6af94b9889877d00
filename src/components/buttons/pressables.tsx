import type { ComponentProps } from 'react';
import { Platform, Pressable, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { withVibration } from './withVibration';

interface PressableProps extends Omit<ComponentProps<typeof Pressable>, 'onPress' | 'role' | 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** Points. Smaller controls are hard to hit with a thumb. */
const leastSize = 44;

/** Padding enlarges the area in which a control can be pressed. The margin keeps it and its neighbours in place. */
export function reachOf(size: number) {
  const padding = Math.max(0, (leastSize - size) / 2);
  return { padding, margin: -padding };
}

/** `hitSlop` does nothing in a browser. The controls that have one are as large as an icon, 24 points. */
function BrowserPressable({ hitSlop, style, ...props }: PressableProps) {
  return <Pressable {...props} style={[hitSlop ? reachOf(24) : null, style]} />;
}

export const PressableVibration = withVibration<PressableProps>(
  Platform.OS === 'web' ? BrowserPressable : Pressable,
);

/** The same component under another name, for areas that don't change their look when they are pressed. */
export const TouchableVibration = PressableVibration;

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

interface AnimatedPressableProps extends Omit<PressableProps, 'style'> {
  /** May hold animated values and transitions. */
  style?: ComponentProps<typeof AnimatedPressable>['style'];
}

export const AnimatedPressableVibration = withVibration<AnimatedPressableProps>(AnimatedPressable);
