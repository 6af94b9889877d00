import type { Moment, Moments, Movement } from './Movement';
import { mirror, type Point } from './space';

/**
 * A circle in four moments. `moment` is told how far forward and how far to the right each of them is, from -1 to 1.
 */
const around = (moment: (forward: number, aside: number) => Moment): Moments => [
  moment(1, 0),
  moment(0, 1),
  moment(-1, 0),
  moment(0, -1),
];

const handsOnHips = { rightHandOn: 'hips', leftHandOn: 'hips' } as const;
const onHips = { hands: [4, 9, 17], elbows: [-0.5, 0, 1] } as const;

/** The same moment with left and right exchanged. */
const switchSides = (moment: Moment) =>
  Object.fromEntries(
    Object.entries(moment).map(([part, value]) => {
      if (part.startsWith('right')) return [part.replace('right', 'left'), mirror(value as Point)];
      if (part.startsWith('left')) return [part.replace('left', 'right'), mirror(value as Point)];
      return [part, value];
    }),
  ) as unknown as Moment;

const step: Moment = {
  hips: [22, 86, 0],
  neck: [24, 138, 0],
  rightFoot: [50, 20, 10],
  leftFoot: [2, 11, -10],
  leftToes: [14, -9, -2],
  move: 0.5,
};
const lunge: Moment = {
  hips: [46, 50, 0],
  neck: [47, 102, 0],
  rightFoot: [86, 8, 10],
  leftFoot: [7, 17, -10],
  leftToes: [8, -14, 0],
  hold: 0.5,
  move: 0.5,
};

const onBack = { hips: [0, 10, 0], neck: [-52, 8, 0], crown: [-1, 0.12, 0] } as const;

const plie = { hips: [0, 58, 0], neck: [0, 115, 0] } as const;
const plieOnToes = {
  hips: [0, 64, 0],
  neck: [0, 121, 0],
  feet: [4, 15.5, 35.5],
  toes: [7.5, -12, 7.5],
} as const;

const flight: Moment = { hips: [0, 93, 0], neck: [4, 145, 0], move: 1 / 6 };
const landing: Moment = {
  hips: [0, 86, 0],
  neck: [4, 138, 0],
  rightFoot: [0, 8, 10],
  rightToes: [16, -5, 2],
  rightHand: [24, 108, 15],
  leftFoot: [-14, 38, -10],
  leftToes: [10, -13, -2],
  leftHand: [-6, 100, -24],
  move: 1 / 6,
};

/** For the assessment. */
export const jogInPlace: Movement = {
  turn: -20,
  zoom: 1.7,
  middle: [45, 85, 0],
  prop: 'phone',
  moments: [
    { ...flight, hands: [9, 104, 21], feet: [-4, 15, 10], toes: [14, -8, 2] },
    landing,
    flight,
    switchSides(landing),
  ],
};

/** The movements that the clips show, by exercise. */
export const movements = {
  hip_circles: {
    turn: 60,
    ...handsOnHips,
    moments: around((forward, aside) => ({
      ...onHips,
      hips: [forward * 12, 89, aside * 12],
      neck: [0, 141, 0],
      feet: [0, 8, 17],
      move: 1,
    })),
  },
  knee_circles: {
    turn: 55,
    rightHandOn: 'rightKnee',
    leftHandOn: 'leftKnee',
    moments: around((forward, aside) => ({
      hips: [-18, 79 - forward * 4, 0],
      neck: [12, 120, 0],
      crown: [0.7, 0.8, 0],
      feet: [0, 8, 6],
      toes: [16, -5, 0],
      rightKnee: [1, 0, aside * 0.6],
      leftKnee: [1, 0, aside * 0.6],
      hands: [-4, 9, 0],
      elbows: [-0.5, 0, 1],
      move: 0.8,
    })),
  },
  ankle_circles: {
    turn: 35,
    detail: 'rightFoot',
    moments: around((up, aside) => ({
      rightFoot: [28, 30, 10],
      rightToes: [14, up * 6, aside * 6],
      move: 0.7,
    })),
  },
  neck_rolls: {
    turn: 90,
    zoom: 2,
    middle: [0, 140, 0],
    moments: [
      { crown: [0.8, 1, 0], move: 1.2 },
      { crown: [0.1, 1, 0.75], move: 1.2 },
      { move: 1.2 },
      { crown: [0.1, 1, -0.75], move: 1.2 },
    ],
  },
  shoulder_rolls: {
    turn: 35,
    zoom: 1.7,
    middle: [0, 130, 0],
    moments: [
      { shoulders: [0, 7, 0], hands: [0, 0, 20], move: 0.8 },
      { shoulders: [-6, 1, 0], move: 0.8 },
      { shoulders: [0, -3, 0], move: 0.8 },
      { shoulders: [5, 1, 0], move: 0.8 },
    ],
  },

  squats: {
    turn: 35,
    moments: [
      { feet: [0, 8, 17], toes: [15, -5, 6], knees: [1, 0, 0.4], hold: 0.4, move: 1.6 },
      { hips: [-26, 50, 0], neck: [7, 90, 0], crown: [0.4, 1, 0], hands: [60, 96, 15], hold: 0.4, move: 1.2 },
    ],
  },
  lunges: {
    turn: 15,
    middle: [40, 85, 0],
    ...handsOnHips,
    moments: [
      { hands: [4, 9, 17], elbows: [-1, 0, 1], hold: 0.4, move: 0.5 },
      step,
      lunge,
      step,
      { hold: 0.4, move: 0.5 },
      switchSides(step),
      switchSides(lunge),
      switchSides(step),
    ],
  },
  calf_raises: {
    turn: 65,
    detail: 'leftFoot',
    ...handsOnHips,
    moments: [
      {
        ...onHips,
        hips: [0, 83, 0],
        feet: [0, 8, 32],
        toes: [12, -5, 11],
        knees: [0.6, 0, 1],
        hold: 0.3,
        move: 1,
      },
      { ...plie, hold: 0.2, move: 0.7 },
      { ...plieOnToes, hold: 1, move: 0.8 },
      { ...plie, hold: 0.2, move: 0.7 },
      { ...plieOnToes, hold: 1, move: 0.8 },
      { ...plie, hold: 0.2, move: 1 },
    ],
  },
  side_lying_hip_abduction: {
    turn: 8,
    zoom: 1.15,
    middle: [-6, 38, 0],
    prop: 'mat',
    aside: [0, -1, 0],
    moments: [
      {
        hips: [0, 18, 0],
        neck: [-52, 24, 0],
        crown: [-1, -0.1, 0],
        rightHand: [-160, 4, 0],
        leftHand: [-25, 4, 30],
        leftElbow: [1, 0.2, 0.6],
        rightFoot: [166, 8, 0],
        leftFoot: [166, 20, 0],
        rightToes: [4, 0, 15],
        leftToes: [4, 0, 15],
        hold: 0.4,
        move: 1.2,
      },
      { leftFoot: [127, 133, 0], leftToes: [3, 3, 15], hold: 0.4, move: 1.6 },
    ],
  },

  glute_bridge: {
    turn: 15,
    zoom: 1.55,
    middle: [-10, 30, 0],
    prop: 'mat',
    moments: [
      {
        ...onBack,
        hands: [8, 4, 26],
        elbows: [0, 0, 1],
        feet: [45, 8, 10],
        knees: [0, 1, 0],
        hold: 0.4,
        move: 1.2,
      },
      { hips: [-4.8, 29.7, 0], hold: 1, move: 1.4 },
    ],
  },
  crunches: {
    turn: 40,
    zoom: 1.45,
    middle: [-14, 32, 0],
    prop: 'mat',
    rightHandOn: 'head',
    leftHandOn: 'head',
    moments: [
      {
        ...onBack,
        hands: [-5, -4, 10],
        elbows: [0, 0.2, 1],
        feet: [42, 8, 10],
        knees: [0, 1, 0],
        hold: 0.4,
        move: 1.1,
      },
      { neck: [-48, 26, 0], rounded: 7, crown: [-0.75, 0.7, 0], hold: 0.4, move: 1.3 },
    ],
  },
  dead_bug: {
    turn: 12,
    zoom: 1.2,
    middle: [-12, 35, 0],
    prop: 'mat',
    moments: [
      {
        ...onBack,
        hands: [-48, 68, 16],
        feet: [41, 52, 9],
        toes: [5, 15, 0],
        knees: [-0.2, 1, 0],
        hold: 0.2,
        move: 1.2,
      },
      { rightHand: [-108, 12, 16], leftFoot: [82, 16, -9], hold: 0.3, move: 1.2 },
      { hold: 0.2, move: 1.2 },
      { leftHand: [-108, 12, -16], rightFoot: [82, 16, 9], hold: 0.3, move: 1.2 },
    ],
  },
  superman: {
    turn: 12,
    zoom: 1.15,
    middle: [5, 35, 0],
    prop: 'mat',
    moments: [
      {
        hips: [0, 11, 0],
        neck: [52, 9, 0],
        crown: [1, 0.05, 0],
        hands: [160, 5, 20],
        feet: [-160, 7, 12],
        toes: [-15, -2, 0],
        hold: 0.4,
        move: 1,
      },
      { neck: [50, 22, 0], rounded: -4, hands: [160, 46, 20], feet: [-160, 36, 12], hold: 1, move: 1.3 },
    ],
  },
  knee_push_ups: {
    turn: 15,
    zoom: 1.4,
    middle: [34, 35, 0],
    prop: 'mat',
    moments: [
      {
        hips: [33.5, 31.3, 0],
        neck: [75, 62.6, 0],
        crown: [0.8, 0.55, 0],
        hands: [78, 3, 26],
        elbows: [-1, -0.3, 1.2],
        feet: [-40.5, 8, 9],
        toes: [-15, -3, 0],
        knees: [0, -1, 0],
        hold: 0.4,
        move: 1.4,
      },
      { hips: [41.3, 14, 0], neck: [92.3, 24, 0], crown: [1, 0.15, 0], hold: 0.2, move: 1.1 },
    ],
  },
  plank: {
    turn: 12,
    zoom: 1.35,
    middle: [78, 30, 0],
    prop: 'mat',
    moments: [
      {
        hips: [82.4, 28, 0],
        neck: [134, 34, 0],
        crown: [1, 0, 0],
        hands: [160, 4, 14],
        elbows: [0, -1, 0],
        feet: [0, 18, 9],
        toes: [3, -15, 0],
        knees: [0, -1, 0],
        move: 2,
      },
      { rounded: 1.2, move: 2 },
    ],
  },
  cat_back_stretch: {
    turn: 12,
    zoom: 1.7,
    middle: [8, 38, 0],
    prop: 'mat',
    moments: [
      {
        hips: [0, 48, 0],
        neck: [50, 60, 0],
        rounded: 10,
        crown: [0.5, -0.9, 0],
        hands: [48, 3, 16],
        elbows: [-1, 0, 0.3],
        feet: [-41, 8, 9],
        toes: [-15, -3, 0],
        knees: [0.2, -1, 0],
        hold: 1.2,
        move: 1.6,
      },
      { rounded: -6, crown: [0.9, 0.5, 0], hold: 0.6, move: 1.6 },
    ],
  },

  quad_stretch: {
    turn: 12,
    prop: 'chair',
    rightHandOn: 'rightFoot',
    moments: [
      { rightHand: [-7, 2, 2], leftHand: [40, 95, -18], hold: 0.4, move: 1.1 },
      { rightFoot: [-24, 80, 9], rightToes: [-16, 2, 0], rightKnee: [0, -1, 0], hold: 0.2, move: 0.6 },
      { rightFoot: [-18, 84, 9], rightToes: [-16, 4, 0], rightKnee: [0, -1, 0], hold: 2.5, move: 1.1 },
    ],
  },
  hamstring_stretch: {
    turn: 152,
    rightHandOn: 'leftKnee',
    leftHandOn: 'leftKnee',
    moments: [
      {
        hips: [-6, 84, 0],
        neck: [-4, 136, 0],
        rightFoot: [36, 8, 10],
        rightToes: [5, 15, 0],
        leftFoot: [-6, 8, -10],
        rightHand: [-6, 14, 4],
        leftHand: [-8, 18, -4],
        hold: 0.4,
        move: 1.4,
      },
      { hips: [-16, 74, 0], neck: [22, 110, 0], crown: [0.8, 0.6, 0], hold: 2.5, move: 1.2 },
    ],
  },
  hip_flexor_stretch: {
    turn: 12,
    zoom: 1.25,
    middle: [0, 60, 0],
    prop: 'mat',
    ...handsOnHips,
    moments: [
      {
        hips: [0, 48, 0],
        neck: [0, 100, 0],
        hands: [4, 9, 17],
        elbows: [-1, 0, 1],
        rightFoot: [-41, 8, 10],
        rightToes: [-15, -3, 0],
        rightKnee: [0.3, -1, 0],
        leftFoot: [46, 8, -10],
        leftKnee: [0, 1, 0],
        hold: 0.5,
        move: 1.3,
      },
      { hips: [15, 45, 0], neck: [14, 97, 0], hold: 2.5, move: 1.2 },
    ],
  },
  butterfly_stretch: {
    turn: 68,
    zoom: 1.7,
    middle: [8, 45, 0],
    prop: 'mat',
    rightHandOn: 'rightFoot',
    leftHandOn: 'leftFoot',
    moments: [
      {
        hips: [0, 11, 0],
        neck: [0, 63, 0],
        hands: [8, 5, 2],
        elbows: [-0.2, 0, 1],
        feet: [27, 7, 3.5],
        toes: [14, -1, 0],
        knees: [0, 0.25, 1],
        hold: 0.4,
        move: 1.4,
      },
      { neck: [26, 56, 0], crown: [0.6, 1, 0], hold: 2.5, move: 1.4 },
    ],
  },
  biceps_stretch: {
    turn: -30,
    moments: [
      { hands: [-22, 82, 2], elbows: [-0.5, 0, 1], hold: 0.4, move: 1.4 },
      { hands: [-40, 96, 2], shoulders: [-3, -1, 0], hold: 2.5, move: 1.2 },
    ],
  },
} satisfies Record<string, Movement>;
