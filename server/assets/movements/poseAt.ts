import type { Moment, Moments, Places, Pose } from './Movement';
import { mirror } from './space';

const places: Places = {
  hips: [0, 90, 0],
  neck: [0, 142, 0],
  crown: [0, 1, 0],
  shoulders: [0, 0, 0],
  rightHand: [4, 80, 22],
  leftHand: [4, 80, -22],
  rightFoot: [0, 8, 10],
  leftFoot: [0, 8, -10],
  rightToes: [16, -5, 2],
  leftToes: [16, -5, -2],
  rightElbow: [-1, 0, 0.3],
  leftElbow: [-1, 0, -0.3],
  rightKnee: [1, 0, 0.1],
  leftKnee: [1, 0, -0.1],
};
const standing: Pose = { ...places, rounded: 0 };

function read({ hands, feet, toes, elbows, knees, hold, move, ...pose }: Moment): Partial<Pose> {
  return {
    ...(hands && { rightHand: hands, leftHand: mirror(hands) }),
    ...(feet && { rightFoot: feet, leftFoot: mirror(feet) }),
    ...(toes && { rightToes: toes, leftToes: mirror(toes) }),
    ...(elbows && { rightElbow: elbows, leftElbow: mirror(elbows) }),
    ...(knees && { rightKnee: knees, leftKnee: mirror(knees) }),
    ...pose,
  };
}

/** The seconds after which the movement starts over. */
export const lengthOf = (moments: readonly Moment[]) =>
  moments.reduce((sum, { hold = 0, move }) => sum + hold + move, 0);

/** With this factor, a hand or foot that goes through four points around a middle moves in a circle. */
const speedFactor = Math.PI / 4;

export function poseAt(moments: Moments, seconds: number): Pose {
  const count = moments.length;
  const get = (index: number) => moments[(index + count) % count] ?? moments[0];
  let index = 0;
  let time = seconds % lengthOf(moments);
  for (let { hold = 0, move } = get(0); time >= hold + move; { hold = 0, move } = get(index)) {
    time -= hold + move;
    index += 1;
  }

  const first = { ...standing, ...read(moments[0]) };
  const poseOf = (at: number) => ({ ...first, ...read(get(at)) });
  const [before, from, to, after] = [poseOf(index - 1), poseOf(index), poseOf(index + 1), poseOf(index + 2)];
  const { hold = 0, move } = get(index);
  const share = Math.max(0, time - hold) / move;
  const blend = (find: (pose: Pose) => number) => {
    const [a, b, c, d] = [find(before), find(from), find(to), find(after)];
    const leaving = hold ? 0 : (c - a) * speedFactor;
    const arriving = get(index + 1).hold ? 0 : (d - b) * speedFactor;
    // Makes the curve begin and end with these two speeds.
    const bend = (leaving + (b - c)) * (1 - share) - (arriving + (b - c)) * share;
    return b + (c - b) * share + share * (1 - share) * bend;
  };
  const blended = Object.keys(places).map((place) => [
    place,
    ([0, 1, 2] as const).map((axis) => blend((pose) => pose[place as keyof Places][axis])),
  ]);
  return { ...(Object.fromEntries(blended) as Places), rounded: blend(({ rounded }) => rounded) };
}
