import { type Body, isSeen } from './body';

/** Whether somebody stands in the middle of the picture, from head to toe and not too far away. */
export function fitsOutline(body: Body) {
  const { nose, leftHip, rightHip, leftAnkle, rightAnkle } = body;
  const isWhole = parts.every((part) => isSeen(body, part));
  const feet = Math.max(leftAnkle.y, rightAnkle.y);
  const middle = (leftHip.x + rightHip.x) / 2;
  return isWhole && nose.y > 0.05 && feet < 0.97 && feet - nose.y > 0.45 && Math.abs(middle - 0.5) < 0.2;
}

const parts = [
  ['nose', 'leftEye', 'rightEye'],
  ['leftShoulder', 'rightShoulder'],
  ['leftHip', 'rightHip'],
  ['leftKnee', 'rightKnee'],
  ['leftAnkle', 'rightAnkle'],
] as const;
