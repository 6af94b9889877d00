import { colors } from '@/theme/colors';
import type { Camera, Shape, Size } from './createCamera';
import type { Part } from './dressBody';
import type { Point } from './space';

/** A wall, the floor, and a mat in the middle of it if one is needed. */
export function drawRoom(camera: Camera, { width, height }: Size, mat?: Point): Shape[] {
  const [, floor] = camera.project([0, 0, 0]);
  const edge = Math.min(floor - 46, height);
  return [
    { color: colors.primary10, outlines: [createRectangle(0, width, 0, height)] },
    { color: '#D9EFE3', outlines: [createRectangle(0, width, edge, height)] },
    ...(mat ? [{ color: '#A9D8C2', outlines: [camera.cast(createMat(camera, mat))] }] : []),
  ];
}

const createRectangle = (left: number, right: number, top: number, bottom: number) =>
  [
    [left, top],
    [right, top],
    [right, bottom],
    [left, bottom],
  ] as const;

/** The mat lies so that the camera sees its long side. */
function createMat({ direction }: Camera, [x, , z]: Point) {
  const [length, width] = Math.abs(direction[0]) < Math.abs(direction[2]) ? [94, 34] : [34, 94];
  return createRectangle(x - length, x + length, z - width, z + width).map(([a, b]) => ({
    at: [a, 0, b] as const,
    radius: 4,
  }));
}

const bar = (color: string, radius: number, ...points: Point[]): Part => ({
  layers: [{ color, balls: points.map((at) => ({ at, radius })) }],
});

const wood = '#D9B48A';
const chairSides = [4, -36] as const;
/** The back of the chair is turned to the person, who can hold on to it. */
export const chair: readonly Part[] = [
  ...chairSides.flatMap((z) => [
    bar(wood, 1.6, [44, 2, z], [44, 94, z]),
    bar(wood, 1.6, [84, 2, z], [84, 46, z]),
  ]),
  bar(
    wood,
    2,
    ...chairSides.flatMap((z): Point[] => [
      [44, 46, z],
      [84, 46, z],
    ]),
  ),
  bar(
    wood,
    2,
    ...chairSides.flatMap((z): Point[] => [
      [44, 94, z],
      [44, 76, z],
    ]),
  ),
];

/** A phone that stands on the floor and leans against a wall. */
export const phone: readonly Part[] = [
  {
    layers: [
      ...bar('#CDE9DB', 0.5, [100, 0, 500], [100, 500, 500], [100, 500, -50], [100, 0, -50]).layers,
      ...bar(colors.grey100, 1.2, [88, 2, 8], [98, 32, 8], [98, 32, -8], [88, 2, -8]).layers,
    ],
  },
];

/** A bottle at the mouth of somebody who drinks. */
export const bottle: readonly Part[] = [
  bar(colors.grey100, 1.8, [10, 157, 0], [15, 159.5, 0]),
  bar(colors.primary75, 3.6, [18, 161, 0], [34, 169, 0]),
];
