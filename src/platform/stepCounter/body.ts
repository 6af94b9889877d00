/** A point of a body in its picture, from 0 at the left and upper edge to 1, and how sure the model is of it. */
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

/** From the model's figures: height, place from the left and score of each joint. */
export function toBody(figures: ArrayLike<number>): Body {
  const read = (index: number): Joint => ({
    y: figures[index * 3] ?? 0,
    x: figures[index * 3 + 1] ?? 0,
    score: figures[index * 3 + 2] ?? 0,
  });
  return Object.fromEntries(joints.map((joint, index) => [joint, read(index)])) as Body;
}

/** In an empty room, or in the dark, the model is less sure than this. */
const SURE = 0.2;

/** Single joints are missed now and then, all of them together aren't. */
export const isSeen = (body: Body, names: readonly JointName[]) =>
  names.reduce((sum, name) => sum + body[name].score, 0) >= SURE * names.length;
