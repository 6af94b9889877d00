import { type Body, isSeen } from './body';
import type { StepCount } from './messages';

interface Picture {
  body: Body;
  /** Milliseconds. */
  at: number;
}

/** Knees and ankles, not hips: somebody who stands too near has the hips in the picture, but not the feet. */
const legs = ['leftKnee', 'rightKnee', 'leftAnkle', 'rightAnkle'] as const;
type LegJoint = (typeof legs)[number] | 'leftHip' | 'rightHip';

/**
 * How much higher one leg has to be raised than the other, as a share of a leg's length. Somebody who stands still
 * stays below it, even with the model's errors.
 */
const smallestStep = 0.12;

/** A step is counted this much later, so that the pictures after it can be used as well. */
const delayMs = 200;
/** Pictures this far from a moment still count for it; those much further away hardly do. */
const nearMs = 80;

/** If two pictures are further apart than this, a fast runner may have taken a step between them that nobody saw. */
const longestGapMs = 350;

/** Counts steps. The returned function is called with each picture's body, and the time at which it was taken. */
export function createStepCount() {
  const readWatched = createClock();
  const readFollowed = createClock();
  let watchedSeconds = 0;
  let followedSeconds = 0;
  let recent: Picture[] = [];
  let steps = 0;
  let isLeftRising = false;
  let turn = 0;

  function follow(body: Body, at: number) {
    recent = [...recent.filter((picture) => at - picture.at <= 2 * delayMs), { body, at }];
    const lead = measureLead(recent, at - delayMs);
    if (isLeftRising ? lead > turn : lead < turn) turn = lead;
    else if (Math.abs(lead - turn) > smallestStep) {
      steps += 1;
      isLeftRising = !isLeftRising;
      turn = lead;
    }
  }

  return (body: Body, at: number): StepCount => {
    watchedSeconds = readWatched(at);
    if (isSeen(body, legs)) {
      followedSeconds = readFollowed(at);
      follow(body, at);
    }
    return { steps, watchedSeconds, followedSeconds };
  };
}

/** Adds up the time between pictures, and leaves out gaps in which steps may have been missed. In seconds. */
function createClock() {
  let time = 0;
  let last: number | undefined;
  return (at: number) => {
    const gap = at - (last ?? at);
    if (gap <= longestGapMs) time += gap;
    last = at;
    return time / 1000;
  };
}

/** How much higher the left leg was than the right one at this moment, as a share of a leg's length. */
function measureLead(pictures: Picture[], at: number) {
  const find = (joint: LegJoint) => findHeight(pictures, joint, at);
  const [leftAnkle, rightAnkle] = [find('leftAnkle'), find('rightAnkle')];
  const leg = Math.max(leftAnkle, rightAnkle) - (find('leftHip') + find('rightHip')) / 2;
  return (find('rightKnee') - find('leftKnee') + rightAnkle - leftAnkle) / leg;
}

/**
 * A mean over the pictures around this moment. Those in which the model is surer count for more, so a leg that it has
 * missed in one picture does no harm.
 */
function findHeight(pictures: Picture[], joint: LegJoint, moment: number) {
  let [sum, total] = [0, 0];
  for (const { body, at } of pictures) {
    const { y, score } = body[joint];
    const weight = score * Math.exp(-(((at - moment) / nearMs) ** 2) / 2);
    sum += weight * y;
    total += weight;
  }
  return sum / total;
}
