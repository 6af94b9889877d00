import type { Moment } from './Movement';

type Stride = Omit<Moment, 'move'>;

/** People on the way, each in the middle of a step. */
export const strides = {
  stroll: {
    hips: [0, 89, 0],
    neck: [0, 141, 0],
    rightFoot: [24, 9, 8],
    rightToes: [16, 1, 2],
    leftFoot: [-26, 14, -8],
    leftToes: [14, -9, -2],
    rightHand: [-14, 82, 21],
    leftHand: [16, 84, -20],
  },
  walk: {
    hips: [0, 88, 0],
    neck: [3, 140, 0],
    rightFoot: [34, 10, 8],
    rightToes: [15, 4, 2],
    leftFoot: [-36, 18, -8],
    leftToes: [12, -11, -2],
    rightHand: [-26, 88, 21],
    leftHand: [26, 92, -18],
  },
  briskWalk: {
    hips: [0, 87, 0],
    neck: [7, 138, 0],
    rightFoot: [42, 11, 6],
    rightToes: [14, 7, 2],
    leftFoot: [-42, 21, -6],
    leftToes: [11, -12, -2],
    rightHand: [-16, 104, 24],
    leftHand: [32, 116, -14],
  },
  jog: {
    hips: [0, 92, 0],
    neck: [6, 143, 0],
    rightFoot: [14, 32, 8],
    leftFoot: [-30, 19, -8],
    leftToes: [9, -13, -2],
    rightHand: [-8, 106, 24],
    leftHand: [28, 118, -14],
  },
  run: {
    hips: [0, 94, 0],
    neck: [10, 145, 0],
    rightFoot: [26, 40, 8],
    rightToes: [16, 0, 2],
    leftFoot: [-52, 30, -8],
    leftToes: [6, -15, -2],
    rightHand: [-20, 108, 24],
    leftHand: [34, 126, -12],
  },
  sprint: {
    hips: [0, 92, 0],
    neck: [20, 140, 0],
    rightFoot: [36, 50, 8],
    rightToes: [16, 0, 2],
    leftFoot: [-60, 32, -8],
    leftToes: [4, -16, -2],
    rightHand: [-30, 112, 24],
    leftHand: [42, 134, -10],
  },
  climb: {
    hips: [0, 92, 0],
    neck: [12, 142, 0],
    rightFoot: [30, 41, 8],
    rightToes: [16, -3, 2],
    leftFoot: [-22, 14, -8],
    leftToes: [12, -10, -2],
    rightHand: [-16, 106, 24],
    leftHand: [32, 122, -12],
  },
  /** Not on the way, but having a drink. */
  drink: {
    crown: [-0.35, 1, 0],
    rightHand: [21, 161, 5],
    rightElbow: [0.8, -0.6, 0.8],
    leftHand: [4, 98, -17],
    leftElbow: [-0.6, 0, -1],
  },
} satisfies Record<string, Stride>;
