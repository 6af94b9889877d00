import { Circle, G, Path, Rect } from 'react-native-svg';
import { darken, lighten, palette } from './palette';

type PlaceProps = { x: number; y: number; scale?: number; color?: string };

const place = ({ x, y, scale = 1 }: PlaceProps) => `translate(${x} ${y}) scale(${scale})`;

export function Sun({ x, y, scale = 1, color = palette.sun }: PlaceProps) {
  return (
    <>
      <Circle cx={x} cy={y} r={30 * scale} fill={lighten(color, 0.72)} />
      <Circle cx={x} cy={y} r={20 * scale} fill={color} />
    </>
  );
}

export function Cloud({ color = palette.white, ...spot }: PlaceProps) {
  return (
    <Path
      transform={place(spot)}
      d="M-30 10A10 10 0 0 1-27-9.5 15 15 0 0 1 0-15 12 12 0 0 1 20-7.5 9 9 0 0 1 27 10z"
      fill={color}
    />
  );
}

/** The foot of the trunk is at `x`, `y`. */
export function Pine({ color = palette.green, ...spot }: PlaceProps) {
  return (
    <G transform={place(spot)}>
      <Rect x={-2.5} y={-12} width={5} height={12} fill={palette.bark} />
      <Path d="M0-70 15-44H9L21-22H14L24-6C24-6 12-3 0-3S-24-6-24-6L-14-22H-21L-9-44H-15z" fill={color} />
      <Path d="M0-70 15-44H9L21-22H14L24-6C24-6 12-3 0-3z" fill={darken(color, 0.14)} />
    </G>
  );
}

/** The foot of the trunk is at `x`, `y`. */
export function Tree({ color = palette.leaf, ...spot }: PlaceProps) {
  return (
    <G transform={place(spot)}>
      <Path d="M-3 0V-40H3V0z" fill={palette.bark} />
      <Circle cx={0} cy={-46} r={22} fill={color} />
      <Path d="M4-67.6A22 22 0 0 1 4-24.4 28 28 0 0 0 4-67.6z" fill={darken(color, 0.14)} />
    </G>
  );
}

/** Grows upwards from `x`, `y`. */
export function Grass({ color = palette.deepGreen, ...spot }: PlaceProps) {
  return (
    <Path
      transform={place(spot)}
      d="M-7 0C-8-6-10-9-14-12-7-11-3-7-2-2-2-9-1-14 2-19 4-13 4-7 3-2 5-7 9-10 14-10 10-7 8-4 7 0z"
      fill={color}
    />
  );
}
