import { between, limb, type Point, reach } from './geometry';
import { darken, palette, skins } from './palette';

/**
 * How the joints are bent, in degrees. Thighs and upper arms are measured from straight down, forward being
 * positive; knees bend the shin backward, elbows bend the forearm forward.
 */
export type Pose = {
  lean: number;
  head?: number;
  nearLeg: LegPose;
  farLeg: LegPose;
  nearArm: ArmPose;
  farArm: ArmPose;
};
type LegPose = { thigh: number; knee: number; foot?: number };
type ArmPose = { upper: number; elbow: number };

export type Look = {
  skin?: string;
  hair?: string;
  hairdo?: 'short' | 'ponytail' | 'bun' | 'cap';
  shirt?: string;
  trousers?: string;
  legs?: 'shorts' | 'long';
  sleeves?: 'none' | 'short' | 'long';
  shoes?: string;
  /** How broad the body is: 1 is slim. */
  girth?: number;
};

export interface Shape {
  d: string;
  fill: string;
  transform?: string;
}

export const poses = {
  run: {
    lean: 12,
    nearLeg: { thigh: 52, knee: 88, foot: 12 },
    farLeg: { thigh: -28, knee: 38, foot: 40 },
    nearArm: { upper: -58, elbow: 88 },
    farArm: { upper: 32, elbow: 92 },
  },
  stride: {
    lean: 10,
    nearLeg: { thigh: -30, knee: 62, foot: 30 },
    farLeg: { thigh: 44, knee: 40, foot: -6 },
    nearArm: { upper: 36, elbow: 90 },
    farArm: { upper: -52, elbow: 84 },
  },
  walk: {
    lean: 3,
    nearLeg: { thigh: 22, knee: 6, foot: -8 },
    farLeg: { thigh: -18, knee: 14, foot: 18 },
    nearArm: { upper: -24, elbow: 18 },
    farArm: { upper: 22, elbow: 26 },
  },
  stand: {
    lean: 0,
    nearLeg: { thigh: 2, knee: 3 },
    farLeg: { thigh: -5, knee: 2 },
    nearArm: { upper: -4, elbow: 14 },
    farArm: { upper: 6, elbow: 14 },
  },
  /** Marching on the spot, with one knee high. */
  march: {
    lean: 1,
    nearLeg: { thigh: 82, knee: 88, foot: 4 },
    farLeg: { thigh: -4, knee: 4 },
    nearArm: { upper: -42, elbow: 96 },
    farArm: { upper: 30, elbow: 100 },
  },
  handsOnHips: {
    lean: -2,
    nearLeg: { thigh: 5, knee: 4 },
    farLeg: { thigh: -9, knee: 3 },
    nearArm: { upper: -46, elbow: 92 },
    farArm: { upper: 10, elbow: 20 },
  },
  slouch: {
    lean: 7,
    head: 10,
    nearLeg: { thigh: 4, knee: 8 },
    farLeg: { thigh: -5, knee: 4 },
    nearArm: { upper: 2, elbow: 14 },
    farArm: { upper: 12, elbow: 14 },
  },
  wave: {
    lean: -2,
    nearLeg: { thigh: 5, knee: 3 },
    farLeg: { thigh: -8, knee: 3 },
    nearArm: { upper: -6, elbow: 16 },
    farArm: { upper: 118, elbow: 44 },
  },
} satisfies Record<string, Pose>;

/**
 * The shapes of a person seen from the side, those at the back first. The hips are at 0, 0, and the figure stands about
 * 200 units tall.
 */
export function shapeFigure(pose: Pose, look: Look = {}): Shape[] {
  const {
    skin = skins.light,
    hair = palette.ink,
    hairdo = 'short',
    shirt = palette.green,
    trousers = palette.ink,
    legs = 'shorts',
    sleeves = 'short',
    shoes = palette.red,
    girth = 1,
  } = look;
  const spine = 180 - pose.lean;
  const hips: Point = [0, 0];
  const chest = reach(hips, 36, spine);
  const chestSize = 13 * girth ** 0.5;
  const belly = reach(reach(hips, 11, spine), (girth - 1) * 9, 90);
  const neck = reach(hips, 54, spine);
  const shoulder = reach(hips, 47, spine);
  const headTilt = pose.lean * 0.4 + (pose.head ?? 0);
  const head = reach(neck, 18, 180 - headTilt);
  const leg = { skin, trousers, isLong: legs === 'long', shoes, girth: girth ** 0.7 };
  const arm = { skin, shirt, sleeves, girth: girth ** 0.6 };

  return [
    ...shapeArm(shoulder, pose.farArm, shaded(arm)),
    ...shapeLeg(hips, pose.farLeg, shaded(leg)),
    { d: limb(neck, 5, head, 5), fill: darken(skin, 0.12) },
    ...shapeLeg(hips, pose.nearLeg, leg),
    {
      d:
        limb(hips, 11 * girth ** 0.7, belly, 11 * girth) +
        limb(belly, 11 * girth, chest, chestSize) +
        limb(chest, chestSize, neck, 6.5),
      fill: shirt,
    },
    ...shapeHead(head, headTilt, { skin, hair, hairdo }),
    ...shapeArm(shoulder, pose.nearArm, { ...arm, shirt: darken(shirt, 0.08) }),
  ];
}

const shaded = <Colors extends { skin: string; shirt?: string; trousers?: string }>(
  colors: Colors,
): Colors => ({
  ...colors,
  skin: darken(colors.skin, 0.2),
  ...(colors.shirt && { shirt: darken(colors.shirt, 0.25) }),
  ...(colors.trousers && { trousers: darken(colors.trousers, 0.25) }),
});

interface LegLook {
  skin: string;
  trousers: string;
  isLong: boolean;
  shoes: string;
  girth: number;
}

function shapeLeg(
  hip: Point,
  { thigh, knee: bend, foot = 0 }: LegPose,
  { skin, trousers, isLong, shoes, girth }: LegLook,
): Shape[] {
  const shin = thigh - bend;
  const knee = reach(hip, 46, thigh);
  const ankle = reach(knee, 44, shin);
  const calf = between(knee, ankle, 0.3);
  const shorts = {
    d: limb(hip, 11.5 * girth, between(hip, knee, 0.62), 10 * girth),
    fill: trousers,
  };
  return [
    ...shapeShoe(ankle, shin + foot, shoes),
    {
      d:
        limb(hip, 10.5 * girth, knee, 7 * girth) +
        limb(knee, 7 * girth, calf, 7.2 * girth) +
        limb(calf, 7.2 * girth, ankle, 4.2),
      fill: isLong ? trousers : skin,
    },
    ...(isLong ? [] : [shorts]),
  ];
}

function shapeShoe([x, y]: Point, angle: number, color: string): Shape[] {
  const transform = `translate(${x} ${y}) rotate(${-angle})`;
  return [
    { d: 'M-5.5-3C-7 1-7.5 5-6.5 8H17C18 4.5 15 2.5 11 1.5L5-3z', fill: color, transform },
    {
      d: 'M-6.5 6.5H17.2C17.5 9 16.5 10 15 10H-4.5C-6 10-6.7 8.5-6.5 6.5z',
      fill: palette.green,
      transform,
    },
  ];
}

interface ArmLook {
  skin: string;
  shirt: string;
  sleeves: Look['sleeves'];
  girth: number;
}

function shapeArm(
  shoulder: Point,
  { upper, elbow: bend }: ArmPose,
  { skin, shirt, sleeves, girth }: ArmLook,
): Shape[] {
  const elbow = reach(shoulder, 30, upper);
  const [x, y] = reach(elbow, 27, upper + bend);
  const bare = limb(shoulder, 6 * girth, elbow, 4.8 * girth) + limb(elbow, 4.8 * girth, [x, y], 3.8);
  const sleeve = { d: limb(shoulder, 7.2 * girth, between(shoulder, elbow, 0.5), 6.6 * girth), fill: shirt };
  return [
    { d: bare, fill: sleeves === 'long' ? shirt : skin },
    { d: `M${x - 4.8} ${y}a4.8 4.8 0 1 1 9.6 0 4.8 4.8 0 1 1-9.6 0`, fill: skin },
    ...(sleeves === 'short' ? [sleeve] : []),
  ];
}

const hairdos = {
  short:
    'M-12.5 2C-14-8-8-15 1-15 8-15 12.5-11 11.5-6 8-8 4-8 0-6-1-3-2 0-3.5 1.5-5 6-8 7.5-9.5 7.5-11.5 6-12.5 4-12.5 2z',
  ponytail:
    'M-12.5 0C-14-8-8-15 1-15 8-15 12.5-11 11.5-6 8-8 4-8 0-6-1-3-2 0-3.5 1-5 4-8 5-10 5-12 9-18 14-26 13-21 10-21 6-20 2-19-2-16-4-12.5-4z',
  bun: 'M-12.5 1C-14-8-8-15 1-15 8-15 12.5-11 11.5-6 8-8 4-8 0-6-1-3-2 0-3.5 1-5 5-8 6-10 6-12 4-12.5 3-12.5 1zM-19-9a6 6 0 1 1 12 0 6 6 0 1 1-12 0',
  cap: 'M-12.5 2C-14-8-8-15 1-15 8-15 12-12 12-7.5L22-6C23-5.5 22.5-4 21.5-4L0-5C-1-3-2 0-3.5 1.5-5 6-8 7.5-9.5 7.5-11.5 6-12.5 4-12.5 2z',
} as const;

function shapeHead(
  [x, y]: Point,
  tilt: number,
  { skin, hair, hairdo }: Required<Pick<Look, 'skin' | 'hair' | 'hairdo'>>,
): Shape[] {
  const transform = `translate(${x} ${y}) rotate(${tilt})`;
  return [
    {
      d: 'M-11 0C-11-8-6-13 1-13 7-13 11-9 11-4.5L13 1.5C13.3 2.5 12.5 3 11.3 3L10.8 7C10.3 10.5 7 11.5 3 11L-4 8.5C-8 7-11 5-11 0z',
      fill: skin,
      transform,
    },
    { d: hairdos[hairdo], fill: hair, transform },
  ];
}
