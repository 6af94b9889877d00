import { colors } from '@/theme/colors';
import type { Body, Limb } from './buildBody';
import type { Ball } from './createCamera';
import { add, between, dot, type Point, resize, subtract } from './space';

/** A part of a body or a thing. */
export interface Part {
  /** Painted one over the other. Each layer is a skin that is stretched over its balls. */
  layers: readonly { color: string; balls: readonly Ball[] }[];
}

const skinColor = '#E3A37F';
/** A little darker than the face, so that a hand in front of the face can be seen. */
const armColor = '#D8946E';
const shadedSkinColor = '#CB8B67';
const sleeveColor = '#1468CC';
const hairColor = '#4A3328';
const leggingsColor = '#2B3245';
/** This colour is mixed into the arm and the leg on the far side, so that they look farther away. */
const airColor = '#DDE9EC';

const ball = (at: Point, radius: number): Ball => ({ at, radius });

/** Gives the body flesh, clothes and hair. `camera` is the direction from which it is seen. */
export function dressBody(body: Body, camera: Point): Part[] {
  const [rightArm, leftArm] = body.arms;
  const [rightLeg, leftLeg] = body.legs;
  const [rightToes, leftToes] = body.toes;
  const isFar = dot(body.aside, camera);
  return [
    dressTrunk(body),
    dressHead(body, camera),
    ...dressArm(rightArm, -isFar),
    ...dressArm(leftArm, isFar),
    ...dressLeg(rightLeg, rightToes, -isFar),
    ...dressLeg(leftLeg, leftToes, isFar),
  ];
}

/** Half the width and half the thickness of the trunk, from the hips to the neck. */
const figure = [
  [9.5, 10],
  [8.6, 9.8],
  [7.8, 9.5],
  [7.8, 9.5],
  [8.8, 9.6],
  [10.2, 9.6],
  [11.4, 9],
  [11.6, 7.2],
] as const;

function dressTrunk({ spine, aside }: Body): Part {
  const rows = spine.map((at, index) => {
    const [width, thickness] = figure[index] ?? figure[0];
    return [ball(add(at, aside, width), thickness), ball(add(at, aside, -width), thickness)];
  });
  const layers = rows.slice(1).map((row, index) => ({
    color: index < 2 ? leggingsColor : colors.blue100,
    balls: [...row, ...(rows[index] ?? [])],
  }));
  return { layers };
}

function dressHead({ spine, head, crown, face, aside }: Body, camera: Point): Part {
  const on = (forward: number, up: number, right = 0) =>
    add(add(add(head, face, forward), crown, up), aside, right);
  const throat = {
    color: shadedSkinColor,
    balls: [ball(add(spine.at(-1) ?? head, crown, 1), 5), ball(on(-1, -6), 5)],
  };
  const hair = { color: hairColor, balls: [ball(on(-1.4, 1.6), 11.2)] };
  const skin = { color: skinColor, balls: [ball(on(1.2, -1), 9.7), ball(on(3, -4.5), 7)] };
  const nose = { color: shadedSkinColor, balls: [ball(on(10.6, -1.5), 1.7)] };
  const side = dot(aside, camera);
  const ear = { color: shadedSkinColor, balls: [ball(on(-1.6, -1.5, Math.sign(side) * 9), 2.4)] };
  const ears = Math.abs(side) > 0.4 ? [ear] : [];
  return {
    layers:
      dot(face, camera) > -0.4 ? [throat, hair, nose, skin, ...ears] : [throat, nose, skin, hair, ...ears],
  };
}

function dressArm({ root, joint, end }: Limb, far: number): Part[] {
  const skin = fade(armColor, far);
  return [
    {
      layers: [
        { color: skin, balls: [ball(root, 5), ball(joint, 4.2)] },
        { color: fade(sleeveColor, far), balls: [ball(root, 6.6), ball(between(root, joint, 0.55), 5.9)] },
      ],
    },
    {
      layers: [
        { color: skin, balls: [ball(joint, 4.2), ball(end, 3.4)] },
        { color: skin, balls: [ball(end, 4.4)] },
      ],
    },
  ];
}

function dressLeg({ root, joint, end }: Limb, toes: Point, far: number): Part[] {
  const cloth = fade(leggingsColor, far);
  const shin = resize(subtract(end, joint), 1);
  const forward = resize(toes, 1);
  const heel = add(end, resize(add(shin, forward, -0.55), 5));
  const cuff = between(joint, end, 0.78);
  return [
    { layers: [{ color: cloth, balls: [ball(root, 9.6), ball(joint, 6.6)] }] },
    {
      layers: [
        { color: fade(skinColor, far), balls: [ball(cuff, 4), ball(end, 3.6)] },
        {
          color: fade(colors.red100, far),
          balls: [ball(heel, 3.6), ball(add(end, forward, 6), 4), ball(add(end, forward, 16), 3.2)],
        },
        { color: cloth, balls: [ball(joint, 6.6), ball(cuff, 4.9)] },
      ],
    },
  ];
}

const fade = (color: string, far: number) => mix(color, airColor, Math.max(0, far) * 0.42);

function mix(color: string, other: string, share: number) {
  const read = (text: string) => [1, 3, 5].map((at) => Number.parseInt(text.slice(at, at + 2), 16));
  const there = read(other);
  return `rgb(${read(color).map((part, index) => Math.round(part + ((there[index] ?? part) - part) * share))})`;
}
