import { type Body, isSeen } from './body';

/** Of a leg's length. Somebody who stands still moves their legs by less, also in the eyes of the model. */
const SMALLEST_STEP = 0.12;

/** Counts how often the legs take turns. It is told of each picture, and the moment at which it was taken. */
export function createStepCount() {
  let steps = 0;
  let isLeftRising = false;
  let turn = 0;

  return (body: Body) => {
    const lead = measureLead(body);
    if (lead === undefined) return steps;
    if (isLeftRising ? lead > turn : lead < turn) turn = lead;
    else if (Math.abs(lead - turn) > SMALLEST_STEP) {
      steps += 1;
      isLeftRising = !isLeftRising;
      turn = lead;
    }
    return steps;
  };
}

/** How much higher the left leg is than the right one, in lengths of a leg. */
function measureLead({ leftHip, rightHip, leftKnee, rightKnee, leftAnkle, rightAnkle }: Body) {
  if (!isSeen(leftHip, rightHip, leftKnee, rightKnee)) return undefined;
  const leg = Math.max(leftAnkle.y, rightAnkle.y) - (leftHip.y + rightHip.y) / 2;
  return (rightKnee.y - leftKnee.y + rightAnkle.y - leftAnkle.y) / leg;
}
