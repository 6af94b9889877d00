import type { Point } from './space';

type Side = 'right' | 'left';

/** Where a body is. Bones have their length: of a point that a hand or foot can't reach, the way there counts. */
export interface Places
  extends Record<
    /** Hands, and feet at their ankles. Toes are seen from there; knees and elbows say where they point. */
    `${Side}${'Hand' | 'Foot' | 'Toes' | 'Elbow' | 'Knee'}`,
    Point
  > {
  /** Between the hip joints. */
  hips: Point;
  /** Where the back leads to. */
  neck: Point;
  /** From the neck to the top of the head. */
  crown: Point;
  /** How far the shoulders are from where they hang. */
  shoulders: Point;
}

export interface Pose extends Places {
  /** Centimetres by which the back is rounded. Below 0 it is hollow. */
  rounded: number;
}

/** Both sides at once, as the right one has it. */
type Pairs = Record<'hands' | 'feet' | 'toes' | 'elbows' | 'knees', Point>;

export interface Moment extends Partial<Pose & Pairs> {
  /** Seconds for which the body stays so. Without them it passes and doesn't slow down. */
  hold?: number;
  /** Seconds to the next moment, and from the last one to the first. */
  move: number;
}

export type Moments = readonly [Moment, ...Moment[]];

export type Anchor = 'hips' | 'head' | 'rightKnee' | 'leftKnee' | 'rightFoot' | 'leftFoot';

export interface Movement {
  /** Degrees that the camera has gone around: at 0 people look to the right, at 90 at the camera. */
  turn: number;
  /** How much larger than usual, for who doesn't stand. */
  zoom?: number;
  /** What is in the middle of the picture. */
  middle?: Point;
  prop?: 'mat' | 'chair' | 'phone';
  /** Shown once more, enlarged. */
  detail?: Anchor;
  /** Hands that go along with a part of the body are seen from there. */
  rightHandOn?: Anchor;
  leftHandOn?: Anchor;
  /** Where the person's right is, unless they face forward. */
  aside?: Point;
  /** The first one says what differs from standing, the others what differs from the first. */
  moments: Moments;
}
