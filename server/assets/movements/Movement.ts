import type { Point } from './space';

type Side = 'right' | 'left';

/**
 * Where the parts of a body are. Bones keep their length: if a hand or foot can't reach its point, it goes as far
 * towards it as it can.
 */
export interface Places
  extends Record<
    /**
     * A foot is where its ankle is, and its toes are given as seen from there. An elbow or a knee is the direction in
     * which it points.
     */
    `${Side}${'Hand' | 'Foot' | 'Toes' | 'Elbow' | 'Knee'}`,
    Point
  > {
  /** The middle between the hip joints. */
  hips: Point;
  /** The point towards which the back leads from the hips. */
  neck: Point;
  /** The direction from the neck to the top of the head. */
  crown: Point;
  /** How far the shoulders are moved from where they hang by themselves. */
  shoulders: Point;
}

export interface Pose extends Places {
  /** Centimetres by which the back is rounded. Below 0 it is hollow. */
  rounded: number;
}

/** Both sides at once. The value is that of the right side, and the left one mirrors it. */
type Pairs = Record<'hands' | 'feet' | 'toes' | 'elbows' | 'knees', Point>;

export interface Moment extends Partial<Pose & Pairs> {
  /** Seconds for which the body stays like this. Without them it moves on without slowing down. */
  hold?: number;
  /** Seconds to the next moment, and from the last one to the first. */
  move: number;
}

export type Moments = readonly [Moment, ...Moment[]];

export type Anchor = 'hips' | 'head' | 'rightKnee' | 'leftKnee' | 'rightFoot' | 'leftFoot';

export interface Movement {
  /** Degrees by which the camera has gone around the person. At 0 they look to the right, at 90 at the camera. */
  turn: number;
  /** How much larger than usual the person is drawn, for exercises in which they don't stand. */
  zoom?: number;
  /** What is in the middle of the picture. */
  middle?: Point;
  prop?: 'mat' | 'chair' | 'phone' | 'bottle';
  /** The part of the body that is shown a second time, enlarged. */
  detail?: Anchor;
  /** The part of the body that the hand moves with. The hand's points are then given as seen from there. */
  rightHandOn?: Anchor;
  leftHandOn?: Anchor;
  /** The direction to the person's right, if they don't face forward. */
  aside?: Point;
  /** The first one only has what differs from standing, the others only what differs from the first. */
  moments: Moments;
}
