import { type Body, isSeen } from './body';
import type { StepCount } from './messages';

interface Picture {
  body: Body;
  /** Milliseconds. */
  at: number;
}

/** The hips are in the picture long after the feet have left it. */
const legs = ['leftKnee', 'rightKnee', 'leftAnkle', 'rightAnkle'] as const;
type LegJoint = (typeof legs)[number] | 'leftHip' | 'rightHip';

/** In lengths of a leg. Who only stands there moves by less, also in the eyes of the model. */
const SMALLEST_STEP = 0.12;

/** Steps are counted so much later, when the pictures after them are known as well. */
const DELAY_MS = 200;
/** How far from that moment a picture still tells something of it. */
const NEAR_MS = 80;

/** Between pictures that are further apart than this, a fast runner takes steps that aren't seen. */
const LONGEST_GAP_MS = 350;

/** Counts how often the legs take turns. It is told of each picture, and of the moment at which that was taken. */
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
    recent = [...recent.filter((picture) => at - picture.at <= 2 * DELAY_MS), { body, at }];
    const lead = measureLead(recent, at - DELAY_MS);
    if (isLeftRising ? lead > turn : lead < turn) turn = lead;
    else if (Math.abs(lead - turn) > SMALLEST_STEP) {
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

/** Runs from picture to picture, and stands still in the gaps. */
function createClock() {
  let time = 0;
  let last: number | undefined;
  return (at: number) => {
    const gap = at - (last ?? at);
    if (gap <= LONGEST_GAP_MS) time += gap;
    last = at;
    return Math.floor(time / 1000);
  };
}

/** How much higher the left leg was than the right one, in lengths of a leg. */
function measureLead(pictures: Picture[], at: number) {
  const find = (joint: LegJoint) => findHeight(pictures, joint, at);
  const [leftAnkle, rightAnkle] = [find('leftAnkle'), find('rightAnkle')];
  const leg = Math.max(leftAnkle, rightAnkle) - (find('leftHip') + find('rightHip')) / 2;
  return (find('rightKnee') - find('leftKnee') + rightAnkle - leftAnkle) / leg;
}

/**
 * By the pictures around that moment. The surer the model is of one, the more it counts, so that a leg that it has
 * missed for once does no harm.
 */
function findHeight(pictures: Picture[], joint: LegJoint, moment: number) {
  let [sum, total] = [0, 0];
  for (const { body, at } of pictures) {
    const { y, score } = body[joint];
    const weight = score * Math.exp(-(((at - moment) / NEAR_MS) ** 2) / 2);
    sum += weight * y;
    total += weight;
  }
  return sum / total;
}
