import { cross, dot, type Point, subtract } from './space';

export type Spot = readonly [x: number, y: number];

/** Areas that are painted together, in one colour. */
export interface Shape {
  color: string;
  outlines: readonly (readonly Spot[])[];
  /** Only what is inside this outline is painted. */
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
  /** Degrees by which the camera has gone around the person. */
  turn: number;
  /** How many pixels of the picture a centimetre takes. */
  scale: number;
  /** The point at which the camera looks, and its place in the picture. */
  middle: Point;
  spot: Spot;
}

/** The camera looks down a little, so that the floor can be seen. */
const tilt = (11 * Math.PI) / 180;

export type Camera = ReturnType<typeof createCamera>;

export function createCamera({ turn, scale, middle, spot }: View) {
  const angle = (turn * Math.PI) / 180;
  const right: Point = [Math.cos(angle), 0, -Math.sin(angle)];
  /** The direction from the room to the camera. */
  const direction: Point = [
    Math.sin(angle) * Math.cos(tilt),
    Math.sin(tilt),
    Math.cos(angle) * Math.cos(tilt),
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
    /** The outline of a skin that is stretched over the balls. */
    outline: (balls: readonly Ball[]) =>
      wrap(balls.flatMap(({ at, radius }) => ring(project(at), radius * scale, radius * scale))),
    /** The shadow of that skin on the floor, with the light right above. */
    cast: (balls: readonly Ball[]) =>
      wrap(
        balls.flatMap(({ at: [x, , z], radius }) =>
          ring(project([x, 0, z]), radius * scale, radius * scale * Math.sin(tilt)),
        ),
      ),
  };
}

const angles = Array.from({ length: 28 }, (_, index) => (index / 14) * Math.PI);

export const ring = ([x, y]: Spot, width: number, height: number): Spot[] =>
  angles.map((angle) => [x + Math.cos(angle) * width, y + Math.sin(angle) * height]);

/** The shortest line around all of these spots. */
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
