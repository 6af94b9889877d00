import { reach } from '@/components/images/parts/geometry';
import { palette, skins } from '@/components/images/parts/palette';
import { poses as common, type Look, type Pose, shapeFigure } from '@/components/images/parts/shapeFigure';
import { ellipse, faded, path, put } from './svg';

/** The people in the pictures: women and men in turn. */
export const people = {
  ada: {
    hairdo: 'ponytail',
    skin: skins.brown,
    shirt: palette.pink,
    legs: 'long',
    sleeves: 'none',
    shoes: palette.sun,
  },
  ben: { hairdo: 'short', hair: palette.bark, shirt: palette.blue, shoes: palette.red },
  cleo: {
    hairdo: 'bun',
    hair: '#8A4B2E',
    shirt: palette.sun,
    legs: 'long',
    trousers: '#3D4F78',
    shoes: palette.red,
  },
  dev: { hairdo: 'short', skin: skins.tan, shirt: palette.white, trousers: '#3D4F78', shoes: palette.sun },
  eva: {
    hairdo: 'bun',
    hair: palette.line,
    shirt: palette.purple,
    legs: 'long',
    girth: 1.25,
    shoes: palette.pink,
  },
  finn: {
    hairdo: 'cap',
    hair: palette.red,
    skin: skins.light,
    shirt: palette.sun,
    girth: 1.3,
    shoes: palette.blue,
  },
  gia: { hairdo: 'ponytail', hair: palette.bark, skin: skins.tan, shirt: palette.blue, shoes: palette.pink },
  hugo: { hairdo: 'short', hair: palette.line, skin: skins.brown, shirt: palette.red, shoes: palette.sun },
} satisfies Record<string, Look>;

export const poses = {
  ...common,
  briskWalk: {
    lean: 5,
    nearLeg: { thigh: 30, knee: 8, foot: -6 },
    farLeg: { thigh: -22, knee: 18, foot: 22 },
    nearArm: { upper: -42, elbow: 84 },
    farArm: { upper: 30, elbow: 88 },
  },
  jog: {
    lean: 6,
    nearLeg: { thigh: 34, knee: 44, foot: 4 },
    farLeg: { thigh: -16, knee: 52, foot: 30 },
    nearArm: { upper: -36, elbow: 92 },
    farArm: { upper: 22, elbow: 96 },
  },
  sprint: {
    lean: 18,
    nearLeg: { thigh: 74, knee: 92, foot: 10 },
    farLeg: { thigh: -34, knee: 20, foot: 44 },
    nearArm: { upper: -70, elbow: 84 },
    farArm: { upper: 50, elbow: 96 },
  },
  climb: {
    lean: 14,
    nearLeg: { thigh: 66, knee: 70, foot: 4 },
    farLeg: { thigh: -10, knee: 12, foot: 18 },
    nearArm: { upper: -40, elbow: 84 },
    farArm: { upper: 34, elbow: 84 },
  },
  /** The heel of one foot is held behind the body. */
  holdFoot: {
    lean: 0,
    nearLeg: { thigh: -6, knee: 132, foot: 20 },
    farLeg: { thigh: 0, knee: 2 },
    nearArm: { upper: -34, elbow: 8 },
    farArm: { upper: 74, elbow: 10 },
  },
  /** Bent over, with both hands on one knee. */
  holdKnee: {
    lean: 58,
    nearLeg: { thigh: 48, knee: 56, foot: 4 },
    farLeg: { thigh: -6, knee: 6 },
    nearArm: { upper: -24, elbow: 38 },
    farArm: { upper: -14, elbow: 30 },
  },
  squat: {
    lean: 34,
    nearLeg: { thigh: 78, knee: 96, foot: 18 },
    farLeg: { thigh: 74, knee: 92, foot: 18 },
    nearArm: { upper: 84, elbow: 6 },
    farArm: { upper: 80, elbow: 6 },
  },
  plank: {
    lean: 81,
    head: 30,
    nearLeg: { thigh: -79, knee: 2 },
    farLeg: { thigh: -76, knee: 4 },
    nearArm: { upper: -2, elbow: 92 },
    farArm: { upper: 6, elbow: 84 },
  },
} satisfies Record<string, Pose>;

interface Spot {
  x?: number;
  /** The y at which the lower foot stands. */
  ground?: number;
  scale?: number;
}

export function person(
  look: Look,
  pose: keyof typeof poses,
  { x = 490, ground = usualGround, scale = 2.25 }: Spot = {},
) {
  const shapes = shapeFigure(poses[pose], look).map(({ d, fill, transform }) =>
    transform ? `<g transform="${transform}">${path(d, fill)}</g>` : path(d, fill),
  );
  return put({ x, y: ground - scale * findDepth(poses[pose]), scale }, ...shapes);
}

export const standing = (look: Look, pose: keyof typeof poses, x = 490) =>
  faded(0.13, ellipse(x + 8, usualGround, 105, 12, palette.ink)) + person(look, pose, { x });

const usualGround = 540;

/** How far below the hips the lower foot is. */
function findDepth({ nearLeg, farLeg }: Pose) {
  const depths = [nearLeg, farLeg].flatMap(({ thigh, knee, foot = 0 }: Pose['nearLeg']) => {
    const shin = thigh - knee;
    const [, ankle] = reach(reach([0, 0], 46, thigh), 44, shin);
    const [toes, heel] = [17, -6].map(
      (length) => reach(reach([0, 0], 10, shin + foot), length, shin + foot + 90)[1],
    );
    return [ankle + (toes ?? 0), ankle + (heel ?? 0)];
  });
  return Math.max(...depths);
}
