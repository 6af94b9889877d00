/** A point of the body in the picture: from 0 at its left and upper edge to 1, and how sure the model is of it. */
export interface Joint {
  x: number;
  y: number;
  score: number;
}

/** In the order in which the model reports them. */
export const jointNames = [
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

export type Body = Record<(typeof jointNames)[number], Joint>;

/** Below it a joint is a guess. */
const sure = 0.25;

export const isSeen = (...joints: Joint[]) => joints.every(({ score }) => score >= sure);
