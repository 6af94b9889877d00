import { colors } from '@/theme/colors';
import { buildBody } from './buildBody';
import { type Camera, createCamera, ring, type Shape, type Size, type Spot } from './createCamera';
import { dressBody, type Part } from './dressBody';
import type { Movement } from './Movement';
import { poseAt } from './poseAt';
import { bottle, chair, drawRoom, phone } from './room';
import { dot, type Point } from './space';

/** What stands beside the person. The mat isn't among it: it is drawn with the room. */
const things = { mat: [], chair, phone, bottle };

export function drawMovement(movement: Movement, seconds: number, size: Size): Shape[] {
  const { turn, zoom = 1, middle = [0, 85, 0], prop, detail } = movement;
  const look = (scale: number, at: Point, spot: Spot) => {
    const camera = createCamera({ turn, scale, middle: at, spot });
    const { shadow, body } = drawPerson(movement, seconds, camera);
    return [
      ...drawRoom(camera, size, prop === 'mat' ? middle : undefined),
      { color: 'rgba(15,18,25,.13)', outlines: shadow },
      ...body,
    ];
  };
  // A little below the middle, because the phone shows its clock and its battery at the top.
  const [x, y] = [size.width / 2, size.height / 2 + 30];
  if (!detail) return look(1.75 * zoom, middle, [x, y]);
  const lens: Spot = [x + 115, y];
  return [
    ...look(1.75 * zoom, middle, [x - 105, y]),
    { color: colors.grey0, outlines: [ring(lens, 104, 104)] },
    ...look(4.5, bodyAt(movement, 0).anchors[detail], lens).map((shape) => ({
      ...shape,
      within: ring(lens, 98, 98),
    })),
  ];
}

const bodyAt = (movement: Movement, seconds: number) =>
  buildBody(poseAt(movement.moments, seconds), movement);

/** The person with what stands beside them, and the shadow of it all. */
export function drawPerson(movement: Movement, seconds: number, camera: Camera) {
  const parts = [
    ...(movement.prop ? things[movement.prop] : []),
    ...dressBody(bodyAt(movement, seconds), camera.direction),
  ];
  const depthOf = ({ layers: [first] }: Part) =>
    first ? first.balls.reduce((sum, { at }) => sum + dot(at, camera.direction), 0) / first.balls.length : 0;
  const layers = [...parts].sort((a, b) => depthOf(a) - depthOf(b)).flatMap((part) => part.layers);
  return {
    shadow: layers.map(({ balls }) => camera.cast(balls)),
    body: layers.map(({ color, balls }): Shape => ({ color, outlines: [camera.outline(balls)] })),
  };
}
