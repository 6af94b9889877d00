import type { Ref } from 'react';
import type { View, ViewProps, ViewStyle } from 'react-native';
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated';
import type { Elevation } from '@/theme/theme';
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
        effect && { shadowColor: effect.shadowColor, shadowOffset: effect.shadowOffset },
        {
          shadowRadius: effect?.shadowRadius ?? 0,
          shadowOpacity: effect?.shadowOpacity ?? 0,
          elevation: effect?.elevation ?? 0,
          zIndex: effect && withZIndex ? effect.elevation : 0,
        },
        effect ? riseWithElevation : rise,
        style,
      ]}
    />
  );
}

const rise: CSSTransitionProperties<ViewStyle> = {
  // A browser draws all shadow fields as one, the last of them here.
  transitionProperty: ['zIndex', 'shadowRadius', 'shadowOpacity', 'boxShadow'],
  transitionDuration: 300,
};

/** Android draws the shadow of a box that still moves too dark, so its own comes once the box has arrived. */
const riseWithElevation: CSSTransitionProperties<ViewStyle> = {
  transitionProperty: ['zIndex', 'shadowRadius', 'shadowOpacity', 'boxShadow', 'elevation'],
  transitionDuration: 300,
  transitionDelay: [0, 0, 0, 0, 300],
};
