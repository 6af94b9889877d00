export type Point = readonly [x: number, y: number];

/** The point `length` away in a direction: 0° points down, 90° forward, which is to the right. */
export function reach([x, y]: Point, length: number, degrees: number): Point {
  const angle = (degrees * Math.PI) / 180;
  return [x + length * Math.sin(angle), y + length * Math.cos(angle)];
}

/** The outline of a limb with round ends: their radius is `fromRadius` at one joint and `toRadius` at the next. */
export function limb(from: Point, fromRadius: number, to: Point, toRadius: number): string {
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  const direction = Math.atan2(dy, dx);
  const lean = Math.acos((fromRadius - toRadius) / Math.hypot(dx, dy));
  const edge = ([x, y]: Point, radius: number, side: 1 | -1) =>
    `${round(x + radius * Math.cos(direction + side * lean))} ${round(y + radius * Math.sin(direction + side * lean))}`;
  const longWay = lean > Math.PI / 2 ? 1 : 0;
  return [
    `M${edge(from, fromRadius, -1)}L${edge(to, toRadius, -1)}`,
    `A${toRadius} ${toRadius} 0 ${longWay} 1 ${edge(to, toRadius, 1)}`,
    `L${edge(from, fromRadius, 1)}`,
    `A${fromRadius} ${fromRadius} 0 ${1 - longWay} 1 ${edge(from, fromRadius, -1)}z`,
  ].join('');
}

export const between = ([x1, y1]: Point, [x2, y2]: Point, share: number): Point => [
  x1 + (x2 - x1) * share,
  y1 + (y2 - y1) * share,
];

const round = (value: number) => Math.round(value * 100) / 100;
