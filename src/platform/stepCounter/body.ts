/**
 * A point of the body. Its place in the picture runs from 0 at the left or upper edge to 1; the score says how sure the
 * model is, from 0 to 1.
 */
export interface Joint {
  x: number;
  y: number;
  score: number;
}

/** In the order in which the model reports them. */
const joints = [
  'nose',
  'leftEye',
  'rightEye',
  'leftEar',
  'rightEar',
  'leftShoulder',
  'rightShoulder',
  'leftElbow',
  'rightElbow',
  'leftWrist',
  'rightWrist',
  'leftHip',
  'rightHip',
  'leftKnee',
  'rightKnee',
  'leftAnkle',
  'rightAnkle',
] as const;

type JointName = (typeof joints)[number];
export type Body = Record<JointName, Joint>;

/** The model returns three numbers for each joint: height, place from the left, and score. */
export function toBody(figures: ArrayLike<number>): Body {
  const read = (index: number): Joint => ({
    y: figures[index * 3] ?? 0,
    x: figures[index * 3 + 1] ?? 0,
    score: figures[index * 3 + 2] ?? 0,
  });
  return Object.fromEntries(joints.map((joint, index) => [joint, read(index)])) as Body;
}

/** In an empty room or in the dark, the scores stay below this. */
const sureScore = 0.2;

/** The model misses single joints now and then, but never all of them while somebody is there. */
export const isSeen = (body: Body, names: readonly JointName[]) =>
  names.reduce((sum, name) => sum + body[name].score, 0) >= sureScore * names.length;
