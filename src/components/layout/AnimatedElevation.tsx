import type { Ref } from 'react';
import type { View, ViewProps } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { type Elevation, effectElevationSubtle } from '@/theme/theme';
import { type BoxProps, getBoxStyle } from './boxStyle';

export interface AnimatedElevationProps extends BoxProps, ViewProps {
  ref?: Ref<View>;
  /** The box's shadow. Without one, the box lies flat. */
  effect?: Elevation;
  /** Also lifts it over its neighbours. */
  withZIndex?: boolean;
}

/** A box that seems to rise and sink: when `effect` changes, its shadow grows or shrinks gradually. */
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

/**
 * A shadow that can't be seen. It has the colour and offset of a real one, so that a shadow doesn't jump before it
 * fades out.
 */
const flat = { ...effectElevationSubtle, elevation: 0, shadowRadius: 0, shadowOpacity: 0 };

const transitions = css.create({
  sink: {
    // In a browser, all these fields become a single one: `boxShadow`.
    transitionProperty: ['zIndex', 'shadowRadius', 'shadowOpacity', 'boxShadow'],
    transitionDuration: 300,
  },
  /**
   * Android draws the shadow too dark while the box still rises. So `elevation`, the field that draws it there, changes
   * last, and when the box sinks, it changes first.
   */
  rise: {
    transitionProperty: ['zIndex', 'shadowRadius', 'shadowOpacity', 'boxShadow', 'elevation'],
    transitionDuration: 300,
    transitionDelay: [0, 0, 0, 0, 300],
  },
});
