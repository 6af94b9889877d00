import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
import { withVibration } from './withVibration';

type PressableProps = Omit<ComponentProps<typeof Pressable>, 'onPress' | 'role'>;

export const PressableVibration = withVibration<PressableProps>(Pressable);

/** For areas that don't look touched. */
export const TouchableVibration = PressableVibration;
