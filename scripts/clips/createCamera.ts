import { cross, dot, type Point, subtract } from './space';

export type Spot = readonly [x: number, y: number];

/** Areas that are painted as one. */
export interface Shape {
  color: string;
  outlines: readonly (readonly Spot[])[];
  /** Nothing outside of it is painted. */
  within?: readonly Spot[];
}

export interface Size {
  width: number;
  height: number;
}

export interface Ball {
  at: Point;
  radius: number;
}

interface View {
  /** Degrees that it has gone around. */
  turn: number;
  /** Points of the picture for a centimetre. */
  scale: number;
  /** What it looks at, and where that is in the picture. */
  middle: Point;
  spot: Spot;
}

/** It looks down a little, so that the floor is seen. */
const TILT = (11 * Math.PI) / 180;

export type Camera = ReturnType<typeof createCamera>;

export function createCamera({ turn, scale, middle, spot }: View) {
  const angle = (turn * Math.PI) / 180;
  const right: Point = [Math.cos(angle), 0, -Math.sin(angle)];
  /** From the room to the camera. */
  const direction: Point = [
    Math.sin(angle) * Math.cos(TILT),
    Math.sin(TILT),
    Math.cos(angle) * Math.cos(TILT),
  ];
  const up = cross(direction, right);
  const project = (at: Point): Spot => {
    const away = subtract(at, middle);
    return [spot[0] + dot(away, right) * scale, spot[1] - dot(away, up) * scale];
  };
  return {
    direction,
    scale,
    project,
    /** The outline of what is stretched over the balls. */
    outline: (balls: readonly Ball[]) =>
      wrap(balls.flatMap(({ at, radius }) => ring(project(at), radius * scale, radius * scale))),
    /** Their shadow on the floor, with the light right above. */
    cast: (balls: readonly Ball[]) =>
      wrap(
        balls.flatMap(({ at: [x, , z], radius }) =>
          ring(project([x, 0, z]), radius * scale, radius * scale * Math.sin(TILT)),
        ),
      ),
  };
}

const angles = Array.from({ length: 28 }, (_, index) => (index / 14) * Math.PI);

export const ring = ([x, y]: Spot, width: number, height: number): Spot[] =>
  angles.map((angle) => [x + Math.cos(angle) * width, y + Math.sin(angle) * height]);

/** The shortest line around all of them. */
function wrap(spots: readonly Spot[]): Spot[] {
  const sorted = [...spots].sort((a, b) => a[0] - b[0] || a[1] - b[1]);
  return [...wrapHalf(sorted), ...wrapHalf(sorted.reverse())];
}

function wrapHalf(sorted: readonly Spot[]) {
  const kept: Spot[] = [];
  for (const spot of sorted) {
    for (let [a, b] = kept.slice(-2); a && b && !turnsLeft(a, b, spot); [a, b] = kept.slice(-2)) kept.pop();
    kept.push(spot);
  }
  return kept.slice(0, -1);
}

const turnsLeft = (a: Spot, b: Spot, c: Spot) =>
  (b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0]) > 0;
