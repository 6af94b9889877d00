import type { ComponentType } from 'react';
import { Path, Svg } from 'react-native-svg';

type GlyphProps = { color: string; size: number; strokeWidth: number; fill?: string };

export type Glyph = ComponentType<GlyphProps>;

/**
 * A glyph of our own beside those of the icon library, drawn as they are: round lines on a grid of 24 by 24
 * with 2 kept free at each edge.
 */
export function lineGlyph(...lines: string[]): Glyph {
  return ({ color, size, strokeWidth, fill = 'none' }) => (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill={fill}
      stroke={color}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {lines.map((line) => (
        <Path key={line} d={line} />
      ))}
    </Svg>
  );
}

/** The same glyph, filled: for marks that have to be found at a glance. */
export function solid(Glyph: Glyph): Glyph {
  return (props) => <Glyph {...props} fill={props.color} />;
}
