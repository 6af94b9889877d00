import type { Anchor, Movement, Pose } from './Movement';
import { add, beside, cross, type Point, resize, subtract } from './space';

/** Centimetres, of somebody who is 172 tall. */
const backLength = 52;
const shoulderOffset = { below: 4, aside: 17.5 };
const hipOffset = { aside: 9 };
const neckToHead = 18;
const armLengths = [29, 30] as const;
const legLengths = [42, 41] as const;

export interface Limb {
  root: Point;
  joint: Point;
  end: Point;
}

export interface Body {
  /** From the hips to the neck. */
  spine: readonly Point[];
  head: Point;
  /** The directions of the top of the head, the face and the person's right. */
  crown: Point;
  face: Point;
  aside: Point;
  /** The right one comes first. */
  arms: readonly [Limb, Limb];
  legs: readonly [Limb, Limb];
  toes: readonly [Point, Point];
  anchors: Record<Anchor, Point>;
}

export function buildBody(
  pose: Pose,
  { aside = [0, 0, 1], rightHandOn, leftHandOn }: Pick<Movement, 'aside' | 'rightHandOn' | 'leftHandOn'>,
): Body {
  const { hips, rounded } = pose;
  const up = resize(subtract(pose.neck, hips), 1);
  const front = resize(cross(up, aside), 1);
  // A rounded back has the form of a parabola, so its ends are a little closer together.
  const height = backLength - (8 * rounded ** 2) / (3 * backLength);
  const spine = Array.from({ length: 8 }, (_, index) => index / 7).map((share) =>
    add(add(hips, up, height * share), front, -4 * rounded * share * (1 - share)),
  );
  const neck = add(hips, up, height);
  const crown = resize(pose.crown, 1);
  const head = add(neck, crown, neckToHead);

  const hip = (side: number) => add(hips, aside, side * hipOffset.aside);
  const legs = [
    bend(hip(1), pose.rightFoot, legLengths, pose.rightKnee),
    bend(hip(-1), pose.leftFoot, legLengths, pose.leftKnee),
  ] as const;
  const [right, left] = legs;
  const anchors = {
    hips,
    head,
    rightKnee: right.joint,
    leftKnee: left.joint,
    rightFoot: right.end,
    leftFoot: left.end,
  };

  const upper = resize(add(resize(up, height), front, 4 * rounded), 1);
  const shoulders = add(add(neck, upper, -shoulderOffset.below), pose.shoulders);
  const shoulder = (side: number) => add(shoulders, aside, side * shoulderOffset.aside);
  const place = (hand: Point, anchor?: Anchor) => (anchor ? add(anchors[anchor], hand) : hand);
  const arms = [
    bend(shoulder(1), place(pose.rightHand, rightHandOn), armLengths, pose.rightElbow),
    bend(shoulder(-1), place(pose.leftHand, leftHandOn), armLengths, pose.leftElbow),
  ] as const;
  const face = resize(beside(front, crown), 1);
  return { spine, head, crown, face, aside, arms, legs, toes: [pose.rightToes, pose.leftToes], anchors };
}

/**
 * Two bones lead from the root to the target, or as far towards it as they reach. `joint` is the direction in which the
 * knee or elbow points.
 */
function bend(root: Point, target: Point, [upper, lower]: readonly [number, number], joint: Point): Limb {
  const way = subtract(target, root);
  const reach = Math.min(Math.hypot(...way), upper + lower);
  const direction = resize(way, 1);
  const along = (upper ** 2 - lower ** 2 + reach ** 2) / (2 * reach);
  const out = Math.sqrt(Math.max(0, upper ** 2 - along ** 2));
  return {
    root,
    joint: add(add(root, direction, along), resize(beside(joint, direction), out)),
    end: add(root, direction, reach),
  };
}
