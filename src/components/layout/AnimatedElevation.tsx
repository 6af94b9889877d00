import type { Ref } from 'react';
import type { View, ViewProps } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { type Elevation, effectElevationSubtle } from '@/theme/theme';
import { type BoxProps, getBoxStyle } from './boxStyle';

export interface AnimatedElevationProps extends BoxProps, ViewProps {
  ref?: Ref<View>;
  /** The shadow that it rises to; without one it lies flat. */
  effect?: Elevation;
  /** Also lifts it over its neighbours. */
  withZIndex?: boolean;
}

/** A box that rises and sinks: its shadow moves to the effect it is given. */
export function AnimatedElevation({ effect, withZIndex, style, ...props }: AnimatedElevationProps) {
  return (
    <Animated.View
      {...props}
      style={[
        getBoxStyle({ ...props, color: props.color ?? 'foreground' }),
        effect ?? flat,
        { zIndex: effect && withZIndex ? effect.elevation : 0 },
        effect ? transitions.rise : transitions.sink,
        style,
      ]}
    />
  );
}

/** Its colour and place stay, so that a shadow that fades away doesn't jump first. */
const flat = { ...effectElevationSubtle, elevation: 0, shadowRadius: 0, shadowOpacity: 0 };

const transitions = css.create({
  sink: {
    // A browser draws all shadow fields as one, the last of them here.
    transitionProperty: ['zIndex', 'shadowRadius', 'shadowOpacity', 'boxShadow'],
    transitionDuration: 300,
  },
  /** Android draws the shadow of a box that still moves too dark: its own comes last and leaves at once. */
  rise: {
    transitionProperty: ['zIndex', 'shadowRadius', 'shadowOpacity', 'boxShadow', 'elevation'],
    transitionDuration: 300,
    transitionDelay: [0, 0, 0, 0, 300],
  },
});
