import { G, Path } from 'react-native-svg';
import { darken } from './palette';

type HonourProps = { x: number; y: number; scale?: number; color: string };

/** A star with five points, 22 units wide, with its middle at `x`, `y`. */
export function Star({ x, y, scale = 1, color }: HonourProps) {
  return (
    <Path
      transform={`translate(${x} ${y}) scale(${scale})`}
      d="M0-11 3.2-4.4 10.5-3.4 5.2 1.7 6.5 8.9 0 5.5-6.5 8.9-5.2 1.7-10.5-3.4-3.2-4.4z"
      fill={color}
      stroke={color}
      strokeWidth={2}
      strokeLinejoin="round"
    />
  );
}

type Point = readonly [x: number, y: number];

/** Where each leaf grows on the left branch, and its angle in degrees. */
const leaves = [
  [-20, -6, 62],
  [-38, -18, 42],
  [-52, -36, 24],
  [-61, -57, 8],
  [-64, -80, -6],
  [-61, -103, -20],
] as const;

/** A leaf has a light and a dark half. The outline of each consists of two curves, which these points describe. */
const litHalf: readonly Point[] = [
  [-13, -3],
  [-16, -13],
  [-14, -23],
  [-4, -19],
  [2, -11],
  [0, 0],
];
const darkHalf: readonly Point[] = [
  [3, -9],
  [10, -14],
  [18, -15],
  [17, -6],
  [10, 0],
  [0, 0],
];

/**
 * All leaves of both branches as one path. With a path for each leaf, a list of trophies would have to draw hundreds.
 */
const drawLeaves = (half: readonly Point[]) =>
  [1, -1]
    .flatMap((side) =>
      leaves.map(([leafX, leafY, turn]) => {
        const angle = (-turn * Math.PI) / 180;
        const place = ([x, y]: Point) =>
          [
            side * (leafX + x * Math.cos(angle) - y * Math.sin(angle)),
            leafY + x * Math.sin(angle) + y * Math.cos(angle),
          ]
            .map((value) => value.toFixed(1))
            .join(' ');
        return `M${place([0, 0])}C${half.map(place).join(' ')}z`;
      }),
    )
    .join('');

const litLeaves = drawLeaves(litHalf);
const darkLeaves = drawLeaves(darkHalf);

/** Two branches that rise from `x`, `y`, about 140 units wide and 120 high. */
export function Laurel({ x, y, scale = 1, color }: HonourProps) {
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      <Path
        d="M62-108C66-44 40-8 0 0-40-8-66-44-62-108"
        stroke={darken(color, 0.2)}
        strokeWidth={2.5}
        fill="none"
        strokeLinecap="round"
      />
      <Path d={litLeaves} fill={color} />
      <Path d={darkLeaves} fill={darken(color, 0.1)} />
    </G>
  );
}
