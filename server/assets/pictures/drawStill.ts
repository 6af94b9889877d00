import { palette } from '@/components/images/parts/palette';
import { type Camera, createCamera, type Shape } from '../movements/createCamera';
import { drawPerson } from '../movements/drawMovement';
import type { Movement } from '../movements/Movement';
import type { movements } from '../movements/movements';
import { lengthOf } from '../movements/poseAt';
import { drawRoom } from '../movements/room';
import type { Point } from '../movements/space';
import { faded, line, path, put } from './svg';

/** A picture of one moment of a clip, 1000 by 640. What matters is in the middle, since lists show only that. */
export function drawStill(name: keyof typeof movements, movement: Movement) {
  const seconds = findTellingMoment(movement);
  const closeUp = closeUps[name];
  const camera = closeUp
    ? createCamera({ turn: movement.turn, scale: 320 / closeUp.reach, middle: closeUp.at, spot: [500, 380] })
    : stepBack(movement, seconds);
  const mat = movement.prop === 'mat' ? movement.middle : undefined;
  const room = drawRoom(camera, { width: 1000, height: 640 }, mat);
  const { shadow, body } = drawPerson(movement, seconds, camera);
  return [
    drawShapes(room),
    faded(0.13, drawShapes([{ color: palette.ink, outlines: shadow }])),
    drawShapes(body),
    put({ x: 500, y: 380 }, closeUp?.arrow ?? ''),
  ].join('');
}

export const drawShapes = (shapes: readonly Shape[]) =>
  shapes.map(({ color, outlines }) => path(outlines.map(trace).join(''), color)).join('');

const trace = (outline: Shape['outlines'][number]) =>
  `M${outline.map((spot) => spot.map(Math.round).join(' ')).join('L')}z`;

const draw = (d: string) => line(d, palette.sun, 26);
const around = draw('M-165-24C-165 40-90 76 0 76S165 40 165-24M118 18 165-30 212 18');
const up = draw('M0 80V-80M-50-30 0-80 50-30');

/**
 * What is too small to be seen from afar, or needs an arrow. The picture shows `reach` centimetres to the left and right
 * of the point.
 */
const closeUps: Partial<Record<keyof typeof movements, { at: Point; reach: number; arrow: string }>> = {
  hip_circles: { at: [0, 87, 0], reach: 78, arrow: around },
  knee_circles: { at: [4, 48, 0], reach: 82, arrow: put({ scale: 0.9 }, around) },
  ankle_circles: { at: [38, 28, 10], reach: 34, arrow: put({ turn: -90, scale: 0.7 }, around) },
  neck_rolls: { at: [0, 142, 0], reach: 44, arrow: put({ scale: 0.9 }, around) },
  shoulder_rolls: { at: [0, 129, 18], reach: 41, arrow: put({ turn: -90, scale: 0.8 }, around) },
  calf_raises: { at: [0, 14, -36], reach: 27, arrow: put({ x: -190 }, up) },
  biceps_stretch: { at: [-30, 100, 0], reach: 68, arrow: put({ x: -130 }, up) },
};

/** The second at which a clip shows best what is done, because the body stays like that longest. */
function findTellingMoment({ moments }: Movement) {
  const longest = Math.max(...moments.map(({ hold = 0 }) => hold));
  const index = moments.findLastIndex(({ hold = 0 }) => hold === longest);
  return lengthOf(moments.slice(0, index));
}

/** The place from which the whole body just fits into the middle of the picture. */
function stepBack(movement: Movement, seconds: number): Camera {
  const view = { turn: movement.turn, middle: [0, 0, 0] } as const;
  const { body } = drawPerson(movement, seconds, createCamera({ ...view, scale: 1, spot: [0, 0] }));
  const spots = body.flatMap(({ outlines }) => outlines.flat());
  const span = (values: number[]) => [Math.min(...values), Math.max(...values)] as const;
  const [left, right] = span(spots.map(([x]) => x));
  const [top, bottom] = span(spots.map(([, y]) => y));
  const scale = Math.min(600 / (right - left), 540 / (bottom - top));
  return createCamera({
    ...view,
    scale,
    spot: [500 - (scale * (left + right)) / 2, 320 - (scale * (top + bottom)) / 2],
  });
}
