import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';
import { withVibration } from './withVibration';

type PressableProps = Omit<ComponentProps<typeof Pressable>, 'onPress' | 'role'>;

export const PressableVibration = withVibration<PressableProps>(Pressable);

/** For areas that don't look touched. */
export const TouchableVibration = PressableVibration;

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

interface AnimatedPressableProps extends Omit<PressableProps, 'style'> {
  /** May hold animated values and transitions. */
  style?: ComponentProps<typeof AnimatedPressable>['style'];
}

export const AnimatedPressableVibration = withVibration<AnimatedPressableProps>(AnimatedPressable);
