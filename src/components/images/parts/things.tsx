import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { darken, palette } from './palette';

type SpotProps = { x: number; y: number; scale?: number; turn?: number };

const place = ({ x, y, scale = 1, turn = 0 }: SpotProps) =>
  `translate(${x} ${y}) rotate(${turn}) scale(${scale})`;

/**
 * A phone seen from the front, 64 by 124 units, with its middle at `x`, `y`. Its children are drawn on its screen, 56
 * by 116.
 */
export function Phone({
  screen = palette.white,
  children,
  ...spot
}: SpotProps & { screen?: string; children?: ReactNode }) {
  return (
    <G transform={place(spot)}>
      <Rect x={-32} y={-62} width={64} height={124} rx={11} fill={palette.ink} />
      <Rect x={-28} y={-58} width={56} height={116} rx={7.5} fill={screen} />
      {children}
      <Rect x={-8} y={-54} width={16} height={4.5} rx={2.25} fill={palette.ink} />
    </G>
  );
}

/** A map pin with its tip at `x`, `y`. */
export function Pin({ color = palette.red, ...spot }: SpotProps & { color?: string }) {
  return (
    <G transform={place(spot)}>
      <Path d="M0 0C-4-9-16-17-16-30A16 16 0 0 1 16-30C16-17 4-9 0 0z" fill={color} />
      <Path d="M0 0V-46A16 16 0 0 1 16-30C16-17 4-9 0 0z" fill={darken(color, 0.12)} />
      <Circle cx={0} cy={-30} r={6.5} fill={palette.white} />
    </G>
  );
}

/** A disc of radius 12 with a tick. */
export function Tick({
  color = palette.green,
  mark = palette.white,
  ...spot
}: SpotProps & { color?: string; mark?: string }) {
  return (
    <G transform={place(spot)}>
      <Circle r={12} fill={color} />
      <Path
        d="M-5.5.5-1.7 4.3 5.5-3.8"
        fill="none"
        stroke={mark}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  );
}

const scraps = [
  [-118, -52, 20],
  [-92, -84, 70],
  [-64, -40, -30],
  [-40, -92, 12],
  [-14, -70, 80],
  [18, -96, -20],
  [44, -62, 40],
  [70, -88, -60],
  [96, -46, 15],
  [120, -74, 60],
  [-106, -14, -50],
  [108, -8, 35],
] as const;

/** Confetti in the air above `x`, `y`, about 250 units wide and 100 high. */
export function Confetti(spot: SpotProps) {
  const colors = [palette.sun, palette.pink, palette.blue, palette.green, palette.purple];
  return (
    <G transform={place(spot)}>
      {scraps.map(([x, y, turn], index) => (
        <Rect
          key={`${x} ${y}`}
          x={-3}
          y={-5}
          width={index % 3 ? 5 : 7}
          height={index % 3 ? 10 : 7}
          rx={1.5}
          transform={`translate(${x} ${y}) rotate(${turn})`}
          fill={colors[index % colors.length]}
        />
      ))}
    </G>
  );
}
