type Point = readonly [x: number, y: number];

/** The path of a uniform cubic B-spline. It runs from the first point to the last, and only comes near the others. */
export function drawBasisCurve(points: readonly Point[]): string {
  const [first, last] = [points[0], points.at(-1)];
  if (!first || !last) return '';
  const knots = [first, first, ...points, last, last];
  const segments = knots.slice(3).map((end, index) => {
    const [from = end, to = end] = knots.slice(index + 1);
    return `C${[blend([from, 2], [to, 1]), blend([from, 1], [to, 2]), blend([from, 1], [to, 4], [end, 1])]}`;
  });
  return `M${first}${segments.join('')}`;
}

const blend = (...parts: [point: Point, weight: number][]): Point => {
  const total = parts.reduce((sum, [, weight]) => sum + weight, 0);
  const mix = (axis: 0 | 1) => parts.reduce((sum, [point, weight]) => sum + point[axis] * weight, 0) / total;
  return [mix(0), mix(1)];
};
