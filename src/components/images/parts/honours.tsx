import { G, Path } from 'react-native-svg';
import { darken } from './palette';

type HonourProps = { x: number; y: number; scale?: number; color: string };

/** Five points, 22 across, around its point. */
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

const leaves = [
  [-20, -6, 62],
  [-38, -18, 42],
  [-52, -36, 24],
  [-61, -57, 8],
  [-64, -80, -6],
  [-61, -103, -20],
] as const;

/** Two branches that rise from its point, about 140 wide and 120 high. */
export function Laurel({ x, y, scale = 1, color }: HonourProps) {
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      {([1, -1] as const).map((side) => (
        <G key={side} transform={`scale(${side} 1)`}>
          <Path
            d="M0 0C-40-8-66-44-62-108"
            stroke={darken(color, 0.2)}
            strokeWidth={2.5}
            fill="none"
            strokeLinecap="round"
          />
          {leaves.map(([leafX, leafY, turn]) => (
            <G key={leafY} transform={`translate(${leafX} ${leafY}) rotate(${-turn})`}>
              <Path d="M0 0C-13-3-16-13-14-23-4-19 2-11 0 0z" fill={color} />
              <Path d="M0 0C3-9 10-14 18-15 17-6 10 0 0 0z" fill={darken(color, 0.1)} />
            </G>
          ))}
        </G>
      ))}
    </G>
  );
}
