import { type Body, isSeen } from './body';
import { createStepCount } from './createStepCount';
import { fitsOutline } from './fitsOutline';
import type { StepCounterOrder, StepCounterReport } from './messages';

/** Somebody has to stand in the outline for this long, so that a person who walks past doesn't start the test. */
const standingMs = 800;
/** Nobody counts as gone before this time is over: the model may just miss them for a moment. */
const hiddenMs = 3000;

/**
 * Follows one person from picture to picture. `obey` says what to look for, `see` takes each picture's body, and `tell`
 * gets the reports.
 */
export function createWatch(tell: (report: StepCounterReport) => void) {
  let order: StepCounterOrder = { mode: 'position', isCounting: false };
  let count = createStepCount();
  /** Since when somebody has stood in the outline, in milliseconds. */
  let fitsSince: number | undefined;
  let seenAt: number | undefined;

  function lookForBody(body: Body, at: number) {
    if (!fitsOutline(body)) fitsSince = undefined;
    else if (fitsSince === undefined) fitsSince = at;
    else if (at - fitsSince >= standingMs) tell({ type: 'position' });
  }

  function follow(body: Body, at: number) {
    // This also notices when the camera has sent no picture for that long.
    if (at - (seenAt ?? at) > hiddenMs) tell({ type: 'lost' });
    if (isSeen(body, ['leftShoulder', 'rightShoulder', 'leftHip', 'rightHip'])) seenAt = at;
    else seenAt ??= at;
    if (order.isCounting) tell({ type: 'steps', ...count(body, at) });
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
