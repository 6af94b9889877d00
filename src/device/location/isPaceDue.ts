import { now } from '@zuroruride/ru-duzav/time';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/** Milliseconds after which another point should have come. */
const longestStep = 1500;

/** Whether no point has come for too long, so that the live pace has to fall. The run's clock asks at each tick. */
export function isPaceDue(state: RootState) {
  const run = selectors.location.getTrackableRun(state);
  // The clock of a phone can also be set back.
  return run !== undefined && Math.abs(now().getTime() - Date.parse(run.lastUpdateDate)) > longestStep;
}
