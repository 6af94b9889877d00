import { type Body, isSeen } from './body';
import { createStepCount } from './createStepCount';
import { fitsOutline } from './fitsOutline';
import type { StepCounterOrder, StepCounterReport } from './messages';

/** Who only walks through the picture doesn't fit the outline for so long. */
const STANDING_MS = 800;
/** A body that is hidden for a moment is still there. */
const HIDDEN_MS = 3000;

/** Makes reports of the bodies in the pictures: what it looks for, it is told. */
export function createWatch(tell: (report: StepCounterReport) => void) {
  let order: StepCounterOrder = { mode: 'position', isCounting: false };
  let count = createStepCount();
  let told = '';
  /** Milliseconds, like all moments here. */
  let fitsSince: number | undefined;
  let seenAt: number | undefined;

  function lookForBody(body: Body, at: number) {
    if (!fitsOutline(body)) fitsSince = undefined;
    else if (fitsSince === undefined) fitsSince = at;
    else if (at - fitsSince >= STANDING_MS) tell({ type: 'position' });
  }

  function follow(body: Body, at: number) {
    // Also when there was no picture for so long.
    if (at - (seenAt ?? at) > HIDDEN_MS) tell({ type: 'lost' });
    if (isSeen(body, ['leftShoulder', 'rightShoulder', 'leftHip', 'rightHip'])) seenAt = at;
    else seenAt ??= at;
    if (!order.isCounting) return;
    const counted = count(body, at);
    const text = JSON.stringify(counted);
    if (text !== told) tell({ type: 'steps', ...counted });
    told = text;
  }

  return {
    obey(next: StepCounterOrder) {
      if (next.isCounting && !order.isCounting) count = createStepCount();
      if (next.mode !== order.mode) fitsSince = seenAt = undefined;
      order = next;
    },
    see(body: Body, at: number) {
      if (order.mode === 'position') lookForBody(body, at);
      else follow(body, at);
    },
  };
}
