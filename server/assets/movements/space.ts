/** Centimetres forward, up, and to the right of somebody who looks forward. */
export type Point = readonly [number, number, number];

export const add = (a: Point, b: Point, times = 1): Point => [
  a[0] + b[0] * times,
  a[1] + b[1] * times,
  a[2] + b[2] * times,
];
export const subtract = (a: Point, b: Point) => add(a, b, -1);
export const between = (a: Point, b: Point, share: number) => add(a, subtract(b, a), share);
export const dot = (a: Point, b: Point) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
export const cross = (a: Point, b: Point): Point => [
  a[1] * b[2] - a[2] * b[1],
  a[2] * b[0] - a[0] * b[2],
  a[0] * b[1] - a[1] * b[0],
];
export const resize = (a: Point, length: number): Point => add([0, 0, 0], a, length / Math.hypot(...a));
/** The part of `a` that is at a right angle to `direction`, whose length has to be 1. */
export const beside = (a: Point, direction: Point) => add(a, direction, -dot(a, direction));
/** The same point on the person's other side. */
export const mirror = ([forward, up, aside]: Point): Point => [forward, up, -aside];
